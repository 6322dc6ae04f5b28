/*
 * Credits a win to the bank and then plays it out with falling stars. Count has to run first: it
 * stores the new amount at once and keeps the old one, the gain and the split of the stars in
 * fields. Refresh draws the old state from them, and FeedPig steps the counter up to what is
 * already stored. Drops builds the animations FeedPig triggers, and both use the same delays, so
 * sound and counter meet the stars. At the end AskToOpen leaves a flag that PiggyBankHome.Offer
 * picks up.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Each win puts something into the piggy bank, once there is one: its stars fall in, or off its back when it is full.</summary>
public sealed class PiggyBankWin : WinPart
{
    const int mostStars = 3;

    /// <summary>Until the first star falls, and from one to the next.</summary>
    const float beforeDrops = 0.75f, eachDrop = 0.6f;

    /// <summary>Those that bounce off take their time.</summary>
    const float eachBounce = 0.9f;

    /// <summary>How long the stars that find no room take, by their number; first when all do.</summary>
    static readonly float[] onlyFullTimes = [3.967f, 2.283f, 3.4f, 3.967f];
    /// <summary>
    /// Waited after the last star that fits, by the number that bounce off. The entry for three is
    /// 0, as with three stars at most one of them has fitted by then.
    /// </summary>
    static readonly float[] thenFullTimes = [1.6f, 3.133f, 4.25f, 0];

    /// <summary>What the bank held before this win, and what the win is worth.</summary>
    int _pbDiamond, gain;

    /// <summary>Stars that fit into the bank, and those that find it full.</summary>
    int _getIndex, _fullIndex;

    public Label txt_pbdiamond = null!;
    public Label txt_pbdiamondPercent = null!;
    public Node obj_pbFull = null!;
    public Node[] obj_pigs = [];

    /// <summary>Knows "get", "full" and "afull", each with a number of stars.</summary>
    public Animator pigBankAnimator = null!;

    static int Size => PlayerInfoHelper.Instance.GetPigbankMaxDiamondByLv();

    public override int Order => 10;

    public override void Count(int stars)
    {
        if (Player.PigBankLv <= 0)
            return;
        gain = DataHelper.GetPigBankGold(LevelManager.IsHard ? 2 : 1, Player.PigBankLv, stars, out var one, out var two, out _);
        _pbDiamond = Player.PigBankDiamond;
        var room = Size - _pbDiamond;
        // The star that fills the bank counts as fitting, even if part of it is too much. With
        // room for 30, a gain of 60, one = 20 and two = 40, the second star reaches the room: two
        // fit and one bounces off.
        _getIndex = gain <= room ? stars : room <= 0 ? 0 : one >= room ? 1 : two >= room ? 2 : 3;
        _fullIndex = stars - _getIndex;
        // The bank is capped at its size, and what goes beyond it is not kept anywhere.
        Player.PigBankDiamond = Math.Min(Size, _pbDiamond + gain);
    }

    public override void Refresh()
    {
        if (Player.PigBankLv <= 0)
            return;
        // Shows the amount from before the win, although Player already holds the new one; FeedPig
        // counts up from here.
        ShowSaved(_pbDiamond);
        // Goes by the new amount, so the news is either the gain or the word that the bank is
        // full, never both.
        obj_pbFull.Active = Player.PigBankDiamond >= Size;
        txt_pbdiamond.Node.Parent!.Active = !obj_pbFull.Active;
        txt_pbdiamond.Text = gain.ToString();
        // Picture 0 belongs to level 1. There are four pictures, so a higher level would show
        // none.
        for (var i = 0; i < obj_pigs.Length; i++)
            obj_pigs[i].Active = i == Player.PigBankLv - 1;
    }

    /// <summary>
    /// The list is taken as three entries for each bank level: with 12 entries levels 1 to 4 get a
    /// scene, and level 5 gets null.
    /// </summary>
    public override IEnumerator<Wait>? PlayScene() =>
        Player.PigBankLv > 0 && Player.PigBankLv <= ConstantConfig.PIGBANK_COIN_ZONE.Count / 3 ? FeedPig() : null;

    IEnumerator<Wait> FeedPig()
    {
        Log.Debug($"_getIndex:{_getIndex} _fullIndex{_fullIndex}");
        if (_getIndex <= 0)
        {
            pigBankAnimator.SetTrigger("afull" + _fullIndex);
            yield return Wait.Seconds(onlyFullTimes[_fullIndex]);
        }
        else
        {
            pigBankAnimator.SetTrigger("get" + _getIndex);
            // Set right behind "get". Drops ties this trigger to the state "fed", which "get" runs
            // into, so the bouncing follows the feeding.
            if (_fullIndex > 0)
                pigBankAnimator.SetTrigger("full" + _fullIndex);
            // Together with the first eachDrop this makes 1.35 s, the moment at which Fall lets
            // the first star hit. Change the delays only through the shared constants.
            yield return Wait.Seconds(beforeDrops);
            for (var drop = 1; drop <= _getIndex; drop++)
            {
                yield return Wait.Seconds(eachDrop);
                GameSoundManager.instance.playSound("sound_star_appear");
                // Multiplies before dividing, so whole numbers lose little: from 100 to 160 with
                // three stars it shows 120, 140 and 160. The last step is exactly the stored
                // amount.
                ShowSaved(_pbDiamond + (Player.PigBankDiamond - _pbDiamond) * drop / _getIndex);
            }
            yield return Wait.Seconds(thenFullTimes[Math.Max(0, _fullIndex)]);
        }
        AskToOpen();
    }

    void ShowSaved(int diamonds) => txt_pbdiamondPercent.Text = $"{diamonds}/{Size}";

    /// <summary>Once a day a full bank may ask to be opened.</summary>
    static void AskToOpen()
    {
        // Equality is enough, because Count caps the amount at Size.
        if (Player.PigBankDiamond != Size || Player.ShowFull.num != 0)
            return;
        GlobalValue.needOpenPbBox = true;
        Player.ShowFull.num = 1;
    }

    protected internal override Node BuildScene()
    {
        obj_pigs = [.. Enumerable.Range(1, 4).Select(static level => PigBankPanelA.PigOf(level, 560).Node)];
        txt_pbdiamond = Text(110, 330, Tone.Green.Letters).Hugging();
        txt_pbdiamondPercent = Text(64, 420);
        obj_pbFull = Words("ui_home_heart_full", 120, 700, Tone.Red.Letters, upper: true);
        pigBankAnimator = Drops();
        // The names "Pig", "News" and "Star1" to "Star3" are the paths that Fall animates, so they
        // have to change in both places.
        var scene = new RectNode("PigBank", pigBankAnimator);
        for (var star = 1; star <= mostStars; star++)
            scene.With(Picture("Ui/icon_star", 170).Named("Star" + star));
        return scene.With(
            new RectNode("Pig", 560, 560).With(obj_pigs),
            Plate("Ui/counter_pill", 520, 104).With(Picture("Ui/icon_diamond", 110).At(Align.Left, -20), txt_pbdiamondPercent.At(Align.Center, 24, 2)).At(Align.Center, 0, -350),
            new RectNode("News").With(Row(8, txt_pbdiamond, Picture("Ui/icon_diamond", 110)), obj_pbFull).At(Align.Center, 0, 420));
    }

    static Animator Drops()
    {
        // "waiting" keeps the pig at size 0 until a trigger comes. "afull" also exists for no
        // stars, while "get" starts at 1, since FeedPig takes the other branch when nothing fits.
        var animator = new Animator(
            [
                new Animation("waiting", 0).Zoom("Pig", Ease.Linear, (0, 0)),
                .. Enumerable.Range(1, mostStars).Select(stars => Fall("get" + stars, stars, beforeDrops, fits: true).Then("fed")),
                new Animation("fed", 0),
                .. Enumerable.Range(1, mostStars).Select(stars => Fall("full" + stars, stars, 0, fits: false)),
                .. Enumerable.Range(0, mostStars + 1).Select(stars => Fall("afull" + stars, stars, beforeDrops, fits: false)),
            ]);
        for (var stars = 1; stars <= mostStars; stars++)
            animator.On("full" + stars, "full" + stars, from: "fed");
        return animator;
    }

    /// <summary>Stars fall on the pig one after another, and into it or off its back.</summary>
    static Animation Fall(string name, int stars, float start, bool fits)
    {
        var every = fits ? eachDrop : eachBounce;
        // Each star lands one interval after the one before, the first one interval after the
        // start. "get2" has its hits at 1.35 and 1.95 and lasts 2.35 s.
        var end = start + stars * every;
        var fall = new Animation(name, end + 0.4f);
        // With a start above 0 the pig first grows out of nothing. "full" starts at 0 and follows
        // "get", so there the pig begins at full size.
        var pig = new List<(float, Vector2)> { (0, new(start > 0 ? 0 : 1)), (start * 0.5f, new(1.08f)), (start * 0.8f, new(1)) };
        for (var star = 1; star <= mostStars; star++)
        {
            var path = "Star" + star;
            var hit = start + star * every;
            if (star > stars)
            {
                // All star pictures are in the scene, so those beyond the number have to be held
                // at size 0.
                fall.Zoom(path, Ease.Linear, (0, 0));
                continue;
            }
            // Stars that bounce off leave by turns, odd ones to one side and even ones to the
            // other.
            var side = star % 2 == 0 ? -1 : 1;
            fall.Shift(path, Ease.InQuad, (hit - 0.45f, new(0, 900)), (hit, new(0, 190)), (hit + 0.35f, fits ? new(0, 60) : new(side * 620, 420)));
            fall.Zoom(path, Ease.Linear, (hit - 0.46f, 0), (hit - 0.45f, 1.2f), (hit, 1), (hit + (fits ? 0.1f : 0.35f), 0));
            fall.Turn(path, Ease.Linear, (hit - 0.45f, side * -120), (hit, 0), (hit + 0.35f, fits ? 0 : side * -300));
            // Squashes the pig at each hit. The four keys span 0.3 s, less than the 0.6 s between
            // stars, so the times in the list keep rising.
            pig.AddRange([(hit - 0.02f, new(1)), (hit + 0.06f, new(1.12f, 0.86f)), (hit + 0.16f, new(0.95f, 1.07f)), (hit + 0.28f, new(1))]);
        }
        var news = new List<(float, float)>();
        // The news stays hidden until the last fitting star is in, or until the pig has appeared
        // if none fits. For "full" it is already there, so no such keys are added.
        if (start > 0)
            news.AddRange([(0, 0), ((fits ? end : start) - 0.01f, 0), ((fits ? end : start) + 0.25f, 1)]);
        // Each star that bounces off makes the news swell for a moment.
        for (var star = 1; star <= stars && !fits; star++)
            news.AddRange([(start + star * every, 1), (start + star * every + 0.1f, 1.25f), (start + star * every + 0.3f, 1)]);
        return fall.Scale("Pig", Ease.OutQuad, [.. pig]).Zoom("News", Ease.OutQuad, [.. news, (end + 0.4f, 1)]);
    }
}
