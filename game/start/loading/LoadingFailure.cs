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
        question = LoadingQuestion.Compose(LocalizationKeys.DOWNLOAD_FAILED_INFO, "Some files are missing. Please try again.", TryAgain).Enter(Node);
    }

    private void TryAgain()
    {
        question = null;
        Application.Content.LookAgain();
        transition.TryAgain();
    }
}
