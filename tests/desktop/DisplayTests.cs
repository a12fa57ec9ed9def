using System.Numerics;
using static Tests.Desktop.Pixels;

namespace Tests.Desktop;

[Collection(GameTests.Name)]
public sealed class DisplayTests(GameThread thread)
{
    private static readonly Matrix4x4 Still = Matrix4x4.Identity;

    [Fact]
    public void ATextureStandsUprightAndMixesWithWhatLiesBelow() => thread.Run(game =>
    {
        var texture = Texture(2, Red, Green, Blue, Color.White);
        Painter.Show(list =>
        {
            list.Quad(texture, new(100, 50, 100, 100), Still, Color.White);
            list.Quad(null, new(0, 0, 320, 20), Still, Red);
            list.Quad(null, new(0, 0, 320, 20), Still, Blue with { A = 0.5f });
        });
        game.Step();
        game.MustBe(105, 145, Red);
        game.MustBe(195, 145, Green);
        game.MustBe(105, 55, Blue);
        game.MustBe(195, 55, Color.White);
        game.MustBe(99, 145, Color.Black);
        game.MustBe(300, 10, new(0.5f, 0, 0.5f));
    });

    /// <summary>A large picture that doesn't change lies on the card alone, also when it is later drawn small and needs another copy.</summary>
    [Fact]
    public void TheCardTakesAPicturesPixelsOver() => thread.Run(game =>
    {
        var texture = new Texture2D(600, 600, Bytes([.. Enumerable.Repeat(Red, 300 * 600), .. Enumerable.Repeat(Green, 300 * 600)])) { IsFinal = true };
        var area = new Rect(0, 0, 600, 600);
        Painter.Show(list => list.Quad(texture, area, Still, Color.White));
        game.Step();
        game.MustBe(100, 100, Green);
        Assert.Equal(600 * 600 * 4, texture.MemorySize);

        area = new(0, 0, 100, 100);
        game.Step();
        game.Step();
        game.MustBe(50, 75, Red);
        game.MustBe(50, 25, Green);
        Assert.Equal(600 * 600 * 4, texture.MemorySize);
    });

    [Fact]
    public void NothingShowsOutsideAClip() => thread.Run(game =>
    {
        Painter.Show(list =>
        {
            list.PushClip(new(10, 20, 30, 40));
            list.Quad(null, new(0, 0, 320, 200), Still, Red);
            list.PopClip();
            list.Quad(null, new(200, 100, 10, 10), Still, Green);
        });
        game.Step();
        game.MustBe(10, 20, Red);
        game.MustBe(39, 59, Red);
        game.MustBe(9, 20, Color.Black);
        game.MustBe(10, 19, Color.Black);
        game.MustBe(40, 59, Color.Black);
        game.MustBe(39, 60, Color.Black);
        game.MustBe(205, 105, Green);
    });

    [Fact]
    public void ACameraDrawsIntoATexture() => thread.Run(game =>
    {
        var shot = new RenderTexture(64, 64);
        var lens = new Camera { Target = shot, OrthographicSize = 32, Background = Blue };
        new SceneNode("Camera") { lens }.Enter();
        new SceneNode("Square") { new Painter((list, toPixels) => list.Quad(null, new(0, 0, 32, 32), toPixels, Red), isOverlay: false) }.Enter();
        Painter.Show(list => list.Quad(shot, new(0, 0, 128, 128), Still, Color.White));
        game.Step();
        game.MustBe(100, 100, Red);
        game.MustBe(100, 20, Blue);
        game.MustBe(20, 100, Blue);

        lens.Enabled = false;
        game.Step();
        game.MustBe(100, 100, Red);
    });

    [Fact]
    public void AMaterialsShaderGetsItsValuesAndTextures() => thread.Run(game =>
    {
        var shader = new Shader(
            "Mask", "void main() { gl_FragColor = texture2D(sprite, texCoord) * tint * texture2D(mask, texCoord).a + glow; }", ["unused", "glow"], ["mask"]);
        var material = new Material(shader);
        material.Set("glow", new Vector4(0, 0.5f, 0, 0));
        material.Set("mask", Texture(2, Color.White, Color.Clear));
        var other = material.Copy();
        other.Set("glow", new Vector4(0, 0, 1, 0));
        Painter.Show(list =>
        {
            list.Quad(Texture(1, Red), new(0, 0, 100, 100), Still, Color.White, material);
            list.Quad(Texture(1, Red), new(100, 0, 100, 100), Still, Color.White, other);
            list.Quad(null, new(200, 0, 100, 100), Still, Green);
        });
        game.Step();
        game.MustBe(10, 50, new(1, 0.5f, 0));
        game.MustBe(90, 50, new(0, 0.5f, 0));
        game.MustBe(110, 50, new(1, 0, 1));
        game.MustBe(250, 50, Green);
    });

    [Fact]
    public void ABallRollsTheWayItMoves() => thread.Run(game =>
    {
        // One unit is a pixel, and the ball lies in the middle of the window: (160, 100).
        new SceneNode("Camera") { new Camera { OrthographicSize = 100 } }.Enter();
        var skin = new SphereSkin(Color.Black) { Disc = new Halves(), DiscRadius = 0.5f };
        var ball = new SceneNode("Ball") { new SphereRenderer { Radius = 80, Skin = skin } }.Enter();
        Assert.Equal("red blue", Seen());

        // Its speed to the right is that of the point which faces the viewer: the disc moves to the right edge.
        ball.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, -MathF.PI / 4);
        Assert.Equal("dark red", Seen());
        ball.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
        Assert.Equal("dark dark", Seen());

        // The disc at the back is no mirror image.
        ball.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        Assert.Equal("red blue", Seen());

        string Seen()
        {
            game.Step();
            using var frame = game.Read();
            return $"{Name(frame.GetPixel(145, 100))} {Name(frame.GetPixel(190, 100))}";
        }

        static string Name(SkiaSharp.SKColor pixel) => pixel.Red > 150 ? "red" : pixel.Blue > 150 ? "blue" : "dark";
    });

    [Fact]
    public void ABrokenShaderIsReportedOnceAndTheRestStillShows() => thread.Run(game =>
    {
        var broken = new Material(new Shader("Broken", "void main() { gl_FragColor = nonsense; }", [], []));
        Painter.Show(list =>
        {
            list.Quad(null, new(0, 0, 100, 100), Still, Red, broken);
            list.Quad(null, new(100, 0, 100, 100), Still, Green);
        });
        game.Step();
        game.Step();
        thread.ExpectError("The shader Broken does not work here");
        game.MustBe(50, 50, Red);
        game.MustBe(150, 50, Green);
    });

    [Fact]
    public void AChangedTextureIsShownAndADestroyedOneFreed() => thread.Run(game =>
    {
        var texture = Texture(1, Red);
        Painter.Show(list => list.Quad(texture, new(0, 0, 320, 200), Still, Color.White));
        game.Step();
        game.MustBe(50, 50, Red);
        texture.SetPixels(Bytes(Green));
        game.Step();
        game.MustBe(50, 50, Green);

        texture.Dispose();
        texture = Texture(1, Blue);
        game.Step();
        game.MustBe(50, 50, Blue);
    });

    [Fact]
    public void SmallTexturesAreDrawnInOneGo() => thread.Run(game =>
    {
        var colours = Enumerable.Range(0, 30).Select(i => new Color(i / 30f, 1, 0)).ToArray();
        var textures = colours.Select(colour => Texture(3, [.. Enumerable.Repeat(colour, 9)])).ToArray();
        Painter.Show(list =>
        {
            list.Quad(null, new(0, 0, 320, 200), Still, Blue);
            for (var i = 0; i < textures.Length; i++)
            {
                list.Quad(textures[i], new(i * 10, 50, 10, 10), Still, Color.White);
            }
        });
        game.Step();
        Assert.Equal(1, game.DrawCount);
        game.MustBe(5, 45, Blue);
        for (var i = 0; i < colours.Length; i++)
        {
            game.MustBe(i * 10, 50, colours[i]);
            game.MustBe(i * 10 + 9, 59, colours[i]);
        }
    });

    /// <summary>Large pictures at rest are drawn in a quicker way, which must not be seen.</summary>
    [Fact]
    public void ALargePictureStillMixesWithWhatLiesBelow() => thread.Run(game =>
    {
        var whole = Texture(1100, [.. Enumerable.Range(0, 1100 * 190).Select(i => i % 1100 < 150 ? Red : Blue)]);
        var holed = Texture(1100, [.. Enumerable.Range(0, 1100 * 190).Select(i => i % 1100 < 20 || i < 1100 * 20 ? Color.Clear : Blue)]);
        var (tint, place) = (Color.White, new Rect(10, 5, 1100, 190));
        Painter.Show(list =>
        {
            list.Quad(null, new(0, 0, 320, 200), Still, Green);
            list.Quad(whole, place, Still, tint);
            list.Quad(holed, place, Matrix4x4.CreateTranslation(50, 0, 0), Color.White);
        });
        game.Step();
        game.MustBe(9, 50, Green);
        game.MustBe(10, 50, Red);
        game.MustBe(79, 50, Red);
        game.MustBe(80, 50, Blue);
        game.MustBe(100, 6, Blue);
        game.MustBe(100, 174, Blue);
        game.MustBe(100, 175, Red);

        tint = Color.White with { A = 0.5f };
        game.Step();
        game.MustBe(10, 50, new(0.5f, 0.5f, 0));
    });

    [Fact]
    public void ARawImageShowsAPartOfItsTexture() => thread.Run(game =>
    {
        var quarters = Texture(64, [.. Enumerable.Range(0, 64 * 64).Select(i => (i % 64 < 32, i < 64 * 32) switch
        {
            (true, true) => Red,
            (false, true) => Green,
            (true, false) => Blue,
            _ => Color.White,
        })]);
        var image = new RawImage { Texture = quarters, Part = new(0, 0.5f, 1, 0.5f) };
        new SceneNode("Canvas", Place.Fill()) { new Canvas(), new SceneNode("Image", Place.Fill()) { image } }.Enter();
        game.Step();
        game.MustBe(10, 150, Blue);
        game.MustBe(10, 10, Blue);
        game.MustBe(310, 150, Color.White);
    });

    [Fact]
    public void AStronglyShrunkTextureShowsItsAverage() => thread.Run(game =>
    {
        var stripes = Texture(256, [.. Enumerable.Range(0, 256 * 256).Select(i => i % 8 == 0 ? Color.White : Color.Black)]);
        Painter.Show(list => list.Quad(stripes, new(0, 0, 16, 16), Still, Color.White));
        game.Step();
        game.MustBe(7, 7, new(0.125f, 0.125f, 0.125f));
        game.MustBe(8, 8, new(0.125f, 0.125f, 0.125f));
    });

    [Fact]
    public void ATextureShowsItselfAlsoInTheFrameInWhichItIsFirstShrunk() => thread.Run(game =>
    {
        var (texture, other) = (Texture(64, [.. Enumerable.Repeat(Red, 64 * 64)]), Texture(64, [.. Enumerable.Repeat(Blue, 64 * 64)]));
        var isLater = false;
        Painter.Show(list =>
        {
            list.Quad(texture, new(0, 0, 64, 64), Still, Color.White);
            if (isLater)
            {
                list.Quad(null, new(300, 0, 9, 9), Still, Green);
                list.Quad(texture, new(100, 0, 8, 8), Still, Color.White);
                list.Quad(other, new(200, 0, 64, 64), Still, Color.White);
            }
        });
        game.Step();

        isLater = true;
        game.Step();
        game.MustBe(30, 30, Red);
        game.MustBe(104, 4, Red);
        game.MustBe(230, 30, Blue);
    });

    [Fact]
    public void TheInterfaceFollowsAResizedWindow() => thread.Run(game =>
    {
        new SceneNode("Canvas", Place.Fill()) { new Canvas(), new SceneNode("Corner", Place.At(1, 1, 10, 10)) { new Image { Picture = new Plain() } } }.Enter();
        game.Step();
        game.MustBe(315, 195, Red);
        game.Resize(500, 400);
        game.Step();
        game.MustBe(495, 395, Red);
        game.MustBe(315, 195, Color.Black);
    });

    /// <summary>Red on the left, blue on the right.</summary>
    private sealed record Halves : Picture
    {
        public override void Paint(SkiaSharp.SKCanvas canvas, Vector2 size)
        {
            canvas.Clear(SkiaSharp.SKColors.Blue);
            canvas.ClipRect(new(0, 0, size.X / 2, size.Y));
            canvas.Clear(SkiaSharp.SKColors.Red);
        }
    }

    private sealed record Plain : Picture
    {
        public override void Paint(SkiaSharp.SKCanvas canvas, Vector2 size) => canvas.Clear(SkiaSharp.SKColors.Red);
    }
}
