/*
 * Lays out a lane for each ease and lets the stars run together, so that the eases can be
 * compared. Reflection collects the eases, so a new public static field of Ease gets a lane
 * without a change here. AddLane gives the same ease to a Graph, which paints it from samples, and
 * to a Star, which starts a tween with it and keeps that tween in Goes. The steps start the stars,
 * wait for their tweens to end and check where they stand.
 */
using System.Numerics;
using System.Reflection;
using SkiaSharp;

namespace Rackmoor.Scenes;

/// <summary>Every ease side by side: its curve, and a star that moves by it.</summary>
public sealed class EasesScene : TestScene
{
    private const int Rows = 7;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        // Each field but Default is cast to Ease, so a public static field of another type would
        // throw here.
        var eases = typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(field => field.Name != nameof(Ease.Default))
            .Select(field => (field.Name, Ease: (Ease)field.GetValue(null)!))
            .Append(("Own curve", new Ease(AnimationCurve.Smooth((0, 0), (0.2f, 0.7f), (0.5f, 0.3f), (1, 1)))))
            .ToArray();
        // Lanes fill a column downwards before the next begins. Lane 8 has 8 / 7 = 1 and 8 % 7 =
        // 1, which puts it at x = -190 and y = 244. The columns are centred for four; a fifth
        // would lie at x = 950, beyond half of 1600.
        var stars = eases.Select((ease, i) => AddLane(ease.Item1, ease.Item2, new((i / Rows - 1.5f) * 380, (3 - i % Rows) * 122))).ToArray();

        Do("let them run", () => Array.ForEach(stars, star => star.Run()));
        // A star that was not started has null in Goes, which doesn't match the pattern, so it
        // doesn't pass as arrived.
        Until("all have arrived at the same time", () => stars.All(star => star.Goes is { IsActive: false }));
        Check("all stand at the end", () => stars.All(star => star.Rect.AnchoredPosition.X == Star.Way));
        Do("let them run to and fro", () => Array.ForEach(stars, star => star.Run().BackAndForth()));
    }

    private Star AddLane(string name, Ease ease, Vector2 centre)
    {
        var star = new Star(ease);
        Add(new SceneNode(name, Place.Centre(364, 108, centre.X, centre.Y))
        {
            new Image { Picture = new GlassPlate() },
            new SceneNode("Curve", Place.At(0, 0.5f, 84, 60, 14)) { new Image { Picture = new Graph(ease) } },
            new SceneNode("Name", Place.At(0, 1, 236, 34, 114, -12)) { new Label { Text = name, Style = TextStyles.Counter, Align = TextAlign.Left } },
            new SceneNode("Star", Place.At(0, 0, 44, 44, 0, 12)) { new Image { Picture = Icons.Star }, star },
        });
        return star;
    }

    private sealed class Star(Ease ease) : SceneComponent
    {
        public const float Way = 290;

        public RectTransform Rect => Node.Rect;

        public Tween<float>? Goes { get; private set; }

        /// <summary>
        /// Ends the tweens of an earlier run first, so that two don't move the star at once. From
        /// sets it back to 114 even when it already stands at the end.
        /// </summary>
        public Tween<float> Run()
        {
            Rect.KillTweens();
            return Goes = Rect.AnchoredMoveToX(Way, 1.5f).From(114).WithEase(ease);
        }

        /// <summary>
        /// The same start as in Run, so the star doesn't jump sideways when it sets off.
        /// </summary>
        protected override void OnWake() => Rect.AnchoredPosition = new(114, 12);
    }

    private sealed record Graph(Ease Ease) : Picture
    {
        /// <summary>
        /// Room for curves that leave the range from 0 to 1: at a height of 60, a value of 1.2 is
        /// painted 12 above the top.
        /// </summary>
        public override float Bleed => 20;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var axes = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2, Color = SKColors.White.WithAlpha(90) };
            canvas.DrawLine(0, size.Y, size.X, size.Y, axes);
            canvas.DrawLine(0, 0, 0, size.Y, axes);
            using var path = Shapes.Build(line =>
            {
                line.MoveTo(0, size.Y);
                for (var i = 1; i <= 60; i++)
                {
                    // The canvas counts y downwards, so the value is turned over: 0 lies on the
                    // bottom axis and 1 at the top. The 60f matters, as whole numbers would give 0
                    // up to the last point.
                    line.LineTo(size.X * i / 60, size.Y * (1 - Ease.Evaluate(i / 60f)));
                }
            });
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = new(0xFF, 0xD2, 0x3C) };
            canvas.DrawPath(path, paint);
        }
    }
}
