/*
 * Builds the welcome popup with a padlock, a sentence, an accept button and page links. The button
 * and Esc both lead to Accept, which queues a click report and closes the popup. No answer is
 * stored here.
 */
using Korvelin.Privacy;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Says where the player's game lies, before he plays for the first time.</summary>
public sealed class PrivacyPolicyPopup : Popup
{
    public static SceneNode Compose()
    {
        var popup = new PrivacyPolicyPopup();
        // OtherMachine is null when the server's address is loopback or can't be parsed, and then
        // the general text is shown. Otherwise the sentence names the host.
        var sentence = ServerlessGdprManager.OtherMachine is { } machine ? PRIVACY_SERVER_ELSEWHERE.FormatLocalized(machine) : GDPR_PRIVACY_POPUP_DESCRIPTION.Localize();
        var panel = Panel.Create(PRIVACY_POLICY_WELCOME_TITLE, null, Place.Centre(760, 550),
            new SceneNode("Padlock", Place.At(0.5f, 1, 116, 116, 0, -62)) { new Image { Picture = Icons.Padlock } },
            new SceneNode("Sentence", Place.At(0.5f, 1, 640, 100, 0, -196)) { new Label { Text = sentence, Style = TextStyles.Body with { Size = 34 }, Wraps = true, MinSize = 22 } },
            GameButton.Create(PRIVACY_POLICY_ACCEPT_BUTTON, ButtonColor.Green, popup.Accept, Place.At(0.5f, 0, 280, 92, 0, 86)),
            PageLinks.Create(popup, Place.At(0.5f, 0, 640, 44, 0, 24)));
        panel.Add(new EscapeAction(StateIdentifier.PrivacyPolicyUpdate, popup.Accept));
        return PopupScreen.Create(popup, panel);
    }

    protected override void OnStart() => PrivacyReport.Show();

    private void Accept()
    {
        PrivacyReport.Click(PrivacyReport.Allowed);
        ClosePopup();
    }
}
