using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using static Tests.Desktop.Pixels;
using Texture = Runa.Texture2D;

namespace Tests.Desktop;

/// <summary>The window gets only what has changed, and nobody may see that.</summary>
[Collection(GameTests.Name)]
public sealed class ChangedFramesTests(GameThread thread)
{
    private const int Width = 640;
    private const int Height = 400;

    [Fact]
    public void AFrameThatIsDrawnInPartsLooksLikeAWholeOne() => thread.Run(game =>
    {
        using var window = new Window(game);
        using var whole = new Display(game.Device) { Stage = DeviceTextures.Target(game.Device, Width, Height) };
        var random = new Random(5);
        var things = Enumerable.Range(0, 25).Select(_ => new Thing(random)).ToList();

        // What lies below something large and solid isn't drawn.
        var panel = new Texture(400, 300, Bytes([.. Enumerable.Repeat(Green, 400 * 300)])) { IsFinal = true };
        for (var frame = 0; frame < 300; frame++)
        {
            for (var changes = random.Next(4); changes > 0; changes--)
            {
                things[random.Next(things.Count)].Change(random);
            }

            if (random.Next(20) == 0)
            {
                things.RemoveAt(random.Next(things.Count));
                things.Add(new(random));
            }

            window.Show(list =>
            {
                for (var i = 0; i < things.Count; i++)
                {
                    things[i].Draw(list);
                    if (i == things.Count / 2)
                    {
                        list.Quad(panel, new(100, 50, 400, 300), Matrix4x4.Identity, Color.White);
                    }
                }
            });
            whole.Show(window.List);
            Assert.True(Read(window.Stage).SequenceEqual(Read(whole.Stage!)), $"Frame {frame} looks different.");
        }

        whole.Stage!.Dispose();
    });

    [Fact]
    public void OnlyWhatCanBeSeenIsPresented() => thread.Run(game =>
    {
        using var window = new Window(game);
        var (texture, place, hidden, count) = (Texture(1, Red), new Vector2(10, 10), Width + 50f, 1);
        var material = new Material(new Shader("Glow", "void main() { gl_FragColor = tint * glow; }", ["glow"], []));
        Assert.True(Shows(), "the first frame");
        Rest();
        texture.SetPixels(Bytes(Blue));
        Assert.True(Shows(), "pixels painted over in place");
        material.Set("glow", 0.5f);
        Assert.True(Shows(), "a value of a shader");
        hidden++;
        Assert.False(Shows(), "a move outside the window");
        place.X += 5;
        Assert.True(Shows(), "a move");
        count++;
        Assert.True(Shows(), "something new");
        window.Frames.DrawAnew();
        Assert.True(Shows(), "a window that was uncovered");
        Rest();

        // What hardly moves may wait, but not for long, and others don't wait with it.
        place.X += 0.2f;
        Assert.True(Shows(), "a slight move after a while");
        place.X += 0.2f;
        Assert.False(Shows(OffscreenGame.Frame), "a slight move at once");
        texture.SetPixels(Bytes(Green));
        Assert.True(Shows(OffscreenGame.Frame), "pixels beside a slight move");
        Assert.False(Shows(OffscreenGame.Frame), "still the slight move");
        Assert.True(Shows(), "the slight move, late");
        Assert.False(Shows(), "nothing again");

        // A window that is new or was uncovered gets some more frames.
        void Rest() => Assert.Contains(Enumerable.Range(0, 20), _ => !Shows());

        bool Shows(double seconds = 0.2)
        {
            window.Show(
                list =>
                {
                    list.Quad(texture, new(100, 100, 50, 50), Matrix4x4.Identity, Color.White);
                    list.Quad(null, new(hidden, 0, 10, 10), Matrix4x4.Identity, Green);
                    list.Quad(null, new(200, 10, 20, 20), Matrix4x4.Identity, Color.White, material);
                    for (var i = 0; i < count; i++)
                    {
                        list.Quad(texture, new(place + new Vector2(i * 30), new(20)), Matrix4x4.Identity, Color.White);
                    }
                },
                seconds);
            return window.Frames.WantsPresent;
        }
    });

    [Fact]
    public void TheGameRestsWhileAllMovesSlowlyOrIsSmallLife() => thread.Run(game =>
    {
        using var window = new Window(game);
        var (speed, isCalm, x) = (0f, false, 0f);
        Assert.True(RestsWith(0, calm: false), "nothing moves");
        Assert.True(RestsWith(10, calm: false), "something slow");
        Assert.False(RestsWith(200, calm: false), "something fast");
        Assert.True(RestsWith(200, calm: true), "a bird");

        bool RestsWith(float newSpeed, bool calm)
        {
            (speed, isCalm) = (newSpeed, calm);
            for (var i = 0; i < 30; i++)
            {
                x = (x + speed / 60) % 500;
                window.Show(
                    list =>
                    {
                        list.IsCalm = isCalm;
                        list.Quad(null, new(x, 10, 10, 10), Matrix4x4.Identity, Red);
                        list.IsCalm = false;
                    },
                    OffscreenGame.Frame);
            }

            return window.Frames.IsAtRest;
        }
    });

    private static byte[] Read(RenderTarget2D stage)
    {
        var pixels = new byte[Width * Height * 4];
        stage.GetData(pixels);
        return pixels;
    }

    /// <summary>A window that is filled by hand.</summary>
    private sealed class Window : IDisposable
    {
        private readonly OffscreenGame game;
        private readonly Display display;

        public Window(OffscreenGame game)
        {
            this.game = game;
            Application.Screen.Resize(Width, Height);
            display = new(game.Device);
            Frames = new(game.Device, display);
        }

        public ChangedFrames Frames { get; }

        public DrawList List { get; } = new();

        public RenderTarget2D Stage => display.Stage!;

        public void Show(Action<DrawList> draw, double seconds = 0.2)
        {
            game.Step(seconds);
            List.Reset();
            List.BeginPass(new(Width, Height), Blue);
            draw(List);
            Frames.Show(List);
        }

        public void Dispose()
        {
            Frames.Dispose();
            display.Dispose();
        }
    }

    /// <summary>A rectangle that may be turned, faint, clipped or have a picture.</summary>
    private sealed class Thing
    {
        private readonly Texture? texture;
        private Matrix4x4 place;
        private Color color;
        private Rect clip;

        public Thing(Random random)
        {
            texture = random.Next(3) == 0 ? null : Texture(2, Red, Green, Blue, Color.Clear);
            Change(random);
        }

        public void Change(Random random)
        {
            var size = 5 + random.NextSingle() * 60;
            place = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationZ(random.Next(3)) * Matrix4x4.CreateTranslation(random.Next(-20, Width), random.Next(-20, Height), 0);
            color = new(random.NextSingle(), random.NextSingle(), 1, random.NextSingle());
            clip = random.Next(3) == 0 ? new(random.Next(Width), random.Next(Height), 50, 50) : new(0, 0, Width, Height);
            texture?.SetPixels(Bytes(Red, color, Blue, Color.Clear));
        }

        public void Draw(DrawList list)
        {
            list.PushClip(clip);
            list.Quad(texture, new(0, 0, 1, 1), place, color);
            list.PopClip();
        }
    }
}
