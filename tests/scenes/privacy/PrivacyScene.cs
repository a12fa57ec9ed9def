/*
 * Leads through the privacy notice, the question about reports, two questions about advertisements
 * and four company pages, and closes each with Esc. What has a state of its own goes through Show,
 * which opens it, waits for a usable button, and waits again until it is closed. The form about
 * reports is found by its component instead, and so has its steps written out.
 */
using Korvelin.Privacy;
using Korvelin.Services;

namespace Rackmoor.Scenes;

/// <summary>All that the player is told and asked about his data, one after the other.</summary>
public sealed class PrivacyScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Show("say where his game lies", StateIdentifier.PrivacyPolicyUpdate, StateIdentifier.PrivacyPolicyUpdate.Enter);
        // The request isn't awaited here: the steps below watch for the form while it goes on.
        Do("ask about reports", () => new ConsentForm().RequestConsentIfRequired().ReportErrors());
        // Being in the scene isn't enough: Esc waits until the form is fully opaque.
        Until("the form is there", () => Form is { Node: var form } && form.GetComponent<CanvasGroup>()!.Alpha == 1);
        Do("press Esc, which means no", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => Form is null);
        Show("ask about advertisements", StateIdentifier.PrivacyPolicyTargetedAdsState, () => TargetedAdsPopup.Ask<PrivacyPolicyTargetedAdsPopup>(StateIdentifier.PrivacyPolicyTargetedAdsState, closingMeansNo: true).ReportErrors());
        // Here closing isn't taken for a no, unlike in the question before, but Esc must still
        // close the popup.
        Show("ask him to keep them", StateIdentifier.RevokeTargetedAdsState, () => TargetedAdsPopup.Ask<RevokeTargetedAdsPopup>(StateIdentifier.RevokeTargetedAdsState, closingMeansNo: false).ReportErrors());
        // These four pages share one state. Each must be closed before the next opens, or the wait
        // for a button could be met by the page before.
        Show("give help", StateIdentifier.CompanyPageState, CompanyInfoManager.DisplayCustomerSupportPage);
        Show("tell the terms", StateIdentifier.CompanyPageState, CompanyInfoManager.DisplayTervantTermsAndConditions);
        Show("tell of deletion", StateIdentifier.CompanyPageState, CompanyInfoManager.DisplayAccountDeletionInfo);
        Show("tell of privacy", StateIdentifier.CompanyPageState, CompanyInfoManager.DisplayTervantPrivacyPolicy);
    }

    /// <summary>
    /// Searched for anew at each use, so it becomes null as soon as the dialog has left.
    /// </summary>
    private static OuterDialog? Form => Application.Scenes.FindAll<OuterDialog>().FirstOrDefault();

    private void Show(string text, StateIdentifier state, Action open)
    {
        Do(text, open);
        Until("it is there", () => state.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => !state.IsOpen());
    }
}
