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
    public required SceneNode panel;
    public required SceneNode leaveButton;
    public required SceneNode restartButton;
    public required SceneNode keepPlayingButton;

    private const float TwoButtons = 700;

    /// <summary>Without turns the next try is one of three ways on.</summary>
    private const float ThreeButtons = 1010;
    private const float BetweenButtons = 312;

    private bool isDecided;

    public static SceneNode Compose()
    {
        var (price, animator) = (new Label { Style = TextStyles.Amount }, new ItemsMoveWithEmphasisAnimation());
        var priceTag = new SceneNode("Price", Place.Centre(150, 44, 0, -188)) { new Image { Picture = new CounterPill() }, new SceneNode("Text", Place.Fill(8, 0, 8)) { price } };
        var stakes = new SceneNode("Stakes", Place.Fill()) { new HorizontalLayout { Alignment = new(0.5f, 0.5f) } };
        LeaveConfirmationPopup popup = null!;
        var leaveButton = CreateButton(LocalizationKeys.LEAVE_CONFIRMATION_LEAVE, ButtonColor.Red, () => popup.LeaveMatch());
        var restartButton = CreateButton(LocalizationKeys.INGAME_MENU_RESTART, ButtonColor.Blue, () => popup.OnRestartButtonClicked());
        var keepPlayingButton = CreateButton(LocalizationKeys.LEAVE_CONFIRMATION_KEEP, ButtonColor.Green, () => popup.OnKeepPlayingClicked());
        keepPlayingButton.Add(new LockWhileBuying());
        var panel = Panel.Create("", null, Place.Centre(TwoButtons, 500, 0, -20),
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
            panel = panel,
            leaveButton = leaveButton,
            restartButton = restartButton,
            keepPlayingButton = keepPlayingButton,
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
        if (IsOutOfTurns && !LivesService.Instance.CanSpendLife())
        {
            // The card that offers one lies over the question, and leads back to it.
            LevelCommands.Instance.again.Execute();
            return;
        }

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
        restartButton.IsActive = isReplay || IsOutOfTurns;
        LayOutButtons();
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

    private static SceneNode CreateButton(LocalizedKey text, Color color, Action clicked) =>
        GameButton.Create(text, color, clicked, Place.Centre(292, 92, 0, -134));

    private void LayOutButtons()
    {
        SceneNode[] shown = [.. new[] { leaveButton, restartButton, keepPlayingButton }.Where(button => button.IsActive)];
        for (var i = 0; i < shown.Length; i++)
        {
            shown[i].Rect.AnchoredPosition = shown[i].Rect.AnchoredPosition with { X = (i - (shown.Length - 1) / 2f) * BetweenButtons };
        }

        price.Rect.AnchoredPosition = price.Rect.AnchoredPosition with { X = keepPlayingButton.Rect.AnchoredPosition.X };
        panel.Rect.SizeDelta = panel.Rect.SizeDelta with { X = shown.Length > 2 ? ThreeButtons : TwoButtons };
    }
}
