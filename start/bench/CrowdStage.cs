/*
 * Builds a scene of fixed size for frame measurements. Compose hangs all nodes below one root and
 * returns it; the caller has to enter it. After that the components drive themselves: Orbit and
 * Counter work in each update, while Pulse starts one endless tween and leaves the rest to it.
 */
using System.Numerics;
using Runa;
using SkiaSharp;

namespace Rackmoor.Start;

/// <summary>A full stage to measure frames with: 1,000 moving sprites, 100 texts of which 20 change each frame, 30 tweens.</summary>
internal static class CrowdStage
{
    private const int Sprites = 1000;
    private const int Texts = 100;
    private const int ChangingTexts = 20;
    private const int Tweens = 30;

    public static SceneNode Compose()
    {
        var root = new SceneNode("Crowd", Place.Fill()) { new Canvas(), new CanvasScaler() };
        for (var i = 0; i < Sprites; i++)
        {
            root.Add(new SceneNode($"Sprite {i}", Place.Centre(40, 40)) { new Image { Picture = new Ball(i % 16) }, new Orbit(i) });
        }

        for (var i = 0; i < Texts; i++)
        {
            // Ten texts to a row: text 37 stands in column 7 of row 3, at x 8 + 7 * 158 = 1114 and
            // y -8 - 3 * 88 = -272.
            var place = Place.At(0, 1, 150, 36, 8 + i % 10 * 158, -8 - i / 10 * 88);
            var text = new SceneNode($"Text {i}", place) { new Label { Text = $"Score {i * 100}", Style = new() { Size = 26 } } };
            root.Add(text);
            if (i < ChangingTexts)
            {
                text.Add(new Counter());
            }
        }

        for (var i = 0; i < Tweens; i++)
        {
            root.Add(new SceneNode($"Tween {i}", Place.At(0, 0, 48, 48, 20 + i * 52, 20)) { new Image { Picture = new Ball(i % 16) }, new Pulse() });
        }

        return root;
    }

    private sealed record Ball(int Number) : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            // Numbers run from 0 to 15, so the hue ends at 330 and no two of them share a colour.
            using var paint = new SKPaint { IsAntialias = true, Color = SKColor.FromHsv(Number * 22, 80, 90) };
            canvas.DrawOval(size.X / 2, size.Y / 2, size.X / 2 - 1, size.Y / 2 - 1, paint);
        }
    }

    private sealed class Orbit(int index) : SceneComponent
    {
        protected override void OnUpdate()
        {
            var time = (float)Application.Time.Now;
            var (sin, cos) = MathF.SinCos(time * 0.5f + index * 0.37f);
            // The path is an ellipse worked out from the time alone, so long frames don't bend it.
            // Sprite 999 gets the widest, about 749 to the side and 412 up.
            Node.Rect.AnchoredPosition = new Vector2(cos, sin * 0.55f) * (100 + index * 0.65f);
            Transform.LocalAngle = index + time * 90;
        }
    }

    private sealed class Counter : SceneComponent
    {
        /// <summary>
        /// Needs a Label on the same node, which Compose puts there before the counter.
        /// </summary>
        protected override void OnUpdate() => GetComponent<Label>()!.Text = $"Score {Application.Time.FrameCount}";
    }

    private sealed class Pulse : SceneComponent
    {
        protected override void OnStart() => Transform.ScaleTo(1.3f, 0.4f).BackAndForth(Tween.Endless);
    }
}
