using Rackmoor;

namespace Tests.Common.Shell;

public sealed class FontFallbackTests : IDisposable
{
    private const string Chosen = "CACHED_FONT_INDEX";
    private const string Tamil = "\u0BA4\u0BAE\u0BBF\u0BB4\u0BCD";

    private readonly HeadlessGame game = new();
    private readonly List<LogEntry> warnings = [];

    public FontFallbackTests() => Application.Log.Written += entry =>
    {
        if (entry.Level == LogLevel.Warning)
        {
            warnings.Add(entry);
        }
    };

    private static int Index => Application.Preferences.GetInt(Chosen, -1);

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheSystemsFontsAreSearchedOnlyForATextThatNeedsThem()
    {
        AddFonts("a/Nice.ttf", "b/NotoSans-Regular.ttf", "c/Another.ttf", "d/dejavusans.TTF", "e/DejaVuSans.ttf");

        Write("Pool, Бильярд, ビリヤード, 당구, 黃喆的台球 <sprite name=\"coin\">");
        Assert.False(Application.Preferences.Has(Chosen));

        Write(Tamil);
        Assert.Equal(3, Index);
        Assert.Empty(warnings);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(7, 1)]
    [InlineData(-3, 1)]
    public void ARememberedFontIsTakenAgainIfItIsStillThere(int remembered, int taken)
    {
        AddFonts("a/Nice.ttf", "b/seguisym.ttf");
        Application.Preferences.Set(Chosen, remembered);
        Write(Tamil);
        Assert.Equal(taken, Index);
    }

    [Fact]
    public void ASystemWithoutFontsIsNoError()
    {
        Write(Tamil);
        Write(Tamil + "!");
        Assert.StartsWith("Failed to find alternative font", Assert.Single(warnings).Text, StringComparison.Ordinal);
    }

    private void AddFonts(params string[] names)
    {
        foreach (var name in names)
        {
            var path = Path.Combine(game.Folder, "fonts", name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.Copy(Path.Combine(Application.Host.ContentFolder, "fonts", "Jua_400Regular.ttf"), path);
        }
    }

    private void Write(string text)
    {
        game.Open(new FontFallbackBootstrap());
        var label = new Label { Text = text };
        new SceneNode("Text", Place.Centre(900, 90)) { label }.Enter();
        Assert.True(label.PreferredWidth > 0);
    }
}
