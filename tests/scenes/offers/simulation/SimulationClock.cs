/*
 * Holds a start, an end and a current time, and tells the current one to PromoSystem on each
 * update. The slider and the three fields change these times through handlers that the constructor
 * attaches, and OnUpdate writes the times back into the fields. The timestamps are therefore the
 * truth, and the fields only a view of them. Restart sets all three anew, and runs once by itself
 * when the component starts.
 */
using System.Globalization;
using Korvelin.PromoSystem;

namespace Rackmoor.Scenes;

/// <summary>The time that the offers are told: it runs from one date to another as far as the slider is drawn. They never go back.</summary>
internal sealed class SimulationClock : SceneComponent
{
    private const string Form = "yyyy-MM-dd HH:mm";

    private readonly TextField start;
    private readonly TextField end;
    private readonly TextField current;
    private readonly Slider slider;
    private long startTimestamp;
    private long endTimestamp;

    private SimulationClock(TextField start, TextField end, TextField current, Slider slider)
    {
        (this.start, this.end, this.current, this.slider) = (start, end, current, slider);
        // The slider's value is taken as a share of the span: 0.25 of 60 days is 15 days after the
        // start. A new start or end doesn't move the current time until the slider changes again.
        slider.Changed += value => CurrentTimestamp = startTimestamp + (long)(value * (endTimestamp - startTimestamp));
        Take(start, value => startTimestamp = value);
        Take(end, value => endTimestamp = value);
        Take(current, value => CurrentTimestamp = value);
    }

    public long CurrentTimestamp { get; private set; }

    public static SceneNode Create()
    {
        var (start, end, current) = (CreateField(0), CreateField(1240), CreateField(0, -52));
        var slider = Slider.Create(0, place: Place.At(0, 1, 900, 26, 250, -12));
        var clock = new SimulationClock(start.GetComponent<TextField>()!, end.GetComponent<TextField>()!, current.GetComponent<TextField>()!, slider.GetComponent<Slider>()!);
        return new("Clock", Place.Fill()) { clock, start, slider, end, current };
    }

    /// <summary>Two months lie ahead.</summary>
    public void Restart()
    {
        CurrentTimestamp = startTimestamp = WallClock.Now;
        // Goes by way of a date because months differ in length, so a fixed number of seconds
        // wouldn't do.
        endTimestamp = WallClock.ToTimestamp(WallClock.ToDate(startTimestamp).AddMonths(2));
        // Comes last: should this raise Changed, the handler already finds the new start and
        // yields it again, since 0 times the span is 0.
        slider.Value = 0;
    }

    protected override void OnStart() => Restart();

    protected override void OnUpdate()
    {
        // Told before the fields are written, so that the last one below shows what the system
        // made of it.
        PromoSystem.Instance.SetCurrentTimestamp(CurrentTimestamp);
        Show(start, startTimestamp);
        Show(end, endTimestamp);
        // If the system is already further on than the slider, its time is shown instead of the
        // slider's.
        Show(current, Math.Max(CurrentTimestamp, PromoSystem.Instance.CurrentTimestamp));
    }

    private static SceneNode CreateField(float left, float top = 0)
    {
        var text = new Label { Style = new() { Size = 20, Color = Color.White }, HasMarkup = false };
        return new("Date", Place.At(0, 1, 220, 44, left, top))
        {
            new RawImage { Color = Color.Hex("#0D111A") },
            new TextField { Label = text },
            new SceneNode("Text", Place.Fill()) { text },
        };
    }

    private static void Show(TextField field, long timestamp)
    {
        var text = WallClock.ToDate(timestamp).ToString(Form, CultureInfo.InvariantCulture);
        // A field that is being typed in is left alone, or each update would wipe out the typing.
        // Writing without notice keeps the clock's own text from coming back as input.
        if (!field.IsEditing && field.Text != text)
        {
            field.SetWithoutNotify(text);
        }
    }

    /// <summary>What is no date changes nothing.</summary>
    private static void Take(TextField field, Action<long> set) => field.EditEnded += text =>
    {
        // The form must be met exactly, so a month or an hour of one digit is refused. The next
        // update after editing then puts the old time back into the field.
        if (DateTime.TryParseExact(text, Form, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date))
        {
            set(WallClock.ToTimestamp(date));
        }
    };
}
