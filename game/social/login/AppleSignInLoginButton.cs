/*
 * Shows one button that signs in or out, depending on what AppleSignInService says at the click.
 * OnWake hooks it up to the service and to the language, and each change there writes the label
 * anew. A login that happens while the button is shown also closes the settings.
 */
using Korvelin.Localization;
using Korvelin.Rackmoor.AppleSignIn;

namespace Rackmoor;

/// <summary>Signs the player in or out. It is gone where nobody can sign in.</summary>
public sealed class AppleSignInLoginButton : SceneComponent
{
    public required Button actionButton;
    public required Label actionButtonLabel;

    private bool isListening;

    private static AppleSignInService Service => AppleSignInService.Instance;

    public static SceneNode Create(RectTransform place)
    {
        var button = GameButton.Create("Login", ButtonColor.Blue, place: place);
        button.Add(new AppleSignInLoginButton { actionButton = button.GetComponent<Button>()!, actionButtonLabel = button.GetComponentInChildren<Label>(includeInactive: true)! });
        return button;
    }

    public void UpdateActionLabel() =>
        actionButtonLabel.Text = (Service.IsLoggedIn ? LocalizationKeys.SIGN_OUT_FROM_APPLE_BUTTON_LA : LocalizationKeys.SIGN_IN_WITH_APPLE_BUTTON_LA).Localize();

    protected override void OnWake()
    {
        if (!AppleSignInService.IsAvailable)
        {
            Node.IsActive = false;
            return;
        }

        actionButton.Clicked += OnClick;
        LocalizationService.LanguageUpdated += OnLanguageUpdated;
        Service.OnUserLogoutEvent += UpdateActionLabel;
        // Registered before the login event is subscribed to; removing a handler that isn't there
        // does no harm.
        AtEnd(() =>
        {
            LocalizationService.LanguageUpdated -= OnLanguageUpdated;
            Service.OnUserLogoutEvent -= UpdateActionLabel;
            Service.OnUserLoggedInEvent -= OnLoggedIn;
        });
        UpdateActionLabel();
        // Must come before isListening is set. If the player is signed in already, the service
        // calls OnLoggedIn during this very subscription, and the settings would close as soon as
        // they were opened.
        Service.OnUserLoggedInEvent += OnLoggedIn;
        isListening = true;
    }

    private static void OnClick()
    {
        if (Service.IsLoggedIn)
        {
            Service.Logout();
        }
        else
        {
            Service.Login();
        }
    }

    private void OnLanguageUpdated(string language) => UpdateActionLabel();

    /// <summary>Who was signed in before can still open the settings.</summary>
    private void OnLoggedIn()
    {
        UpdateActionLabel();
        if (isListening)
        {
            StateIdentifier.SettingsState.Exit();
        }
    }
}
