using Korvelin.Privacy;

namespace Rackmoor;

/// <summary>The page for what players are asked about their data, which depends on where they are.</summary>
internal static class PrivacyPage
{
    public static CommandNode Create() => new()
    {
        description = "Privacy",
        commands =
        [
            new AskAnewCommand { name = "Ask as in Germany: the form", country = "DE" },
            new AskAnewCommand { name = "Ask as in Brazil: for a yes", country = "BR" },
            new AskAnewCommand { name = "Ask as in California: he can say no", country = "US-CA" },
            new AskAnewCommand { name = "Ask as in Japan: nothing", country = "JP" },
        ],
    };
}

/// <summary>Forgets all answers and starts the game afresh.</summary>
public sealed class AskAnewCommand : Command
{
    public required string country;

    public override void Execute()
    {
        PrivacyManager.Instance.ForgetAnswers();
        Application.Preferences.Set(ServerlessGdprManager.CountryKey, country);
        Application.Restart();
    }
}
