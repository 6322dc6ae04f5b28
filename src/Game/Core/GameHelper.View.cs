namespace BrickVolley;

public static partial class GameHelper
{
    static bool IsWide => View.Width / View.Height > UIBase.WidestByWidth;

    /// <summary>How much wider than 9:16 the view is, as a factor; 1 for narrower ones.</summary>
    public static float GetAdaptateValue() =>
        IsWide ? View.Width * Canvas.Reference.Y / (View.Height * Canvas.Reference.X) : 1;

    /// <summary>
    /// How much of its usual height the battle shows. Wide views show less and so fill their width, down to a limit from
    /// which on there is room left at the sides.
    /// </summary>
    public static float FieldShare => Math.Clamp(UIBase.WidestByWidth * View.Height / View.Width,
        LevelManager.IsOldSurvival ? ConstValue.SurvivalGameAdaptate : ConstValue.GameAdaptate, 1);

    /// <summary>How high the bands above and below the battle's field are, as a factor.</summary>
    public static float GetGameAdaptateValue() =>
        (Canvas.Reference.Y - ConstValue.GameCenterRectH / FieldShare) / (Canvas.Reference.Y - ConstValue.GameCenterRectH);

    /// <summary>Lifts an effect or a model, with all that is awake below it, to another layer.</summary>
    public static void SetFxSortLayer(Node obj, string layerid)
    {
        foreach (var canvas in obj.GetAllBelow<Canvas>())
            canvas.SortingLayer = layerid;
        foreach (var picture in obj.GetAllBelow<Drawable>())
            if (picture is not Graphic)
                picture.SortingLayer = layerid;
    }

    /// <summary>In seconds; 0 for an animation that isn't there.</summary>
    public static float GetClipLength(Animator? animator, string clip) => animator?.LengthOf(clip) ?? 0;
}
