using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells why there is no gift: only a server can say which day it is.</summary>
public sealed class DailyBonusReminderPopup : Popup
{
    public static SceneNode Compose()
    {
        var popup = new DailyBonusReminderPopup();
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.DAILY_BONUS_REMINDER_POPUP_TITLE, popup.ClosePopup, Place.Centre(640, 360),
            new SceneNode("Text", Place.Centre(520, 110, 0, 40)) { new Label { Text = LocalizationKeys.DAILY_BONUS_REMINDER_POPUP_TEXT.Localize(), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 } },
            GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, ButtonColor.Green, popup.ClosePopup, Place.Centre(300, 92, 0, -80))));
    }
}
