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

    private bool isDecided;

    public static SceneNode Compose()
    {
        var (price, animator) = (new Label { Style = TextStyles.Amount }, new ItemsMoveWithEmphasisAnimation());
        var priceTag = new SceneNode("Price", Place.Centre(150, 44, 156, -188)) { new Image { Picture = new CounterPill() }, new SceneNode("Text", Place.Fill(8, 0, 8)) { price } };
        var stakes = new SceneNode("Stakes", Place.Fill()) { new HorizontalLayout { Alignment = new(0.5f, 0.5f) } };
        LeaveConfirmationPopup popup = null!;
        var leaveButton = CreateButton(LocalizationKeys.LEAVE_CONFIRMATION_LEAVE, ButtonColor.Red, -156, () => popup.LeaveMatch());
        var restartButton = CreateButton(LocalizationKeys.INGAME_MENU_RESTART, ButtonColor.Blue, -156, () => popup.OnRestartButtonClicked());
        var keepPlayingButton = CreateButton(LocalizationKeys.LEAVE_CONFIRMATION_KEEP, ButtonColor.Green, 156, () => popup.OnKeepPlayingClicked());
        keepPlayingButton.Add(new LockWhileBuying());
        var panel = Panel.Create("", null, Place.Centre(700, 500, 0, -20),
            new SceneNode("Text", Place.Centre(520, 60, 0, 136)) { new Label { Text = LocalizationKeys.LEAVE_CONFIRMATION_SUBTITLE.Localize(), Style = TextStyles.Body with { Size = 32 }, MinSize = 20 } },
            Card.Create(Place.Centre(604, 150, 0, 18), stakes),
            leaveButton,
            restartButton,
            keepPlayingButton,
            priceTag);
        popup = new()
        {
            itemsAnimator = animator,
            title = Panel.GetTitle(panel),
            price = priceTag,
            priceLabel = price,
            stakes = stakes,
            leaveButton = leaveButton,
            restartButton = restartButton,
        };
        panel.Add(GameButton.EqualizeWords(leaveButton, restartButton, keepPlayingButton));
        var screen = PopupScreen.Create(popup, panel);
        screen.Add(CreateFlight(animator, keepPlayingButton.Rect));
        return screen;
    }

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
        if (!Service.IsGoingToWin)
        {
            LevelCommands.Instance.again.Execute();
        }
    }

    public void LeaveMatch()
    {
        isDecided = true;
        if (Service.IsGoingToWin)
        {
            // The goal was met while the player was asked: he gets his win.
            ClosePopup();
            return;
        }

        if (!IsOutOfTurns)
        {
            Service.SetCurrentMatchState(MatchState.Quit);
        }

        ClosePopup();
        LevelCommands.Instance.leave.Execute();
    }

    protected override void OnShowing()
    {
        var isReplay = MatchVariables.Instance.isReplay.Value && !IsOutOfTurns;
        title.Text = (isReplay ? LocalizationKeys.INGAME_MENU_RESTART : LocalizationKeys.LEAVE_CONFIRMATION_TITLE).Localize();
        MatchStakes.Fill(stakes);
        leaveButton.IsActive = !isReplay;
        restartButton.IsActive = isReplay;
        isDecided = false;
        base.OnShowing();
    }

    /// <summary>The player may have bought some in the meantime.</summary>
    protected override void OnUncovered()
    {
        base.OnUncovered();
        price.IsActive = IsOutOfTurns && !ExtraShots.IsInStock;
        priceLabel.Text = ExtraShots.PriceText;
    }

    protected override void OnClosing()
    {
        if (IsOutOfTurns && !isDecided)
        {
            // Esc goes one step back: without turns there is nothing to play on with.
            Service.CurrentMatch?.outOfTurnsPopup?.Enter();
        }
    }

    private static SceneNode CreateButton(LocalizedKey text, Color color, float x, Action clicked) =>
        GameButton.Create(text, color, clicked, Place.Centre(292, 92, x, -134));
}
