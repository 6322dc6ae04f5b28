/*
 * Reveals the stars of a won level one after another while the score counts up beside them.
 * ShowStar hides everything, starts CountScore, lands the stars, then brings confetti and buttons
 * and goes on to the event rows. Both routines derive their timing from beforeStars and eachStar,
 * so the count ends with the last star.
 */
namespace BrickVolley;

public sealed partial class GameWinPanel
{
    const float beforeStars = 0.8f, eachStar = 0.2f, streakTime = 0.8f;

    /// <summary>When a star hits its place.</summary>
    const float impact = 0.12f;

    public Label txt_score = null!;
    public Node[] stars = [];

    /// <summary>What bursts out from behind each star.</summary>
    public Node[] oldstars = [];

    public Image[] img_stars_bg = [];

    /// <summary>Gives way a little under each star.</summary>
    public Node StarRow = null!;

    public Node Confetti = null!;

    IEnumerator<Wait> ShowStar()
    {
        foreach (var node in (Node[])[.. stars, .. oldstars, Buttons, Confetti])
            node.Active = false;
        Run(CountScore());
        yield return Pause(beforeStars);
        for (var k = 0; k < stars.Length; k++)
        {
            if (k >= _star)
                continue;
            stars[k].Active = oldstars[k].Active = true;
            Thump(impact);
            GameSoundManager.instance.playSound("sound_star_appear");
            yield return Pause(eachStar);
        }
        Confetti.Active = _star > 0;
        // The player may have claimed while the stars were landing; the buttons then stay away.
        Buttons.Active = !isClaimed;
        btn_ok.IsInteractable = !isClaimed;
        if (ShowStreak())
            yield return Pause(streakTime);
        refreshCactusUI();
        ShowEventProgress();
    }

    /// <summary>
    /// Half a sine wave takes the row from 1 down to 0.95 and back within 0.16 seconds, once the
    /// star has hit.
    /// </summary>
    void Thump(float after) =>
        Tween.Run(0, MathF.PI, 0.16f, time => StarRow.Zoom = 1 - 0.05f * MathF.Sin(time), StarRow).With(Ease.Linear).After(after);

    /// <summary>Runs up while the stars come.</summary>
    IEnumerator<Wait> CountScore()
    {
        var (start, time) = (Clock.Now, beforeStars + eachStar * _star);
        while (!isHurried && Clock.Now < start + time)
        {
            txt_score.Text = ((int)(Battle.score * Ease.OutQuad.At((Clock.Now - start) / time))).ToString();
            yield return Wait.Frame;
        }
        txt_score.Text = Battle.score.ToString();
    }
}
