namespace BrickVolley;

/// <summary>
/// On a screen with counters: shows how rewards, which the player owns already, fly into them. Several lists may fly
/// at once.
/// </summary>
public sealed class RewardFlight : Component
{
    const string diamondsEffect = "PaidItem_diamonds_fx";
    const string iconEffect = "PaidItemfx";
    const string sound = "sound_star_fly";
    const float pauseBetween = 1;

    /// <summary>The burst's diamonds in the order in which they leave, and the pause after each wave; 0 is a frame.</summary>
    static readonly (int[] Pieces, bool Rings, float Pause)[] waves =
    [
        ([5, 3], true, 0.032f),
        ([9], false, 0),
        ([11], false, 0.048f),
        ([8, 7], true, 0),
        ([6], false, 0.032f),
        ([10], false, 0.032f),
        ([2], true, 0),
        ([4], false, 0.032f),
        ([1], false, 0),
        ([0], false, 0.4f),
    ];

    public RewardCounter Diamonds = null!;
    public RewardCounter Revives = null!;

    /// <summary>Takes unlimited stamina, in minutes. Not every screen shows it.</summary>
    public RewardCounter? Stamina;

    /// <summary>The bar with the counters, where it answers each reward: knows the trigger "in".</summary>
    public Animator? Bar;

    public string SortingLayer = "UIEff_Normal";

    /// <summary>The group of assets that the pictures belong to.</summary>
    public string HandleKey = ConstValue.PublicUIKey;

    /// <summary>Where rewards land that no counter shows; without a place they don't fly.</summary>
    public Func<Vector2?>? Elsewhere { get; set; }

    /// <summary>Told each time a reward has reached its counter.</summary>
    public Action? Landed { get; set; }

    /// <summary>Pairs of a resource id and a count.</summary>
    public void ShowGetSomething(IReadOnlyList<int> rewards)
    {
        var flights = new List<(ResVO Resource, int Count)>();
        for (var i = 0; i + 1 < rewards.Count; i += 2)
            if (DataHelper.GetResVO(rewards[i]) is { resType: not ResType.Ball } resource)
            {
                flights.Add((resource, rewards[i + 1]));
                CounterOf(resource)?.Expect(rewards[i + 1]);
            }
        Diamonds.Refresh();
        Revives.Refresh();
        Run(showGetSomethingEnu(flights));
    }

    protected override void OnDisable()
    {
        foreach (var counter in new[] { Diamonds, Revives, Stamina })
            counter?.Settle();
    }

    IEnumerator<Wait> showGetSomethingEnu(List<(ResVO Resource, int Count)> flights)
    {
        foreach (var (resource, count) in flights)
        {
            if (CounterOf(resource) is { } counter)
                Run(showGetOne(resource, count, counter));
            else if (resource.icon != "" && Elsewhere?.Invoke() is { } place)
                Run(FlyIcon(ConstValue.UIPropIconPath + resource.icon, place));
            else
                continue;
            yield return Wait.Seconds(pauseBetween);
        }
    }

    IEnumerator<Wait> showGetOne(ResVO resource, int count, RewardCounter counter)
    {
        Bar?.SetTrigger("in");
        yield return Run(resource.resType switch
        {
            ResType.Coin => FlyDiamonds(counter),
            ResType.Power => FlyIcon("Assets/Prefabs/Sprites/Common/show_ps_unlimited.png", counter.Target.Position),
            _ => FlyIcon(ConstValue.UIPropIconPath + "item_icon_resurrection.png", counter.Target.Position),
        });
        counter.Land(count);
        Landed?.Invoke();
    }

    RewardCounter? CounterOf(ResVO resource) => !UIHelper.Instance.IsAssetsColumnRes(resource) ? null : resource.resType switch
    {
        ResType.Coin => Diamonds,
        ResType.Power => Stamina,
        _ => Revives,
    };

    IEnumerator<Wait> FlyDiamonds(RewardCounter counter)
    {
        if (Play(diamondsEffect, 2.25f) is not { } effect)
            yield break;
        yield return Wait.Seconds(0.65f);
        effect.Need<Animator>().Enabled = false;
        foreach (var (pieces, rings, pause) in waves)
        {
            GameSoundManager.instance.playSound(sound);
            var time = Rng.Float(0.3f, 0.5f);
            foreach (var index in pieces)
            {
                var piece = effect[index];
                piece.MoveTo(counter.Target.Position, time).Then(() => piece.Active = false);
                piece.ScaleTo(1, time);
            }
            if (rings)
                counter.CallLater(nameof(RewardCounter.Ring), time);
            yield return pause > 0 ? Wait.Seconds(pause) : Wait.Frame;
        }
    }

    IEnumerator<Wait> FlyIcon(string picture, Vector2 target)
    {
        if (Play(iconEffect, 0.95f) is not { } effect)
            yield break;
        var image = effect.Child("Image")!.Need<Image>();
        image.Node.Zoom = 1;
        SpriteHelper.SetImage(image, picture, HandleKey, false);
        yield return Wait.Seconds(0.5f);
        GameSoundManager.instance.playSound(sound);
        effect.Need<Animator>().Enabled = false;
        effect.MoveTo(target, 0.4f);
        image.Node.ScaleTo(0.2f, 0.4f);
        yield return Wait.Seconds(0.4f);
        image.Node.Zoom = 0;
    }

    Node? Play(string key, float time)
    {
        if (GameEffectManager.instance.PlayUIEffect(key, Node, Node.Position, time) is not { } effect)
            return null;
        GameHelper.SetFxSortLayer(effect, SortingLayer);
        effect.Need<Animator>().Enabled = true;
        return effect;
    }
}
