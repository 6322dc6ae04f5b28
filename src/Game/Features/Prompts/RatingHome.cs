namespace BrickVolley;

/// <summary>After a win at certain levels the player is asked how the game is.</summary>
public sealed class RatingHome : HomePart
{
    public HomeStep Offer() => Manager.ShowUpAni && !Player.Commented && GlobalValue.commentOpen
        && GameSetting.mCommentLvs.Contains(Player.CurrentLevelNum)
        ? Offer(UIKey.UI_CommentStar, HomeStep.OpenedUncounted)
        : HomeStep.Nothing;
}
