namespace Rackmoor;

/// <summary>What actions report, at the foot of the debug menu. It is as high as its text, up to a point.</summary>
internal sealed class DebugLogPanel(Label log) : SceneComponent
{
    private const float Highest = 240;
    private const float Margin = 10;

    public static SceneNode Create(Label log) => new("Log", Place.Top(0))
    {
        new RawImage { Color = DebugLook.Sunk },
        new LayoutElement(),
        new DebugLogPanel(log),
        new SceneNode("View", Place.Fill(18, Margin, 18, Margin))
        {
            new RectMask(),
            new ScrollView { Movement = ScrollMovement.Clamped },
            new SceneNode("Text", Place.Top(0)) { log, new ContentSizeFitter { FitHeight = true } },
        },
    };

    protected override void OnLateUpdate() => GetComponent<LayoutElement>()!.PreferredHeight = Math.Min(Highest, log.PreferredHeight + 2 * Margin);
}
