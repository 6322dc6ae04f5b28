namespace BrickVolley;

public sealed partial class GameEffectManager
{
    const float usualTime = 2;
    const string doubleBall = "doubleBall_fx";
    const string toast = "18_Toas_trail_fx";

    /// <summary>On the grid, in its scale.</summary>
    public void PlayEffect(string key, Vector2 pos) => PlayEffectScale(key, pos, LevelManager.Scale);

    public void PlayEffect(string key, Vector2 pos, Color color) =>
        PlayOnGrid(key, pos, copy => copy.Need<Particles>().StartColor = color);

    public void PlayEffectScale(string key, Vector2 pos, Vector2 scale)
    {
        if (Take(key, nameof(PlayEffect), CopiesOf(key)) is not { } copy)
            return;
        Place(copy, pos, scale);
        Show(copy, usualTime);
    }

    /// <summary>Tints all of the effect's particles.</summary>
    public void PlayEffectLego(string key, Vector2 pos, Color color) => PlayOnGrid(key, pos, copy =>
    {
        foreach (var particles in copy.GetAllBelow<Particles>(withInactive: true))
            particles.StartColor = color;
    });

    /// <summary>The burst of a brick that shows what the ball is made of.</summary>
    public void PlayBallBrickDeafult(string key, Vector2 pos, Sprite m) =>
        PlayOnGrid(key, pos, copy => copy.Need<Particles>().Sprites = [m]);

    public Node? PlayEffectGet(string key, Vector2 pos, float time = 0)
    {
        if (Take(key, nameof(PlayEffectGet), CopiesOf(key)) is not { } copy)
            return null;
        Place(copy, pos, Vector2.One);
        Show(copy, time);
        return copy;
    }

    /// <param name="pos">In the world.</param>
    public Node? PlayUIEffect(string key, Node? parent, Vector2 pos, float time = 0) =>
        PlayBelow(key, parent, copy => copy.Position = pos, time);

    /// <param name="pos">In the parent's space.</param>
    public Node? PlayLocalUIEffect(string key, Node? parent, Vector2 pos, float time = 0) =>
        PlayBelow(key, parent, copy => copy.LocalPosition = pos, time);

    /// <param name="pos">From the copy's anchors.</param>
    public Node? PlayAnchoredUIEffect(string key, Node? parent, Vector2 pos, float time = 0) =>
        PlayBelow(key, parent, copy => ((RectNode)copy).AnchoredPosition = pos, time);

    /// <summary>The caller gives it back.</summary>
    public Node? PlayUIEffectUnRecyle(string key, Node? parent, Vector2 pos)
    {
        if (TakeBelow(key, parent, 1) is not { } copy)
            return null;
        copy.LocalPosition = pos;
        copy.Active = true;
        return copy;
    }

    public void PlayToast(Vector2 pos)
    {
        if (Take(toast, nameof(PlayToast)) is not { } copy)
            return;
        copy.Position = pos;
        Show(copy, 1);
        copy.Need<Animator>().Play("ToastTrail_Anim");
    }

    /// <summary>The melon bursts, and after a moment each half flies to its place.</summary>
    public void PlayWaterMellonBreak(string key, Vector2 pos, Vector2 target1, Vector2 target2, float keepTime, float flyTime1, float flyTime2)
    {
        if (Take(key, nameof(PlayWaterMellonBreak)) is not { } copy)
            return;
        Place(copy, pos, LevelManager.Scale);
        Show(copy, keepTime + Math.Max(flyTime1, flyTime2));
        ClockOf(copy).Run(ShootPieces());

        IEnumerator<Wait> ShootPieces()
        {
            yield return Wait.Seconds(keepTime);
            copy.Get<WaterMellonEffect>()?.ShootPiecesToTarget(target1, target2, flyTime1, flyTime2);
        }
    }

    /// <summary>This one is played out of sight before it is needed, only to have it there.</summary>
    static int CopiesOf(string key) => key == doubleBall ? 1 : minCopies;

    void PlayOnGrid(string key, Vector2 pos, Action<Node> dress)
    {
        if (Take(key, nameof(PlayEffect)) is not { } copy)
            return;
        Place(copy, pos, LevelManager.Scale);
        dress(copy);
        Show(copy, usualTime);
    }

    Node? PlayBelow(string key, Node? parent, Action<Node> place, float time)
    {
        if (TakeBelow(key, parent, minCopies) is not { } copy)
            return null;
        place(copy);
        Show(copy, time);
        return copy;
    }

    /// <summary>Without a parent, the copy stays where the pool has it.</summary>
    static Node? TakeBelow(string key, Node? parent, int minCount)
    {
        if (Take(key, nameof(PlayUIEffect), minCount) is not { } copy)
            return null;
        if (parent is not null)
            copy.SetParent(parent, keepPlace: false);
        copy.LocalAngle = 0;
        copy.LocalScale = Vector2.One;
        return copy;
    }
}
