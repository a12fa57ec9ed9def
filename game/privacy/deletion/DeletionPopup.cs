using Korvelin.Localization;
using Korvelin.Rackmoor.Connectivity;

namespace Rackmoor;

/// <summary>A step on the way to a deleted account, or back. It says what is the matter, and what the player can do.</summary>
public abstract class DeletionPopup : Popup
{
    protected Label Text { get; } = new() { Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 20 };

    /// <param name="title">On its ribbon.</param>
    /// <param name="buttons">One or two.</param>
    protected SceneNode Compose(LocalizedKey title, params (LocalizedKey Text, Color Color, Action Clicked)[] buttons)
    {
        SceneNode[] row = [.. buttons.Select((button, i) => GameButton.Create(button.Text, button.Color, button.Clicked, Place.At(0.5f, 0, 380, 92, 198 * ((2 * i) - buttons.Length + 1), 32)))];
        var panel = Panel.Create(title, ClosePopup, Place.Centre(900, 400), [new("Text", Place.At(0.5f, 1, 780, 150, 0, -60)) { Text }, .. row]);
        panel.Add(GameButton.EqualizeWords(row));
        return PopupScreen.Create(this, panel);
    }

    /// <summary>Asks the server for something. Only when that is done, the player reads so.</summary>
    /// <param name="request">Tells whether it was done.</param>
    /// <param name="next">What follows then.</param>
    protected void Request(Func<Task<bool>> request, StateIdentifier next)
    {
        SetInteractive(false);
        ConnectivityService.Instance.CheckIfConnected(isOnline => Finish(isOnline).ReportErrors(this), forceCheck: true);

        async Task Finish(bool isOnline)
        {
            if (isOnline && await request())
            {
                next.Enter();
                ClosePopup();
                return;
            }

            if (isOnline)
            {
                ShortNote.Show(LocalizationKeys.DELETE_ACCOUNT_FAILED.Localize());
            }

            if (IsShown)
            {
                SetInteractive(true);
            }
        }
    }
}
