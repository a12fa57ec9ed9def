/*
 * Names the texts that aren't tied to one feature: buttons, errors, time units, the profile,
 * saving and credits. Each field wraps one fixed string and is set once, when the class is
 * initialised; the words are looked up only when a caller asks for them. ToLocalizedText shows the
 * path: it formats each unit with its own key and then joins two results with TIME_TWO_UNITS. The
 * strings are the field names in lower case, with two exceptions, AMOUNT_MORE and FETCHABLES_TEST.
 */
namespace Korvelin.Localization;

/// <summary>What many screens say.</summary>
public static partial class LocalizationKeys
{
    public static readonly LocalizedKey OK_BUTTON_LABEL = new("ok_button_label");
    public static readonly LocalizedKey ERROR_LABEL = new("error_label");
    public static readonly LocalizedKey HYPHEN = new("hyphen");
    public static readonly LocalizedKey GENERIC_STRING = new("generic_string");
    public static readonly LocalizedKey GENERIC_AMOUNT_X = new("generic_amount_x");
    /// <summary>
    /// The string begins with "generic_", the field doesn't. Whoever looks for the text by the
    /// field's name must search for "generic_amount_more".
    /// </summary>
    public static readonly LocalizedKey AMOUNT_MORE = new("generic_amount_more");
    public static readonly LocalizedKey GENERIC_ERROR_POPUP_TITLE = new("generic_error_popup_title");
    public static readonly LocalizedKey GENERIC_ERROR_POPUP_TEXT = new("generic_error_popup_text");
    public static readonly LocalizedKey LOADING = new("loading");
    public static readonly LocalizedKey LOADING_TIPS = new("loading_tips");
    public static readonly LocalizedKey CONNECTION_ERROR_LABEL = new("connection_error_label");
    public static readonly LocalizedKey COINS_LABEL = new("coins_label");
    public static readonly LocalizedKey COIN_AMOUNT_SPRITE = new("coin_amount_sprite");
    public static readonly LocalizedKey COIN_AMOUNT_SPRITE_INVERTED = new("coin_amount_sprite_inverted");
    public static readonly LocalizedKey DEFAULT_PROFILE_NAME = new("default_profile_name");
    /// <summary>
    /// The string has a hyphen where the others have underscores. Deriving it from the field's name
    /// would give "fetchables_test", which is another key.
    /// </summary>
    public static readonly LocalizedKey FETCHABLES_TEST = new("fetchables-test");
    public static readonly LocalizedKey PREPARING_REWARD = new("preparing_reward");
    public static readonly LocalizedKey SPECIAL_CAPS_LABEL = new("special_caps_label");
    /// <summary>
    /// ToLocalizedText doesn't use this one but the SINGLE key below, so a change here leaves its
    /// durations as they are.
    /// </summary>
    public static readonly LocalizedKey TIME_SECOND_TEXT = new("time_second_text");
    /// <summary>
    /// Gets duration.Seconds, which for a positive duration is 0 to 59 with fractions cut off: 10.9
    /// seconds give 10. It stands alone below one minute, and after the minutes below one hour, so
    /// 5 minutes sharp still show a zero for the seconds.
    /// </summary>
    public static readonly LocalizedKey TIME_SECOND_SINGLE_TEXT = new("time_second_single_text");
    public static readonly LocalizedKey TIME_MINUTE_TEXT = new("time_minute_text");
    /// <summary>
    /// Gets duration.Minutes, the rest after whole hours: 125 minutes give 5 here and 2 for
    /// TIME_HOUR_TEXT. It is the second unit from one hour on and the first below that, so its text
    /// must read well in both places.
    /// </summary>
    public static readonly LocalizedKey TIME_MINUTE_SINGLE_TEXT = new("time_minute_single_text");
    /// <summary>
    /// Gets all whole hours, not the hours of the day: 26 and a half hours give 26, with 30 minutes
    /// beside them. The text must therefore bear numbers above 23.
    /// </summary>
    public static readonly LocalizedKey TIME_HOUR_TEXT = new("time_hour_text");
    /// <summary>
    /// ToLocalizedText never turns hours into days or weeks. A caller that wants these units has to
    /// work out the number itself.
    /// </summary>
    public static readonly LocalizedKey TIME_DAY_TEXT = new("time_day_text");
    public static readonly LocalizedKey TIME_WEEK_TEXT = new("time_week_text");

    /// <summary>A space stands between the units where they are words.</summary>
    public static readonly LocalizedKey TIME_TWO_UNITS = new("time_two_units");
    public static readonly LocalizedKey UI_SWITCH_ON = new("ui_switch_on");
    public static readonly LocalizedKey UI_SWITCH_OFF = new("ui_switch_off");
    public static readonly LocalizedKey EXIT_CONFIRMATION_TITLE = new("exit_confirmation_title");
    public static readonly LocalizedKey EXIT_CONFIRMATION_SUBTITLE = new("exit_confirmation_subtitle");
    public static readonly LocalizedKey EXIT_CONFIRMATION_KEEP = new("exit_confirmation_keep");
    public static readonly LocalizedKey EXIT_CONFIRMATION_LEAVE = new("exit_confirmation_leave");
    public static readonly LocalizedKey RATE_POPUP_TITLE = new("rate_popup_title");
    public static readonly LocalizedKey RATE_POPUP_MESSAGE = new("rate_popup_message");
    public static readonly LocalizedKey RATE_POPUP_RATE_BUTTON = new("rate_popup_rate_button");
    public static readonly LocalizedKey RATE_POPUP_NOT_YET_BUTTON = new("rate_popup_not_yet_button");
    public static readonly LocalizedKey NOTIFICATIONS_TITLE = new("notifications_title");
    public static readonly LocalizedKey VERSION_UPDATE_POPUP_TEXT = new("version_update_popup_text");
    /// <summary>
    /// This one and the button say UPGRADE, the text above says UPDATE. A search for one of the
    /// words finds only a part of them.
    /// </summary>
    public static readonly LocalizedKey VERSION_UPGRADE_POPUP_TITLE = new("version_upgrade_popup_title");
    public static readonly LocalizedKey VERSION_UPGRADE_BUTTON = new("version_upgrade_button");
    public static readonly LocalizedKey DLC_INSTALL_UPDATE_TEXT = new("dlc_install_update_text");
    public static readonly LocalizedKey DOWNLOAD_FAILED_TITLE = new("download_failed_title");
    public static readonly LocalizedKey DOWNLOAD_FAILED_INFO = new("download_failed_info");
    public static readonly LocalizedKey DOWNLOAD_POPUP_OK = new("download_popup_ok");
    /// <summary>
    /// The title comes first, the other keys of the profile follow in alphabetical order. Keeping
    /// to that makes a missing or doubled name easy to see.
    /// </summary>
    public static readonly LocalizedKey MENU_PROFILE_TITLE = new("menu_profile_title");
    public static readonly LocalizedKey MENU_PROFILE_ACCURACY = new("menu_profile_accuracy");
    public static readonly LocalizedKey MENU_PROFILE_BALLS_POTTED = new("menu_profile_balls_potted");
    public static readonly LocalizedKey MENU_PROFILE_CITIES = new("menu_profile_cities");
    public static readonly LocalizedKey MENU_PROFILE_COMBO = new("menu_profile_combo");
    public static readonly LocalizedKey MENU_PROFILE_CROWNS = new("menu_profile_crowns");
    public static readonly LocalizedKey MENU_PROFILE_CUSHION = new("menu_profile_cushion");
    public static readonly LocalizedKey MENU_PROFILE_LEVELS = new("menu_profile_levels");
    public static readonly LocalizedKey MENU_PROFILE_MULTI = new("menu_profile_multi");
    public static readonly LocalizedKey MENU_PROFILE_STARS = new("menu_profile_stars");
    public static readonly LocalizedKey MENU_PROFILE_STREAK = new("menu_profile_streak");
    /// <summary>
    /// Four separate texts about saving, so the player can be told which case it is. A new case
    /// needs its own key here, and words in each language.
    /// </summary>
    public static readonly LocalizedKey SAVE_OLDER_COPY = new("save_older_copy");
    public static readonly LocalizedKey SAVE_UNREADABLE = new("save_unreadable");
    public static readonly LocalizedKey SAVE_NOT_WRITTEN = new("save_not_written");
    public static readonly LocalizedKey SAVE_OUT_OF_REACH = new("save_out_of_reach");
    public static readonly LocalizedKey ADDRESS_COPIED = new("address_copied");
    public static readonly LocalizedKey CREDITS_TITLE = new("credits_title");
    public static readonly LocalizedKey CREDITS_TEAM = new("credits_team");
    public static readonly LocalizedKey CREDITS_ICONS = new("credits_icons");
    public static readonly LocalizedKey CREDITS_LANDMARKS = new("credits_landmarks");
    public static readonly LocalizedKey CREDITS_FONTS = new("credits_fonts");
    public static readonly LocalizedKey CREDITS_SOUNDS = new("credits_sounds");
    public static readonly LocalizedKey CREDITS_THANKS = new("credits_thanks");
}
