/*
 * Shows the season pass on the home screen as one of two buttons in the same place: a bar that
 * fills towards the next free reward, or a notice that a reward is ready. Refresh chooses between
 * them from the player's stars less Manager.GetStarNum, the won stars that have not landed yet.
 * showStarAni lets those stars appear and sends them off through FlyStar; each landing lowers that
 * number and calls Refresh, so the bar grows star by star. Build has to run before OnCreate, which
 * binds the buttons and notes where the stars rest.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The stars on the way to the season pass's next reward; those of a won level appear and fly there.</summary>
public sealed class SeasonPassHome : HomePart
{
    /// <summary>
    /// Ends in a slash, because Refresh appends bare file names to it.
    /// </summary>
    const string pictures = "Assets/Prefabs/Sprites/MainMenu/";
    const string trail = "UI_default_trail_stars_fx";

    /// <summary>Stands for a target behind the last one.</summary>
    const int unreachable = 100000;

    /// <summary>
    /// Seconds in which ShowStars moves the bar to a new share.
    /// </summary>
    const float fillTime = 1;

    /// <summary>Seconds between two stars that appear, and until they leave.</summary>
    const float starTime = 1.6f, waitTofly = 0.6f;

    /// <summary>
    /// Length of "appear", and the moment when rays and picture reach full size. The keys at 0.32
    /// and 0.4 inside that animation are fixed, so this has to stay above them.
    /// </summary>
    const float popTime = 0.5f;

    /// <summary>Seconds of a flight, and between two stars that leave.</summary>
    const float flytime = 0.26f, waitflytime = 0.16f;

    /// <summary>By how much the goal reacts before the star has arrived.</summary>
    const float offsettime = 0.1f;

    /// <summary>
    /// Where the stars rest, noted by OnCreate. A flight moves the nodes away, and showStarAni puts
    /// them back from here.
    /// </summary>
    Vector2[] starNorPoss = [];
    /// <summary>
    /// The running fill, kept so that ShowStars can stop it before something else writes to the
    /// same slider.
    /// </summary>
    Tween? filling;

    /// <summary>
    /// Shown while no reward can be taken; Refresh never shows it together with btn_GetClaimReward.
    /// </summary>
    public Button btn_ClaimReward = null!;
    public Button btn_GetClaimReward = null!;
    public Image img_ClaimRewardBg = null!;
    public Image img_ClaimRewardBorder = null!;
    public Label txt_ClaimRewardSign = null!;
    public Slider sld_ClaimPercent = null!;
    public Label txt_ClaimPercent = null!;
    public Node obj_maxStar = null!;
    public Node obj_star = null!;
    public Node obj_level = null!;
    public Node obj_rewardBg = null!;
    public Node obj_rays = null!;
    public Label txt_levelNumber = null!;
    public Label txt_nextRewardCount = null!;
    public OneShotBoxOfGift m_nextGift = null!;

    /// <summary>Both know "active": a star has landed.</summary>
    public Animator ClaimRewardBtnAni = null!;

    public Animator GetRewardBtnAni = null!;

    public Node[] stars = [];
    public Animator[] starAnis = [];

    /// <summary>
    /// Both are named, since a landing star may swap one for the other during the flights.
    /// </summary>
    public override IEnumerable<Button> OffWhileStarsFly => [btn_GetClaimReward, btn_ClaimReward];

    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
        [(OZKEvent.EventType.UI_CheckGoldPass, _ => Refresh()), (OZKEvent.EventType.Language_Change, _ => ShowNextReward())];

    static ClaimRewardControlA SeasonPass => Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA);

    protected internal override Node Build() => new RectNode("SeasonPass").Filling().With(BuildBar(), BuildStars());

    /// <summary>The circle with the season's picture begins the bar, the next reward ends it.</summary>
    Node BuildBar()
    {
        img_ClaimRewardBg = Blank(138, 138);
        img_ClaimRewardBorder = Blank(152, 152);
        txt_ClaimRewardSign = Text(34, 200);
        sld_ClaimPercent = Progress(Tone.Yellow, 336, 50);
        txt_ClaimPercent = Text(36, 300);
        obj_star = Picture("Ui/icon_star", 62);
        var full = Progress(Tone.Yellow, 420, 50);
        full.Value = 1;
        // This bar stays full; ShowStars puts it in the place of the real one when no tier is left
        // to reach.
        obj_maxStar = full.With(Words("event_one-shot_max", 38, 340).At(Align.Center, 0, 2), Picture("Ui/icon_star", 62).At(Align.Left, -32, 2));
        txt_levelNumber = Text(34, 60, Tone.Purple.Letters);
        obj_level = Picture("Ui/icon_star_purple", 74).With(txt_levelNumber.At(Align.Center, 0, -2));
        txt_nextRewardCount = Text(32, 120);
        m_nextGift = OneShotBoxOfGift.Build(UIKey.UI_Main, 100);
        obj_rewardBg = Plate("Ui/card_gold", 118, 118);

        btn_ClaimReward = PassButton("btn_ClaimReward", out ClaimRewardBtnAni,
            Plate("Ui/counter_pill", 560, 82).At(Align.Left, 66),
            sld_ClaimPercent.With(txt_ClaimPercent.At(Align.Center, 0, 2)).At(Align.Left, 184, 0),
            obj_star.At(Align.Left, 152, 2),
            obj_maxStar.Hidden().At(Align.Left, 184, 0),
            obj_rewardBg.With(m_nextGift.At(Align.Center, 0, 6), txt_nextRewardCount.At(Align.Lower, 0, -14)).At(Align.Left, 548, 0),
            obj_level.At(Align.Left, 512, 48),
            img_ClaimRewardBg.At(Align.Left, 7), img_ClaimRewardBorder.At(Align.Left),
            txt_ClaimRewardSign.At(Align.LowerLeft, -24, -16));

        // Same size, place and pivot as btn_ClaimReward, so the stars can fly to this node's
        // position whichever of the two is visible.
        btn_GetClaimReward = PassButton("btnGetReward", out GetRewardBtnAni,
            Picture("Ui/icon_gift", 150).At(Align.Left, 26, 4),
            Words("ui_home_reward_ready", 46, 420, Tone.Yellow.Letters).At(Align.Left, 190, 2));
        // Beside the button, or the lesson's light would fall as far as they reach.
        obj_rays = Rays(250, Tone.Yellow.Light.WithAlpha(0.9f), 9);
        return new RectNode("Bar", 680, 160).With(obj_rays.At(Align.Left, -24), btn_ClaimReward, btn_GetClaimReward).At(Align.UpperLeft, 26, -188);
    }

    /// <summary>
    /// Both buttons start hidden until Refresh picks one. The animator sits on the inner "Look", so
    /// the bump on landing scales the content and not the button's own node. The pivot at 0.27 of
    /// 680 is about 184, which is where the slider begins.
    /// </summary>
    static Button PassButton(string name, out Animator animator, params ReadOnlySpan<Node> content)
    {
        animator = new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 0.3f).Zoom("", Ease.OutQuad, (0, 1), (0.09f, 1.12f), (0.3f, 1)));
        var button = new Button().Framed(680, 160, new TouchArea()).Named(name).Hidden();
        // Stars land at its pivot, which lies at the bar's own star.
        button.RectNode.Pivot = new(0.27f, 0.5f);
        return button.At(Align.Center).With(new RectNode("Look", 680, 160, animator).With(content));
    }

    /// <summary>The won level's stars appear above the road.</summary>
    Node BuildStars()
    {
        var frame = new RectNode("Stars", 700, 260);
        stars = new Node[3];
        starAnis = new Animator[3];
        for (var i = 0; i < 3; i++)
        {
            // "appear" plays once and hands over to "shine", which loops until FlyStar switches
            // the animator off. The paths "Rays" and "Picture" must match the names of the child
            // nodes built below.
            starAnis[i] = new Animator(
                new Animation("appear", popTime).Zoom("Rays", Ease.OutQuad, (0, 0), (popTime, 1))
                    .Zoom("Picture", Ease.OutBack, (0, 0), (0.32f, 1.25f), (popTime, 1)).Turn("Picture", Ease.OutQuad, (0, -80), (0.4f, 0)).Then("shine"),
                new Animation("shine", 1.2f).Glow("Picture", Ease.InOutSine, (0, 0), (0.3f, 0.35f), (0.6f, 0), (0.9f, 0.35f), (1.2f, 0))
                    .Zoom("Picture", Ease.InOutSine, (0, 1), (0.3f, 1.08f), (0.6f, 1), (0.9f, 1.08f), (1.2f, 1))
                    .Turn("Picture", Ease.InOutSine, (0, 0), (0.3f, 14), (0.9f, -14), (1.2f, 0)).Loop());
            // The middle star is bigger and sits 30 higher; the three stand at x = -215, 0 and
            // 215.
            var size = i == 1 ? 210 : 170;
            stars[i] = new RectNode("Star", size, size, starAnis[i]).Hidden()
                .With(new RectNode("Rays").With(Rays(size * 2.1f, Tone.Yellow.Light.WithAlpha(0.8f), 8)), Picture("Ui/icon_star", size).Named("Picture"))
                .At(Align.Center, (i - 1) * 215, i == 1 ? 30 : 0);
            frame.With(stars[i]);
        }
        return frame.At(Align.Center, 0, 130);
    }

    protected override void OnCreate()
    {
        foreach (var button in new[] { btn_GetClaimReward, btn_ClaimReward })
            Bind(button, _click_battle_pass, static () => UIManager.Ins.Show(UIKey.UI_ClaimRewardA));
        // Has to be read before the first flight, which leaves the nodes at the button.
        starNorPoss = [.. stars.Select(star => star.LocalPosition)];
    }

    /// <summary>Tells of a new season and brings what was left in the last one.</summary>
    public HomeStep Offer()
    {
        // There is a step only if the pass is open to the player and either the box is due or
        // something is left from the last season; && binds tighter than || here.
        if (!GameHelper.ActiveIsOpen || !SeasonPass.ShowOpenBox && Player.SeasonRest.Count == 0)
            return HomeStep.Nothing;
        // The rest is paid out before the notice is offered, so PaidRest already holds the result
        // when it opens.
        SeasonPass.PaidRest = ClaimRewardControlA.PayRest();
        return Offer(UIKey.UI_NewGoldPass);
    }

    /// <summary>
    /// Brings the season up to date first, since the targets below are read from its tiers. Safe to
    /// repeat: it derives both buttons anew each time. The local "stars" is a number and hides the
    /// field of star nodes.
    /// </summary>
    public override void Refresh()
    {
        // The last season may have ended while the player was here or in a battle.
        SeasonPass.CheckGoldPass();
        SeasonPass.Init();
        var isRunning = Player.GoldPassTime > Now;
        // Without a running season both targets are 0, which would count as reached; isOpen keeps
        // the buttons hidden then.
        var paid = isRunning ? getClaimRewardTarA() : 0;
        var free = isRunning ? getFreeRewardTarA() : 0;
        // Those still in the air don't count yet.
        var stars = Player.star - Manager.GetStarNum;
        var isOpen = GameHelper.ActiveIsOpen && isRunning;
        // A reward is ready if the free target is reached, or the paid one for an owner of the
        // pass. With 12 stars, a free target of 15 and a paid one of 10, only an owner sees this
        // button.
        btn_GetClaimReward.Node.Active = isOpen && (stars >= free || Player.IsGoldPass && stars >= paid);
        btn_ClaimReward.Node.Active = isOpen && !btn_GetClaimReward.Node.Active;
        if (SeasonPass.goldPass is { } season)
        {
            SpriteHelper.SetImage(img_ClaimRewardBg, pictures + season.goldpass_mainshow, UIKey.UI_Main, false);
            SpriteHelper.SetImage(img_ClaimRewardBorder, pictures + "monthlycard_01.png", UIKey.UI_Main, false);
            txt_ClaimRewardSign.Style = LanUtil.GetFontMaterial("EborgITCStd Atlas Material_BrownIn2") ?? txt_ClaimRewardSign.Style;
            txt_ClaimRewardSign.Color = SeasonPass.SignColor;
        }
        obj_rays.Active = btn_GetClaimReward.Node.Active;
        // The bar counts from the last free reward taken: with 12 stars, 10 of them used up and
        // the next target at 15, it shows 2/5.
        if (btn_ClaimReward.Node.Active)
            ShowStars(stars - Player.AlreadyFreeRewardStarCount, free - Player.AlreadyFreeRewardStarCount);
        ShowNextReward();
    }

    /// <summary>A season may end while the player looks on.</summary>
    public override void Tick()
    {
        if (Player.GoldPassTime < Now)
            Refresh();
    }

    /// <summary>
    /// The count is fixed at the start, because Manager.GetStarNum falls with each landing while
    /// this still runs. Three stars appear at 0, 1.6 and 3.2 seconds and leave at 3.8, 3.96 and
    /// 4.12. The last lands at about 4.38, a little after this routine has ended at 4.28.
    /// </summary>
    internal IEnumerator<Wait> showStarAni()
    {
        Log.Debug("showStarAni:" + Manager.GetStarNum);
        var count = Math.Min(Manager.GetStarNum, stars.Length);
        for (var i = 0; i < count; i++)
        {
            // Undoes what an earlier flight left behind: animator off, node at the button, scale
            // 0.2, hidden.
            starAnis[i].Enabled = true;
            stars[i].LocalPosition = starNorPoss[i];
            stars[i].Zoom = 1;
            stars[i].Active = true;
            GameSoundManager.instance.playSound("sound_star_appear");
            yield return Wait.Seconds(i < count - 1 ? starTime : waitTofly);
        }
        for (var i = 0; i < count; i++)
        {
            FlyStar(stars[i], starAnis[i]);
            yield return Wait.Seconds(waitflytime);
        }
    }

    /// <summary>
    /// Star and trail move together to the button while the star shrinks. The button bumps 0.1
    /// seconds before the arrival, and the star is counted at the arrival.
    /// </summary>
    void FlyStar(Node star, Animator animator)
    {
        var goal = btn_GetClaimReward.Node.Position;
        var effect = GameEffectManager.instance.PlayUIEffect(trail, star.Parent, star.Position, flytime + 0.5f);
        animator.Enabled = false;
        var flight = new Sequence(this).Then(star.MoveTo(goal, flytime)).With(star.ScaleTo(0.2f, flytime));
        // The effect may be missing; the star then flies without a trail.
        if (effect is not null)
            flight.With(effect.MoveTo(goal, flytime));
        // Runs 0.16 seconds into the flight, when this star still counts as being in the air: with
        // 15 stars and one flying, 14 are compared with the free target.
        flight.At(flytime - offsettime, () =>
        {
            var isEnough = Player.star - Manager.GetStarNum >= getFreeRewardTarA();
            (isEnough ? GetRewardBtnAni : ClaimRewardBtnAni).SetTrigger("active");
        });
        // Lowering the number has to come before Refresh, which subtracts it from the player's
        // stars. It is kept from falling below 0.
        flight.At(flytime, () =>
        {
            star.Active = false;
            Manager.GetStarNum = Math.Max(Manager.GetStarNum - 1, 0);
            Refresh();
        });
        GameSoundManager.instance.playSound("sound_star_fly");
    }

    /// <summary>The stars that the next paid reward takes.</summary>
    static int getClaimRewardTarA() =>
        NextTarget(static level => level.GoldPassData.starNum, Player.AlreadyClaimRewardStarCount, isFirstForStranger: true);

    /// <summary>
    /// Differs from the paid track when the stars taken match no tier: the result is 0 here, and
    /// the first tier there.
    /// </summary>
    static int getFreeRewardTarA() =>
        NextTarget(static level => level.FreeData.starNum, Player.AlreadyFreeRewardStarCount, isFirstForStranger: false);

    /// <summary>
    /// Finds the tier whose stars equal those already taken and returns the stars of the one after
    /// it. With tiers at 10, 25 and 45, taken 10 gives 25, and taken 45 gives unreachable, as
    /// nothing follows. Taken 0 matches none, so FindIndex returns -1 and index 0 gives 10. Taken
    /// 12 gives 10 on the paid track and 0 on the free one. Without tiers the result is 0.
    /// </summary>
    static int NextTarget(Func<ClaimRewardItemDataA, int> starsOf, int taken, bool isFirstForStranger)
    {
        if (SeasonPass.mDataList is not { Count: > 0 } levels)
            return 0;
        var last = levels.FindIndex(level => starsOf(level) == taken);
        return last == levels.Count - 1 ? unreachable
            : last >= 0 || taken == 0 || isFirstForStranger ? starsOf(levels[last + 1])
            : 0;
    }

    /// <summary>
    /// Both numbers are counted from the last free reward, not from the season's start.
    /// </summary>
    void ShowStars(int stars, int target)
    {
        var isComplete = SeasonPass.GetTheMaxLevelPlayerCanGet() >= (SeasonPass.mDataList?.Count ?? 0);
        foreach (var part in new[] { sld_ClaimPercent, obj_star, obj_level, obj_rewardBg })
            part.Active = !isComplete;
        obj_maxStar.Active = isComplete;
        if (isComplete)
            return;
        // The cast keeps 2/5 from becoming 0 in whole numbers, and a target of 0 is not divided
        // by.
        var share = target > 0 ? (float)stars / target : 0;
        filling?.Stop();
        // The bar moves only if the level last shown lies between 1 and the player's current one,
        // and the share has changed; otherwise it jumps. From 0.8 to 0.2 it starts again at 0
        // instead of running backwards.
        if (Menu.curShowLevel > 0 && Menu.curShowLevel < Player.CurrentLevelNum && share != sld_ClaimPercent.Value)
        {
            // Less than before: a reward was taken in between.
            var from = sld_ClaimPercent.Value > share + 0.01f ? 0 : sld_ClaimPercent.Value;
            filling = Tween.Run(from, share, fillTime, value => sld_ClaimPercent.Value = value, sld_ClaimPercent);
        }
        else
            sld_ClaimPercent.Value = share;
        txt_ClaimPercent.Text = $"{stars}/{target}";
    }

    /// <summary>
    /// The count is cleared first, so no old number stays when there is no next tier.
    /// </summary>
    void ShowNextReward()
    {
        txt_levelNumber.Text = SeasonPass.GetNextLevel().ToString();
        txt_nextRewardCount.Text = "";
        // Tiers are numbered from 1 and the list from 0. An index outside the list yields the
        // default instead of an exception.
        if (SeasonPass.mDataList?.ElementAtOrDefault(SeasonPass.GetTheNextLevelPlayerCanGet() - 1) is not { } next)
            return;
        RewardCloud.Fill(m_nextGift, txt_nextRewardCount, next.RewardOf(Player.IsGoldPass).reward);
    }
}
