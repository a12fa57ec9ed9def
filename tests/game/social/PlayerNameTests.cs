/*
 * Checks the name a player is shown by when his profile holds nothing, an old default word, or a
 * name of his own. One test reads it in English, changes to German and reads it again, then opens
 * the name popup. Throughout, the stored profile must stay as it was.
 */
using Korvelin.Localization;
using Rackmoor;

namespace Tests.Game.Social;

public sealed class PlayerNameTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public void Dispose() => game.Dispose();

    /// <summary>Earlier builds stored the word of the language in which he was first shown.</summary>
    [Theory]
    [InlineData(null, "Player", "Spieler", "")]
    [InlineData("Player", "Player", "Spieler", "")]
    [InlineData("玩家", "Player", "Spieler", "")]
    [InlineData("Ann", "Ann", "Ann", "Ann")]
    public void WithoutANameOfHisOwnHeIsCalledByTheWordOfThePresentLanguage(string? stored, string english, string german, string offered)
    {
        game.OpenWhole();
        var loading = game.Call(() => InitializeLocalizationOperation.LoadLanguageAsync());
        game.StepUntil(() => loading.IsCompleted);
        // For null the profile is left as the new game made it.
        if (stored is not null)
        {
            Profile.SetProfileName(stored);
        }

        // Taken before the name is first shown and compared again at the end: neither showing a
        // default word, changing the language nor opening the popup may write into the profile.
        var saved = RecordText.Write(Profile);
        Assert.Equal(english, Profile.DisplayName);
        var change = game.Call(() => LocalizationService.ChangeLanguageAsync("de"));
        game.StepUntil(() => change.IsCompleted);
        Assert.Equal(german, Profile.DisplayName);

        StateIdentifier.PickNameInputPopupState.Enter();
        game.Step();
        Assert.Equal(offered, Popup.GetInstance<PickNameInputPopup>(StateIdentifier.PickNameInputPopupState)!.inputText.Text);
        Assert.Equal(saved, RecordText.Write(Profile));
    }
}
