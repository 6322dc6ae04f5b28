namespace BrickVolley.Tests;

/// <summary>Effects go back to their pool after a set time, so they must have played by then.</summary>
public class EffectTimeTests : GameTest
{
    /// <summary>How long an effect shows when it isn't the usual two seconds.</summary>
    static readonly Dictionary<string, float> times = new()
    {
        ["Logo_fx"] = 3, ["38_WaterMelon_break_fx"] = 0.7f, ["18_Toas_trail_fx"] = 1, ["30_Lighting_bullet_fx"] = 1, ["hammer_fx"] = 2.1f,
        ["Battlepage_timeback_fx"] = 0.7f, ["repeatwin_openshow_fx"] = 1.1f, ["PaidItem_diamonds_fx"] = 2.25f, ["PaidItemfx"] = 0.95f,
        ["UI_trail_medal_fx"] = 1.3f, ["BallBagPanel_getnew_normal_fx"] = 0.8f, ["BallBagPanel_getnew_legendary_fx"] = 0.8f,
        ["UI_default_trail_stars_fx"] = 1, ["rocketNoticeFx"] = 1.5f,
    };

    public EffectTimeTests()
    {
        var load = TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        Assert.True(Host.RunUntil(() => load.IsDone));
    }

    [Fact]
    public void EveryEffectIsOverInItsTime()
    {
        var late = new List<string>();
        foreach (var address in Assets.AddressesOf(EffectDataBase.Label))
        {
            var key = Path.GetFileNameWithoutExtension(address);
            if (key == "warningfx" || EffectDataBase.GetEffect(key)!.Get<CollectTrail>() is not null)
                continue;
            var effect = GameEffectManager.instance.PlayEffectGet(key, default, 9)!;
            if (key == "Logo_fx")
                effect.Need<Animator>().SetTrigger("active");
            Host.Run(times.GetValueOrDefault(key, 2));
            // What loops follows its effect wherever code moves it.
            if (effect.GetAllBelow<Particles>().Exists(particles => particles is { IsLooping: false, IsPlaying: true }) || effect.GetAllBelow<Animator>().Exists(animator => !animator.IsOver))
                late.Add(key);
            ObjPoolManager.Instance.Recyle(effect);
        }
        Assert.Empty(late);
        Assert.Empty(Errors);
    }
}
