using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Asks whether advertisements may suit the player.</summary>
public abstract class TargetedAdsPopup : Popup
{
    private TaskCompletionSource<bool?>? answered;
    private bool closingMeansNo;

    /// <param name="state">The popup's own.</param>
    /// <param name="closingMeansNo">He has to answer. Else his old answer stays.</param>
    /// <returns>Null when he has closed it without an answer.</returns>
    public static Task<bool?> Ask<T>(StateIdentifier state, bool closingMeansNo) where T : TargetedAdsPopup
    {
        var answer = new TaskCompletionSource<bool?>();
        Open<T>(state, popup =>
        {
            (popup.answered, popup.closingMeansNo) = (answer, closingMeansNo);
            popup.OnPopupClosedEvent += _ => answer.TrySetResult(null);
        });
        return answer.Task;
    }

    protected override void OnStart() => PrivacyReport.Show();

    /// <param name="state">The popup's own.</param>
    /// <param name="title">On its ribbon.</param>
    /// <param name="question">What it asks.</param>
    /// <param name="no">Forbids it.</param>
    /// <param name="yes">Allows it.</param>
    /// <param name="links">What he may read first.</param>
    protected SceneNode Compose(StateIdentifier state, LocalizedKey title, LocalizedKey question, LocalizedKey no, LocalizedKey yes, params SceneNode[] links)
    {
        var refuse = GameButton.Create(no, ButtonColor.Blue, () => Answer(false), Place.At(0.5f, 0, 280, 92, -152, 86));
        var allow = GameButton.Create(yes, ButtonColor.Green, () => Answer(true), Place.At(0.5f, 0, 280, 92, 152, 86));
        var panel = Panel.Create(title, null, Place.Centre(760, 450),
        [
            new("Question", Place.At(0.5f, 1, 640, 130, 0, -58)) { new Label { Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 20 }, new GTX_LocalizedKey(question) },
            refuse,
            allow,
            .. links,
        ]);
        panel.Add(GameButton.EqualizeWords(refuse, allow));
        panel.Add(new EscapeAction(state, GoBack));
        return PopupScreen.Create(this, panel);
    }

    protected static SceneNode CreateHint() => new("Hint", Place.At(0.5f, 0, 640, 44, 0, 24))
    {
        new Label { Style = TextStyles.Body with { Size = 22 }, MinSize = 16 },
        new GTX_LocalizedKey(GDPR_PRIVACY_POPUP_BUTTONS_FOOTER_DESCRIPTION),
    };

    private void Answer(bool isAllowed)
    {
        PrivacyReport.Click(isAllowed ? PrivacyReport.Allowed : PrivacyReport.Denied);
        answered?.TrySetResult(isAllowed);
        ClosePopup();
    }

    private void GoBack()
    {
        if (closingMeansNo)
        {
            Answer(false);
        }
        else
        {
            ClosePopup();
        }
    }
}
