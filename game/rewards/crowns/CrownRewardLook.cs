/*
 * Composes the crown scene and its controllers. The screen node holds the stage, with dusk, rays,
 * level badge and ribbon, and apart from it the sky, where the crown hangs. CrownRewardTimeline
 * finds these nodes by path, so names and nesting must match its clip. The crown is kept outside
 * the stage because the stage fades out while the crown still flies.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>How the screen looks on which a crown comes down.</summary>
public static class CrownRewardLook
{
    /// <summary>
    /// The flight shrinks the crown from this to CrownGUI.CrownSize: 52 / 250 gives a final scale
    /// of 0.208.
    /// </summary>
    private const float CrownSize = 250;

    /// <param name="mapCamera">Sees the map, to which the crown flies.</param>
    public static SceneNode Compose(Camera mapCamera)
    {
        var number = new Label { Style = TextStyles.OnButton(ButtonColor.Blue, 62), MinSize = 30 };
        var ribbon = Ribbon.CreateMoving("", "", Place.Centre(520, 104, 0, -196));
        // It moves and scales the crown's node, while the drop and the squash act on the picture
        // inside; on one node they would overwrite each other.
        var flight = new CrownFlight { mapCamera = mapCamera };
        var screen = new SceneNode("Screen", Place.Fill())
        {
            new SceneNode(CrownRewardTimeline.Stage, Place.Fill())
            {
                new CanvasGroup { BlocksInput = false },
                new SceneNode("Dusk", Place.Fill()) { new Image { Picture = new Dusk() } },
                new SceneNode("Rays", Place.Centre(900, 900, 0, 40)) { new TurningRays { Color = Color.Hex("#FFD15E") } },
                new SceneNode("Level", Place.Centre(132, 132, 0, -62)) { new Image { Picture = new ButtonFace(ButtonColor.Blue, IsRound: true) }, new SceneNode("Number", Place.Fill(10, 0, 10)) { number } },
                ribbon,
            },
            new SceneNode(CrownRewardTimeline.Sky, Place.Centre(0, 0, 0, 92))
            {
                new SceneNode(CrownRewardTimeline.Crown, Place.Centre(CrownSize, CrownSize)) { flight, new SceneNode("Picture", Place.Fill()) { new Image { Picture = Icons.Crown, IsHitTarget = false } } },
            },
        };
        // Hidden until the timeline's first signal. The controllers sit on the outer node and so
        // stay active.
        screen.IsActive = false;
        return new("Crown reward", Place.Fill())
        {
            new TrackPlayer(),
            new SignalReceiver(),
            new CrownRewardAnimation { screen = screen, ribbon = ribbon.GetComponent<Ribbon>()!, levelNumberText = number, flight = flight },
            screen,
        };
    }

    /// <summary>Dark round the middle. At the edges one still sees the map.</summary>
    private sealed record Dusk : Picture
    {
        private static readonly Color Night = Color.Hex("#070B28");

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            // The radius is half the diagonal, so the last stop falls on the corners. At 1600 by
            // 1200 it is 1000: the opacity goes from 0.82 in the middle to 0.7 at 450 and 0.34 at
            // the corners.
            using var dusk = Brush.Fill(Brush.Around(size / 2, size.Length() / 2, (0, Night.WithAlpha(0.82f)), (0.45f, Night.WithAlpha(0.7f)), (1, Night.WithAlpha(0.34f))));
            canvas.DrawRect(0, 0, size.X, size.Y, dusk);
        }
    }
}
