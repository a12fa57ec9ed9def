namespace Rackmoor;

/// <summary>How the display of the turns that are left is composed, with the "-1" that falls from it when a turn is lost.</summary>
public static class TurnCounter
{
    private static readonly Color Lost = Color.Hex("#FF6B6B");

    public static SceneNode Create(RectTransform place)
    {
        var label = new Label { Style = TextStyles.Counter with { Size = 29, LineHeight = 1.05f }, MinSize = 18, Wraps = true, Align = TextAlign.Left };
        return new("Turns", place)
        {
            new Image { Picture = new GlassPlate() },
            new UIMark(UITag.TurnsPlate),
            new ClipPlayer { Clip = CreateLeap() },
            new TurnStat { turnLabel = label },
            new SceneNode("Ball", Place.At(0, 0.5f, 54, 54, 24)) { new Image { Picture = new TurnBall() }, new UIMark(UITag.TurnsDecreaseHud) },
            new SceneNode("Text", Place.Fill(92, 12, 14, 10)) { label },
            new SceneNode("Lost turn", Place.At(0, 0, 80, 46, 8, -26))
            {
                new Label { Text = "-1", Style = TextStyles.Heading(44, Lost, Lost.Shade(0, 1, 0.3f)) },
                new TurnsDecreaseHud(),
            },
        };
    }

    /// <summary>The ball leaps up as one of its kind leaves.</summary>
    private static AnimationClip CreateLeap() => new("Leap")
    {
        { "Ball", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.04f, 0.75f), (0.14f, 1.12f), (0.22f, 1)) },
    };
}
