/*
 * Asks one question through a dialog with a switch and keeps the answer as 1 or 0 in the
 * preferences. Both ways of asking go through Ask, whose task ends when the dialog is closed. They
 * differ only in what Esc does: it stores a no in the first request, and leaves the old answer
 * alone when the player manages it later.
 */
using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Privacy;

/// <summary>Asks whether another machine may learn how the player plays. No advertisement is chosen to suit anybody, so nobody is asked about that.</summary>
public sealed class ConsentForm : IPemmixSdkFacade
{
    private const string ReportsKey = "ReportsConsent";
    private const float Width = 760;

    /// <summary>
    /// Only a stored 1 allows reports. The three advertisement values keep their default of false.
    /// </summary>
    public ConsentMode GetConsentMode() => new(AnalyticsStorage: Application.Preferences.GetInt(ReportsKey) == 1);

    /// <summary>
    /// The key's presence decides, not its value: a stored 0 is an answer too, and isn't asked
    /// about again.
    /// </summary>
    public Task RequestConsentIfRequired() => Application.Preferences.Has(ReportsKey) ? Task.CompletedTask : Ask(goesBackToNo: true);

    public Task ManageConsent() => Ask(goesBackToNo: false);

    public void Forget() => Application.Preferences.Delete(ReportsKey);

    /// <param name="goesBackToNo">Esc is an answer.</param>
    private Task Ask(bool goesBackToNo)
    {
        var done = new TaskCompletionSource();
        var reports = KVSwitch.Create(GetConsentMode().AnalyticsStorage, place: Place.At(1, 0.5f, 100, 50, -24));
        // The switch is read when the button is clicked, so what counts is its last position.
        OuterDialog.Open("Consent", dialog => Answer(dialog, goesBackToNo ? false : null), dialog => [CreatePanel(reports, () => Answer(dialog, reports.GetComponent<KVSwitch>()!.IsOn))]);
        return done.Task;

        void Answer(OuterDialog dialog, bool? mayReport)
        {
            // Only a close that succeeds goes on, because SetResult throws when it is called a
            // second time.
            if (dialog.Close())
            {
                // Null stores nothing, but the task still has to end, or whoever awaits it would
                // hang.
                if (mayReport is { } answer)
                {
                    Application.Preferences.Set(ReportsKey, answer ? 1 : 0);
                }

                done.SetResult();
            }
        }
    }

    private static SceneNode CreatePanel(SceneNode reports, Action confirm)
    {
        var question = new Label { Text = LocalizationKeys.CONSENT_REPORTS.FormatLocalized(ServerlessGdprManager.OtherMachine ?? "localhost"), Style = TextStyles.Body, Align = TextAlign.Left, Wraps = true, MinSize = 18 };
        var hint = new Label { Text = LocalizationKeys.GDPR_PRIVACY_POPUP_BUTTONS_FOOTER_DESCRIPTION.Localize(), Style = TextStyles.Body with { Size = 22 }, MinSize = 16 };
        return Panel.Create(LocalizationKeys.GDPR_PRIVACY_POPUP_TITLE, null, Place.Centre(Width, 440),
            Card.Create(CardFace.White, Place.At(0.5f, 1, Width - 84, 130, 0, -66), new SceneNode("Question", Place.Fill(26, 10, 146, 10)) { question }, reports),
            new SceneNode("Hint", Place.At(0.5f, 1, Width - 84, 36, 0, -206)) { hint },
            GameButton.Create(LocalizationKeys.PRIVACY_POLICY_ACCEPT_BUTTON, ButtonColor.Green, confirm, Place.At(0.5f, 0, 260, 92, 0, 34)));
    }
}
