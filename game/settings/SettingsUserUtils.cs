using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The foot of the settings: who made the game, which build it is, and who plays.</summary>
public static class SettingsUserUtils
{
    private static readonly TextStyle Small = TextStyles.Body with { Size = 18, Color = Color.Hex("#7C90BC") };

    public static SceneNode CreateCreditsButton(RectTransform place) => Card.Create(CardFace.White, place,
        new SceneNode("Sign", Place.At(0, 0.5f, 44, 44, 16)) { new Image { Picture = Glyphs.Info, Color = ButtonColor.Blue } },
        GameButton.Create(LocalizationKeys.SETTINGS_CREDITS, ButtonColor.Blue, StateIdentifier.CreditsState.Enter, Place.At(1, 0.5f, 292, 58, -16)));

    /// <summary>What a player reads out when he asks for help.</summary>
    public static SceneNode CreateIdentification(RectTransform place) => new("Identification", place)
    {
        new SceneNode("User", Place.Top(46)) { CreateLines(), new UserIDLabel() },
        new SceneNode("Version", Place.Bottom(24)) { CreateLines(), new VersionLabel() },
    };

    private static Label CreateLines() => new() { Style = Small, Align = TextAlign.Left, VerticalAlign = VerticalAlign.Bottom, MinSize = 12, HasMarkup = false };
}
