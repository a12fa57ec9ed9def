using System.Text.RegularExpressions;
using Korvelin.Configuration;
using Korvelin.Core;
using Korvelin.Localization;
using Rackmoor;
using SkiaSharp;

namespace Tests.Common.Config;

public sealed class LanguageTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public LanguageTests()
    {
        game.Open(new PlayerDataService());
        Wait(InitializeLocalizationOperation.LoadLanguageAsync());
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void TextsFollowTheLanguage()
    {
        var label = new Label();
        var score = new Label();
        var written = new Label();
        new SceneNode("Texts")
        {
            new SceneNode("Label") { label, new GTX_LocalizedKey(LocalizationKeys.WIN_POPUP_NEXT) },
            new SceneNode("Score") { score, new LocalizedText { LocalizationKey = "settings_music" } },
            new SceneNode("Written") { written, new LocalizedText { LocalizationKey = "settings_music" } },
        }.Enter();
        game.Step();
        written.GetComponent<LocalizedText>()!.Text = "Lounge";
        var turns = new Label();
        var key = LocalizationKeys.RULES_SHOTS_LEFT;
        key.Setup(turns, () => 3);
        Assert.Equal(("Next", "Music", "3 shots left"), (label.Text, score.Text, turns.Text));

        Wait(LocalizationService.ChangeLanguageAsync("de"));
        Assert.Equal("de", LocalizationService.CurrentLanguage);
        Assert.Equal(("Weiter", "Musik", "Noch 3 Stöße", "Lounge"), (label.Text, score.Text, turns.Text, written.Text));
        Assert.Equal("no_such_key", LocalizationService.GetLocalizedText("no_such_key"));

        key.SetTextComponent(null);
        Wait(LocalizationService.ChangeLanguageAsync("xx"));
        Assert.Equal("en", LocalizationService.CurrentLanguage);
        Assert.Equal(("Next", "Noch 3 Stöße"), (label.Text, turns.Text));
    }

    /// <summary>What is no language any more gives way; who follows the system goes on to.</summary>
    [Theory]
    [InlineData(null, "en")]
    [InlineData("xx", "en")]
    [InlineData("de", "de")]
    [InlineData("", "")]
    public void AStartKeepsThePlayersChoice(string? chosen, string kept)
    {
        PlayerDataService.Instance.PlayerData.Options.SetLanguage(chosen);
        Wait(InitializeLocalizationOperation.LoadLanguageAsync());
        Assert.Equal(kept, PlayerDataService.Instance.PlayerData.Options.Language);
        Assert.Equal(kept == "de" ? "de" : "en", LocalizationService.CurrentLanguage);
    }

    [Theory]
    [InlineData("1.00:05:00", "24h5m")]
    [InlineData("00:59:59", "59m59s")]
    [InlineData("00:00:45", "45s")]
    public void DurationsAreShownInTheirTwoLargestUnits(string duration, string text) =>
        Assert.Equal(text, TimeSpan.Parse(duration).ToLocalizedText());

    [Fact]
    public void UnitsThatAreWordsStandApart()
    {
        Wait(LocalizationService.ChangeLanguageAsync("ko"));
        Assert.Equal("5분\u00A012초", new TimeSpan(0, 5, 12).ToLocalizedText());
    }

    /// <summary>One is missing, the other is a list where texts should be.</summary>
    [Theory]
    [InlineData("nowhere")]
    [InlineData("table_classicTablesABTest")]
    public void ALanguageThatCannotBeReadChangesNothing(string file)
    {
        var builder = new LanguageBuilderFromFetchable { LocalizedLanguages = ["en", "xx"] };
        Wait(DefaultLocalizationService.BuildAndSetAsImplementationAsync(builder, "en", "en"));
        builder.FetchableFormatString = file;
        LocalizationService.LanguageUpdated += _ => Assert.Fail("Nothing has changed.");
        Wait(LocalizationService.ChangeLanguageAsync("xx"));

        Assert.Equal("en", LocalizationService.CurrentLanguage);
    }

    /// <summary>A text that asks for other values than the English one breaks the screen that shows it.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryLanguageHasTheSameKeysAndValues()
    {
        var english = Read("texts/en_text.json");
        var constants = typeof(LocalizationKeys).GetFields().Select(field => ((LocalizedKey)field.GetValue(null)!).Key).ToArray();
        var (files, languages) = (Application.Content.List("texts"), ConfigurationService.Get<Languages>().Keys.Select(code => $"texts/{code}_text.json").ToArray());
        Faults.ExpectNone(
        [
            .. constants.Except(english.Keys).Select(key => $"texts/en_text.json lacks {key}."),
            .. english.Keys.Except(constants).Select(key => $"texts/en_text.json: nobody shows {key}."),
            .. languages.Except(files).Select(file => $"{file} is missing, and table_languages.json names its language."),
            .. files.Except(languages).Select(file => $"{file} belongs to no language of table_languages.json."),
        ]);
        foreach (var address in Application.Content.List("texts"))
        {
            var texts = Read(address);
            Faults.ExpectNone(english.Keys.Except(texts.Keys).Select(key => $"{address} lacks {key}."));
            Faults.ExpectNone(texts.Where(text => !english.TryGetValue(text.Key, out var meant) || Values(meant) != Values(text.Value)).Select(text => $"{address}: {text.Key} is no English text, or has other values."));
            Faults.ExpectNone(Read(address).Where(text => !CanBeFormatted(text.Value)).Select(text => $"{address}: {text.Key} has no right place for its values."));
        }
    }

    /// <summary>A letter that no font has is an empty box. A sign that stands alone at the beginning of a line looks lost.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryLetterCanBeShown()
    {
        var letters = Application.Content.List("texts").SelectMany(address => Read(address).Values).SelectMany(text => text.EnumerateRunes()).Where(letter => letter.Value != '\n').ToHashSet();
        foreach (var family in Application.Fonts.Families)
        {
            SKFont[] fonts = [.. family.Faces.Select(face => new SKFont(face.Typeface))];
            Faults.ExpectNone(letters.Where(letter => !fonts.Any(font => font.ContainsGlyph(letter.Value))).Select(letter => $"No font of {family.Name} has {letter} (U+{letter.Value:X4})."));
        }

        Faults.ExpectNone(Read("texts/fr_text.json").Where(text => Regex.IsMatch(text.Value, " [!?:;»]")).Select(text => $"In French, {text.Key} needs a U+00A0 before its sign."));
    }

    [Theory]
    [InlineData("{0 shots left", false)]
    [InlineData("{1} shots left", false)]
    [InlineData("3 shots left", true)]
    public void ATextThatHasNoPlaceForItsValueIsShownAsItIsWritten(string text, bool isSound)
    {
        var complaints = 0;
        Application.Log.Written += entry => complaints += entry.ToString().Contains("rules_shots_left") ? 1 : 0;
        LocalizationService.Implementation = new OneText(text);
        Assert.Equal((text, isSound ? 0 : 1), (LocalizationKeys.RULES_SHOTS_LEFT.FormatLocalized(3), complaints));
    }

    private static Dictionary<string, string> Read(string address) =>
        ((Dictionary<string, object?>)Json.Deserialize(Application.Content.ReadText(address))!).ToDictionary(text => text.Key, text => (string)text.Value!);

    /// <summary>The numbers of the values are those of the English text.</summary>
    private static bool CanBeFormatted(string text)
    {
        try
        {
            _ = string.Format(NumberFormats.Spaced, text, [.. Enumerable.Range(0, Regex.Matches(text, @"\{\d").DistinctBy(value => value.Value).Count()).Cast<object>()]);
            return true;
        }
        catch (FormatException)
        {
            return false;
        }
    }

    private static string Values(string text) => string.Join(" ", Regex.Matches(text, @"\{\d").Select(value => value.Value).Order());

    private sealed class OneText(string text) : ILocalizationService
    {
        public string CurrentLanguage => "en";

        public bool IsLanguageLocalized(string code) => true;

        public string GetLocalizedText(string key) => text;

        public Task<LanguageChangeResult> ChangeLanguageAsync(string? code) => throw new NotSupportedException();
    }

    private void Wait(Task task) => game.StepUntil(() => task.IsCompleted);
}
