using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// When something is missing without which the game can't go on, older content may still have it. If not, the player is asked what
/// to do.
/// </summary>
public sealed class LoadingFailure : SceneComponent
{
    private readonly SceneLoaderTransition transition = StartUp.Instance.transition;
    private SceneNode? question;
    private bool isGoingBack;

    protected override void OnEnable() => transition.OnOperationFailed += OnFailed;

    protected override void OnDisable() => transition.OnOperationFailed -= OnFailed;

    private void OnFailed(LoadOperation failed)
    {
        // Several steps may need what is missing.
        if (!isGoingBack && question is null)
        {
            GoBackOrAsk().ReportErrors(this);
        }
    }

    private async Task GoBackOrAsk()
    {
        isGoingBack = true;
        try
        {
            if (await StartUp.Instance.content.GoBack())
            {
                transition.BeginAgain();
                return;
            }
        }
        finally
        {
            isGoingBack = false;
        }

        // The game may have begun anew behind a black screen.
        BlackOverlayService.Instance.FadeOut();
        question = Compose().Enter(Node);
    }

    private void TryAgain()
    {
        question!.Destroy();
        question = null;
        Application.Content.LookAgain();
        transition.TryAgain();
    }

    private SceneNode Compose()
    {
        var text = new Label { Text = Say(LocalizationKeys.DOWNLOAD_FAILED_INFO, "Some files are missing. Please try again."), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        var leave = GameButton.Create(Say(LocalizationKeys.EXIT_CONFIRMATION_LEAVE, "Leave"), ButtonColor.Red, Application.Quit, Place.Centre(270, 92, -145, -78));
        var again = GameButton.Create(Say(LocalizationKeys.DOWNLOAD_POPUP_OK, "Try again"), ButtonColor.Green, TryAgain, Place.Centre(270, 92, 145, -78));
        var panel = Panel.Create(Say(LocalizationKeys.DOWNLOAD_FAILED_TITLE, "Loading failed"), null, Place.Centre(660, 350), new SceneNode("Text", Place.Centre(540, 100, 0, 48)) { text }, leave, again);
        panel.Add(GameButton.EqualizeWords(leave, again));
        return new("Loading failed", Place.Fill()) { Dimmer.Create(), panel };
    }

    /// <summary>The texts themselves may be what is missing.</summary>
    private static string Say(LocalizedKey key, string plainly) => key.Localize() is var text && text != key.Key ? text : plainly;
}
