namespace BrickVolley;

/// <summary>The season pass: the running season, its levels, and what the player has taken of them.</summary>
[Controls(UIKey.UI_ClaimRewardA)]
public sealed partial class ClaimRewardControlA : IUIControl
{
    const double seasonLength = 30 * ConstValue.SecondsOfDay;

    /// <summary>Up to this level the stars of one season count on in the next.</summary>
    const int lastLevelThatKeepsStars = 5;

    /// <summary>Every so many levels comes a big one.</summary>
    public const int BigLevels = 10;

    public ClaimRewardControlA(string key) : base(key) =>
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CheckGoldPass, _ => CheckGoldPass());

    /// <summary>The season's levels, lowest first; null until a season has begun.</summary>
    public List<ClaimRewardItemDataA>? mDataList;

    /// <summary>A new season began and wasn't announced yet.</summary>
    public bool ShowOpenBox;

    /// <summary>What the player had left in the last season and has got by now, for the box that tells of the new one.</summary>
    public List<int> PaidRest { get; set; } = [];

    /// <summary>The pass was just bought: the star track still has to show how it opens.</summary>
    public bool showUnlock;

    /// <summary>When the star track was last opened, on the engine's clock.</summary>
    public float EnterTime;

    public Color SignColor { get; } = Color.Hex("#8C4B1B");

    public goldpassVO? goldPass
    {
        get
        {
            if (Player.GoldPassId == 0)
                CheckGoldPass();
            return SeasonOf(Player);
        }
    }

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    static bool KeepsStars(PlayerInfo7 player) => player.CurrentLevelNum <= lastLevelThatKeepsStars;

    /// <summary>The stars that the running season's last level takes; null without a season.</summary>
    public static int? LastStep => SeasonOf(Player) is { } season ? TiersOf(season)[^1].iunlock_starnum : null;

    /// <summary>Begins the next season when the last one is over. While there is none to come, everything stays as it is.</summary>
    public void CheckGoldPass()
    {
        var now = GameHelper.GetCurTimestamp();
        var today = GameHelper.ToYMD(TableYear.DayOf(GameHelper.GetNowLocalDateTime()));
        if (now <= Player.GoldPassTime
            || ConfigManager.Instance.Get<goldpassConfig>()?.list.Find(row => today < row.goldpass_starttime) is not { } season)
            return;
        Log.Debug($"Season {season.id} of the pass begins");
        KeepRest();
        ShowOpenBox |= Player.GoldPassTime > 0;
        (Player.GoldPassId, Player.GoldPassTime) = (season.id, now + seasonLength);
        Player.GoldPassIndex++;
        Player.AlreadyFreeRewardStarCount = Player.AlreadyClaimRewardStarCount = 0;
        if (!KeepsStars(Player))
            Player.star = PlayerInfoManager.instance.GetStarNum = 0;
        // The last change, since it also saves and tells.
        PlayerInfoManager.instance.SetGoldPass(false);
    }

    /// <summary>How far a player has come in the season, in the stars of the last level reached.</summary>
    internal static int ReachedBy(PlayerInfo7 player) => SeasonOf(player) is { } season ? Mend(player.star, TiersOf(season)) : 0;

    /// <summary>What was reached in the season that is over, but not taken, stays the player's.</summary>
    internal static void KeepRest() => Player.SeasonRest.AddRange(RestOf(Player));

    /// <summary>
    /// The gifts that a player has reached in the season and not taken. Stars that count on bring the free ones again; the pass
    /// ends with the season.
    /// </summary>
    internal static List<int> RestOf(PlayerInfo7 player)
    {
        List<int> rest = [];
        if (SeasonOf(player) is not { } season)
            return rest;
        foreach (var level in TiersOf(season).TakeWhile(tier => tier.iunlock_starnum <= player.star).Select(tier => LevelOf(tier, 0, player)))
        {
            if (!KeepsStars(player) && level.FreeData.starNum > player.AlreadyFreeRewardStarCount)
                rest.AddRange(level.FreeData.reward);
            if (player.IsGoldPass && level.GoldPassData.starNum > player.AlreadyClaimRewardStarCount)
                rest.AddRange(level.GoldPassData.reward);
        }
        return rest;
    }

    /// <summary>Grants the gifts of the last season that weren't taken.</summary>
    /// <returns>What was in them, the same things in one.</returns>
    public static List<int> PayRest()
    {
        List<int> rest = [.. Player.SeasonRest.Chunk(2).SelectMany(static pair => DataHelper.GetGiftboxVO(pair[0])?.items ?? [.. pair])];
        Player.SeasonRest.Clear();
        // The balls of chests are added at the end.
        return
        [
            .. PlayerInfoHelper.Instance.RewardData(rest, G_get_scene._goldpass).Chunk(2)
                .Where(static pair => DataHelper.GetResVO(pair[0]) is { resType: not ResType.BallGiftBox })
                .GroupBy(static pair => pair[0], static pair => pair[1]).SelectMany(static same => new[] { same.Key, same.Sum() }),
        ];
    }

    public override void Init()
    {
        if (goldPass is not { } season)
            return;
        var tiers = TiersOf(season);
        Player.AlreadyFreeRewardStarCount = Mend(Player.AlreadyFreeRewardStarCount, tiers);
        Player.AlreadyClaimRewardStarCount = Mend(Player.AlreadyClaimRewardStarCount, tiers);
        mDataList = [];
        var before = 0;
        foreach (var tier in tiers)
        {
            mDataList.Add(LevelOf(tier, before, Player));
            before = tier.iunlock_starnum;
        }
        InitNewGoldPassData();
    }

    public override void Release() { }

    /// <summary>Takes a reward that is due. On both tracks they come one after the other, the golden one after the free one.</summary>
    /// <returns>Whether it was due.</returns>
    public bool Claim(int index, bool isGold)
    {
        if (mDataList?.ElementAtOrDefault(index) is not { } level || !level.CanGet(isGold))
            return false;
        Report(G_battle_pass_g_act._click_reward);
        var reward = level.RewardOf(isGold);
        if (isGold)
            PlayerInfoManager.instance.ChangeAlreadyGoldPassStar(reward.starNum - Player.AlreadyClaimRewardStarCount);
        else
            PlayerInfoManager.instance.ChangeAlreadyFreeStar(reward.starNum - Player.AlreadyFreeRewardStarCount);
        // At once, so that a second tap finds nothing more to take.
        Init();
        var flies = DataHelper.GetResVO(reward.reward[0]) is { } resource && UIHelper.Instance.IsAssetsColumnRes(resource);
        PlayerInfoHelper.Instance.Reward([.. reward.reward], G_get_scene._goldpass, flies ? RewardUIType.FlyOnly : RewardUIType.Normal);
        GameSoundManager.instance.playSound("sound_main_reward");
        return true;
    }

    public void Report(string act, bool isOpening = false) => AnalyticsCtrl.Instance.G_battle_pass(
        act, Player.ClaimRewardEnterTimes, isOpening ? 0 : (int)(Clock.UnscaledNow - EnterTime));

    static goldpassVO? SeasonOf(PlayerInfo7 player) => ConfigManager.Instance.Get<goldpassConfig>()?.GetObjectById(player.GoldPassId);

    static List<GoldPassRewardVO> TiersOf(goldpassVO season) => ConfigManager.Instance.Get<GoldPassRewardConfig>()!.list
        .FindAll(tier => tier.id >= season.goldpass_rewardid[0] && tier.id <= season.goldpass_rewardid[1]);

    /// <summary>A save from elsewhere may name stars between two levels: then the lower one was the last taken.</summary>
    static int Mend(int taken, List<GoldPassRewardVO> tiers) =>
        tiers.FindLast(tier => tier.iunlock_starnum <= taken)?.iunlock_starnum ?? 0;

    /// <param name="before">The stars of the level before it.</param>
    static ClaimRewardItemDataA LevelOf(GoldPassRewardVO tier, int before, PlayerInfo7 player)
    {
        var stars = tier.iunlock_starnum;
        var type = tier.id % BigLevels == 0 ? 1 : 0;
        return new()
        {
            FreeData = RewardOf(tier.normal_reward),
            GoldPassData = RewardOf(tier.goldpass_reward),
            levelType = type,
            freeCanGet = player.AlreadyFreeRewardStarCount == before && player.star >= stars,
            goldCanGet = player.IsGoldPass && player.AlreadyFreeRewardStarCount >= stars && player.AlreadyClaimRewardStarCount == before,
        };

        StarRewardStructA RewardOf(List<int> reward)
        {
            // Room for one more life is given in the first season only.
            reward = player.GoldPassIndex >= 2 && reward[0] == ResId.PowerLimit ? [ResId.AimLine, 30] : [.. reward];
            return new(tier.id, stars, reward, type, DataHelper.GetResVO(reward[0])?.desc ?? "");
        }
    }
}
