using System.Text.RegularExpressions;
using Korvelin.Core;
using Korvelin.DebugTools;
using Korvelin.Localization;
using Korvelin.Rackmoor.Shop;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests;

/// <summary>Changes the language wherever a player can, in every test scene: nothing that he sees may keep the old one.</summary>
public sealed class LanguageChangeTests
{
    private readonly Dictionary<string, bool> isEnglish = [];
    private readonly Regex[] sentences;

    /// <summary>Russian has its own letters: what is still English is seen at once.</summary>
    public LanguageChangeTests()
    {
        var (english, russian) = (Read("en"), Read("ru"));
        sentences = [.. english.Where(text => Regex.IsMatch(text.Value, @"\p{L}{2}") && russian.TryGetValue(text.Key, out var other) && other != text.Value)
            .Select(text => new Regex($"^{Regex.Replace(Regex.Escape(text.Value), @"\\\{\d[^}]*}", ".*")}$", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant))];
    }

    [Fact]
    public void EverythingFollowsTheLanguage()
    {
        var found = new SortedSet<string>();
        // It ends while the shop still fades.
        foreach (var type in AllScenes.Types.Where(type => type != typeof(HelpInMatchScene)))
        {
            using var game = new HeadlessGame();
            game.OpenWhole();
            var scene = AllScenes.Create(type.Name);
            scene.Open();
            game.Step();
            foreach (var step in scene.Steps)
            {
                if (Record.Exception(() => game.Take(step)) is not null)
                {
                    // It waits for a word, or for a moment that has passed meanwhile.
                    break;
                }

                if (LocalizationService.CurrentLanguage == "en" && HasSettings)
                {
                    Speak(game, "ru");
                    found.UnionWith(FindEnglish().Select(text => $"{type.Name}: {text}"));
                    Speak(game, "en");
                }
            }
        }

        Faults.ExpectNone(found);
    }

    private static void Speak(HeadlessGame game, string language)
    {
        var change = game.Call(() => LocalizationService.ChangeLanguageAsync(language));
        game.StepUntil(() => change.IsCompleted);
        PlayerDataService.Instance.PlayerData.Options.SetLanguage(language);
        game.Pass(0.3);
    }

    /// <summary>They open over the map and over a match.</summary>
    private static bool HasSettings => (StateIdentifier.SagaMapState.IsOpen() || StateIdentifier.GameplayState.IsOpen())
        && !Application.Scenes.FindAll<RKMShopManager>().Any()
        && Application.Scenes.FindAll<Popup>().All(popup => popup is SettingsPopup or InGameMenuPopup);

    private IEnumerable<string> FindEnglish() => Application.Scenes.FindAll<Label>()
        .Where(label => label.Node.GetComponentInParent<DebugMenu>() is null && IsEnglish(label.Text))
        .Select(label => $"{string.Join('/', label.Node.Path.Split('/').TakeLast(3))}: {label.Text.ReplaceLineEndings(" ")}");

    private bool IsEnglish(string text)
    {
        if (!isEnglish.TryGetValue(text, out var found))
        {
            found = isEnglish[text] = sentences.Any(sentence => sentence.IsMatch(text));
        }

        return found;
    }

    private static Dictionary<string, string> Read(string language) =>
        ((Dictionary<string, object?>)Json.Deserialize(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "content", "texts", $"{language}_text.json")))!).ToDictionary(text => text.Key, text => (string)text.Value!);
}
