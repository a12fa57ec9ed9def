using Korvelin.Localization;
using Korvelin.Rackmoor.AppleSignIn;

namespace Rackmoor;

/// <summary>The settings' row for signing in. It is there only where one can, and not during a match.</summary>
public sealed class SettingsSocialAppleLogin : SceneComponent
{
    public required SceneNode appleSignInRow;

    public static bool IsOffered => AppleSignInService.IsAvailable && !MatchVariables.Instance.isMatchRunning.Value;

    public static SceneNode Create(RectTransform place)
    {
        var row = Card.Create(CardFace.White, Place.Fill(),
            new SceneNode("Text", Place.Fill(20, 0, 170)) { new Label { Style = TextStyles.Body with { Size = 22 }, Align = TextAlign.Left, MinSize = 14 }, new GTX_LocalizedKey(LocalizationKeys.SIGN_IN_WITH_APPLE) },
            CreateButton(Place.At(1, 0.5f, 144, 54, -14)));
        return new("Login", place) { new SettingsSocialAppleLogin { appleSignInRow = row }, row };
    }

    /// <summary>As long as his first login brings coins, the player reads of them first.</summary>
    private static SceneNode CreateButton(RectTransform place) =>
        AppleSignInService.IsAvailable && !AppleSignInService.Instance.IsLoggedIn && AwardFBRewardCommand.IsDue ? FacebookConnectButton.Create(place) : AppleSignInLoginButton.Create(place);

    protected override void OnWake() => appleSignInRow.IsActive = IsOffered;
}
