/*
 * Checks which font file FontFallbackBootstrap picks when a text needs one from the system, and
 * that it remembers the choice. AddFonts fills a folder below the game's own, and Write opens the
 * game and measures a label so that its text is really laid out. The choice is read from the
 * preferences or from TryGetTargetDeviceFont, while warnings collects what is logged on the way.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class FontFallbackTests : IDisposable
{
    /// <summary>
    /// Preference key that holds the full path of the chosen font. It is missing as long as no
    /// search has succeeded.
    /// </summary>
    private const string Chosen = "CACHED_FONT";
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

    private string Folder => Path.Combine(game.Folder, "fonts");

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheSystemsFontsAreSearchedOnlyForATextThatNeedsThem()
    {
        AddFonts("a/Nice.ttf", "b/NotoSans-Regular.ttf", "c/Another.ttf", "d/dejavusans.TTF", "e/DejaVuSans.ttf");

        Write("Pool, Бильярд, ビリヤード, 당구, 黃喆的台球 <sprite name=\"coin\">");
        Assert.False(Application.Preferences.Has(Chosen));

        Write(Tamil);
        // The match ignores case, since "dejavusans.TTF" wins over the earlier Nice and
        // NotoSans-Regular and over the same name in folder e.
        Assert.Equal(Path.Combine(Folder, "d/dejavusans.TTF"), Application.Preferences.GetText(Chosen));
        Assert.Empty(warnings);
    }

    [Theory]
    [InlineData("b/seguisym.ttf", "b/seguisym.ttf")]
    [InlineData("c/DejaVuSans.ttf", "a/DejaVuSans.ttf")]
    public void ARememberedFontIsTakenAgainIfItIsStillThere(string remembered, string taken)
    {
        AddFonts(remembered);
        Assert.True(new FontFallbackBootstrap().TryGetTargetDeviceFont(out _));
        if (remembered != taken)
        {
            File.Delete(Path.Combine(Folder, remembered));
        }

        // The player has installed others meanwhile.
        AddFonts("a/DejaVuSans.ttf", "a/Nice.ttf");
        // A new bootstrap is asked each time, so the choice has to outlive the object. A
        // remembered file that still exists beats the new DejaVuSans; a deleted one gives way to
        // it.
        Assert.True(new FontFallbackBootstrap().TryGetTargetDeviceFont(out var font));
        Assert.Equal(Path.Combine(Folder, taken), font);
    }

    [Fact]
    public void ASystemWithoutFontsIsNoError()
    {
        Write(Tamil);
        Write(Tamil + "!");
        // Two different texts need a font, yet only one warning may be written.
        Assert.StartsWith("Failed to find alternative font", Assert.Single(warnings).Text, StringComparison.Ordinal);
    }

    private void AddFonts(params string[] names)
    {
        foreach (var name in names)
        {
            var path = Path.Combine(Folder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            // The files are copies of one font, so only their names and folders can decide the
            // choice. File.Copy throws if the target exists, so a name may be added only once per
            // test.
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
