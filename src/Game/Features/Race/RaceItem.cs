/*
 * Shows the race as a card on the events page, with a picture of three cars, a heading and a
 * framed clock. Whether an end time is set decides the rest: with one, the clock counts and
 * opening leads to the ranking; without one, the clock stays at 0, the card tells what it is and
 * opening leads to the invitation.
 */
using static BrickVolley.Engine.Frames;

namespace BrickVolley;

/// <summary>The race on the events page. Its clock runs from the start of the race.</summary>
public sealed class RaceItem : EventItem
{
    public override E_EventSign Sign => E_EventSign.RaceRank;

    public override string Title => "event_race_title";

    protected internal override string Info => LanUtil.getValue("event_race_intro", GameSetting.mRaceRankTime);

    protected override Color Edge => Tone.Blue.Dark;

    /// <summary>
    /// Holds for past end times too, so a race that is over still opens the ranking.
    /// </summary>
    bool IsRacing => Window.EndTime > 0;

    protected override double TimeLeft => IsRacing ? base.TimeLeft : 0;

    protected override bool TellsWhatItIs => !IsRacing;

    protected override bool OwesResult => RaceRankStartControl.OwesResult;

    protected internal override RectNode Build() =>
        Card("event_race", 290, BuildPicture(240).At(Align.Center, 200, -10),
            Heading(560).At(Align.UpperLeft, 44, -16),
            State(340, 150, Frame(330, 150, Clock().At(Align.Left, 8, -20))).At(Align.UpperLeft, 44, -116));

    protected internal override RectNode BuildPicture(float height)
    {
        var cars = Frame(0, 0, Car(0, 0.66f, -206, -24), Car(1, 0.76f, -82, -54), Car(-1, 1.25f, 110, -11));
        // The cars are laid out for a height of 240; at 120 they are zoomed by 0.5.
        cars.Zoom = height / 240;
        return Frame(height * 2, height, cars);
    }

    static Node Car(int rival, float zoom, float x, float y)
    {
        var car = RaceCar.Build();
        car.Paint(rival);
        car.RectNode.Zoom = zoom;
        return car.At(Align.Center, x, y).Node;
    }

    public override bool ShowNew() => false;

    protected override void Open() => UIManager.Ins.Show(IsRacing ? UIKey.UI_RaceRank : UIKey.UI_RaceRankStart);
}
