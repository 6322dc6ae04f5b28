namespace BrickVolley;

/// <summary>For freezable kinds that begin as their status in the level says, and change with each turn.</summary>
public abstract class Alternating : Freezable
{
    bool isInit;

    /// <summary>Once, until the brick goes back to the pool: an undo finds it as it was.</summary>
    protected abstract void Init();

    /// <summary>Message: it is the bricks' turn.</summary>
    protected abstract void Change();

    protected override void OnEnable() => Run(Begin());

    IEnumerator<Wait> Begin()
    {
        // By then it stands where it belongs.
        yield return Wait.FixedStep;
        if (isInit)
            yield break;
        isInit = true;
        Init();
    }

    protected override void BrickTurn()
    {
        if (isIce)
            base.BrickTurn();
        else
            Change();
    }

    void RecyleInPool() => isInit = false;
}
