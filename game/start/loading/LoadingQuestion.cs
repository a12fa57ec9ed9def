using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Asks the player what to do when the loading can't go on.</summary>
internal static class LoadingQuestion
{
    /// <param name="reason">What is wrong.</param>
    /// <param name="plainly">The same in English: the texts themselves may be what is missing.</param>
    /// <param name="tryAgain">The player wants to try again. The question is closed by then.</param>
    public static SceneNode Compose(LocalizedKey reason, string plainly, Action tryAgain)
    {
        var question = new SceneNode("Loading failed", Place.Fill()) { Dimmer.Create() };
        var text = new Label { Text = Say(reason, plainly), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        var leave = GameButton.Create(Say(LocalizationKeys.EXIT_CONFIRMATION_LEAVE, "Leave"), ButtonColor.Red, Application.Quit, Place.Centre(270, 92, -145, -78));
        var again = GameButton.Create(Say(LocalizationKeys.DOWNLOAD_POPUP_OK, "Try again"), ButtonColor.Green, TryAgain, Place.Centre(270, 92, 145, -78));
        var panel = Panel.Create(Say(LocalizationKeys.DOWNLOAD_FAILED_TITLE, "Loading failed"), null, Place.Centre(660, 350), new SceneNode("Text", Place.Centre(540, 100, 0, 48)) { text }, leave, again);
        panel.Add(GameButton.EqualizeWords(leave, again));
        question.Add(panel);
        return question;

        void TryAgain()
        {
            question.Destroy();
            tryAgain();
        }
    }

    private static string Say(LocalizedKey key, string plainly) => key.Localize() is var text && text != key.Key ? text : plainly;
}
