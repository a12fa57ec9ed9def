namespace Rackmoor;

/// <summary>A line at the upper edge of whatever the player sees, for a while. A new one takes the place of the last.</summary>
public static class ShortNote
{
    /// <summary>Above all popups, below the black between two scenes.</summary>
    private const int SortingOrder = 890;
    private const float Height = 76;
    private const float Margin = 44;
    private const float FromEdge = -18;
    private const float MotionDuration = 0.3f;

    private static readonly PerGame<SceneNode?> shown = new(static () => null);

    public static bool IsShown => shown.Value.Exists();

    /// <param name="text">In the player's language.</param>
    /// <param name="seconds">Enough to read it.</param>
    public static void Show(string text, float seconds = 4)
    {
        shown.Value?.Destroy();
        var label = new Label { Text = text, Style = TextStyles.Counter with { Size = 28 }, MinSize = 20 };
        var place = Place.At(0.5f, 1, 0, Height, y: 2 * Height);
        var note = new SceneNode("Short note", Place.Fill())
        {
            new Canvas { SortingOrder = SortingOrder },
            new KVCanvasScaler(),
            new SceneNode("Note", place)
            {
                new SceneNode("Plate", Place.Fill()) { new Image { Picture = new GlassPlate(), IsHitTarget = false } },
                new SceneNode("Text", Place.Fill(Margin, 0, Margin)) { label },
            },
        }.Enter();
        note.KeepAcrossLoads();
        shown.Value = note;
        place.SizeDelta = new(Math.Min(label.PreferredWidth + 2 * Margin, note.Rect.Rect.Width - Margin), Height);
        new Sequence()
            .Append(place.AnchoredMoveToY(FromEdge, MotionDuration).WithEase(Ease.OutQuad))
            .Wait(seconds)
            .Append(place.AnchoredMoveToY(2 * Height, MotionDuration).WithEase(Ease.InQuad))
            .IgnoringTimeScale().LinkedTo(note).Then(note.Destroy);
    }
}
