using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Asks before a match is given up, and shows what that costs.</summary>
public sealed class LeaveConfirmationPopup : ExtraShotsPopup
{
    public required Label title;

    /// <summary>What more turns cost, when the match can't go on without them.</summary>
    public required SceneNode price;
    public required Label priceLabel;

    /// <summary>Gets what is lost with the match, side by side.</summary>
    public required SceneNode stakes;
    public required SceneNode leaveButton;
    public required SceneNode restartButton;
    public required Command replayCommand;

    /// <summary>Leads to the other levels.</summary>
    public required Command leaveCommand;

    private bool isDecided;

    public void OnKeepPlayingClicked()
    {
        if (IsOutOfTurns)
        {
            Boosters.Instance.extraShots.Execute();
            return;
        }

        // The goal may be met already.
        if (Service.CurrentMatchState == MatchState.Quit)
        {
            Service.SetCurrentMatchState(MatchState.Ongoing);
        }

        ClosePopup();
    }

    public void OnRestartButtonClicked()
    {
        isDecided = true;
        ClosePopup();
        if (LivesService.Instance.CanSpendLife())
        {
            replayCommand.Execute();
        }
    }

    public void LeaveMatch()
    {
        isDecided = true;
        if (!IsOutOfTurns)
        {
            Service.SetCurrentMatchState(MatchState.Quit);
        }

        ClosePopup();
        leaveCommand.Execute();
    }

    protected override void OnShowing()
    {
        var isReplay = LevelVariables.Instance.isReplay.Value && !IsOutOfTurns;
        title.Text = (isReplay ? LocalizationKeys.INGAME_MENU_RESTART : LocalizationKeys.LEAVE_CONFIRMATION_TITLE).Localize();
        MatchStakes.Fill(stakes);
        leaveButton.IsActive = !isReplay;
        restartButton.IsActive = isReplay;
        price.IsActive = IsOutOfTurns && !ExtraShots.IsInStock;
        priceLabel.Text = ExtraShots.PriceText;
        isDecided = false;
        base.OnShowing();
    }

    protected override void OnClosing()
    {
        if (IsOutOfTurns && !isDecided)
        {
            // Esc goes one step back: without turns there is nothing to play on with.
            Service.CurrentMatch?.outOfTurnsPopup?.Open();
        }
    }
}
