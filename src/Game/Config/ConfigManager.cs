/*
 * Creates the balance tables and keeps them in a container, from which DataHelper and others fetch
 * them by class. InitConfig has to run before the first Get. Each table fills itself in its own
 * constructor, so registering one also builds and checks its rows.
 */
namespace BrickVolley;

/// <summary>Hands out the tables by their class; built once at start-up, before anything reads them.</summary>
public sealed class ConfigManager : Singleton<ConfigManager>
{
    readonly IOCContainer _container = new();

    /// <summary>
    /// Private, so that other classes cannot make a second manager with an empty container.
    /// </summary>
    ConfigManager()
    {
    }

    /// <summary>
    /// A table with a repeated id throws while it is constructed, which ends this method and leaves
    /// the tables after it unregistered. A new table class needs a line here to be found.
    /// </summary>
    public void InitConfig()
    {
        _container.Register(new MedalGroupConfig());
        _container.Register(new MedalRateConfig());
        _container.Register(new ChallengeAConfig());
        _container.Register(new DailyShopConfig());
        _container.Register(new GuideConfig());
        _container.Register(new ThemeConfigConfig());
        _container.Register(new CompaignConfig());
        _container.Register(new HalloweenRewardConfig());
        _container.Register(new BallConfig());
        _container.Register(new GiftboxConfig());
        _container.Register(new ChallengeRewardAConfig());
        _container.Register(new PurchaseConfig());
        _container.Register(new CoinBuyShopConfig());
        _container.Register(new HardLevelConfig());
        _container.Register(new BrickScoreConfig());
        _container.Register(new DailyEventsConfig());
        _container.Register(new DailyCheckConfig());
        _container.Register(new BrickGuideConfig());
        _container.Register(new ResConfig());
        _container.Register(new InterADSceneIntervalConfig());
        _container.Register(new InterADTimeIntervalConfig());
        _container.Register(new PigBankGoldConfig());
        _container.Register(new EventsConfig());
        _container.Register(new ChallengeConfig());
        _container.Register(new goldpassConfig());
        _container.Register(new RaceConfig());
        _container.Register(new GoldPassRewardConfig());
        _container.Register(new BallGiftboxConfig());
        _container.Register(new PlayerLevelScoreConfig());
        _container.Register(new LevelRewardConfig());
    }

    /// <summary>
    /// The result may be null, so callers go on with ?. as DataHelper does.
    /// </summary>
    public T? Get<T>() where T : BaseConfig => _container.Get<T>();

    /// <summary>
    /// Gives 0 for a missing table as well as for an empty one, so the two cannot be told apart
    /// here.
    /// </summary>
    public int GetCount<T>() where T : BaseConfig => Get<T>()?.GetConfigCount() ?? 0;
}
