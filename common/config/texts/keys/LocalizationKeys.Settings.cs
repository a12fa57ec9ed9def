/*
 * Names the texts of the settings and of the choice of language, one field for each string. A
 * field holds a key and not the words, so it stays valid whatever language is chosen. A text that
 * has already been made from it is a plain string and keeps its language, so a screen that is open
 * has to ask again after a change.
 */
namespace Korvelin.Localization;

/// <summary>Words of the settings.</summary>
public static partial class LocalizationKeys
{
    public static readonly LocalizedKey SETTINGS_TITLE = new("settings_title");
    public static readonly LocalizedKey SETTINGS_MUSIC = new("settings_music");
    public static readonly LocalizedKey SETTINGS_SOUND_EFFECTS = new("settings_sound_effects");
    public static readonly LocalizedKey SETTINGS_LANGUAGE = new("settings_language");
    public static readonly LocalizedKey SETTINGS_FULL_SCREEN = new("settings_full_screen");
    public static readonly LocalizedKey SETTINGS_MORE = new("settings_more");
    public static readonly LocalizedKey SETTINGS_CREDITS = new("settings_credits");
    /// <summary>
    /// One title and its two choices. The keys don't refer to each other: which choices belong to a
    /// title is known only to the code that uses them.
    /// </summary>
    public static readonly LocalizedKey SETTINGS_CONTROLS_TYPE_TITLE = new("settings_controls_type_title");
    public static readonly LocalizedKey SETTINGS_CONTROLS_TYPE_CLASSIC = new("settings_controls_type_classic");
    public static readonly LocalizedKey SETTINGS_CONTROLS_TYPE_NEW = new("settings_controls_type_new");
    public static readonly LocalizedKey SETTINGS_TAP_TO_AIM = new("settings_tap_to_aim");
    /// <summary>
    /// The name without an ending is a key too, beside the three speeds. It is also the beginning
    /// of their names, so replace it with care.
    /// </summary>
    public static readonly LocalizedKey SETTINGS_CUE_SENSITIVITY = new("settings_cue_sensitivity");
    public static readonly LocalizedKey SETTINGS_CUE_SENSITIVITY_SLOW = new("settings_cue_sensitivity_slow");
    public static readonly LocalizedKey SETTINGS_CUE_SENSITIVITY_NORMAL = new("settings_cue_sensitivity_normal");
    public static readonly LocalizedKey SETTINGS_CUE_SENSITIVITY_FAST = new("settings_cue_sensitivity_fast");
    /// <summary>
    /// Location and orientation are two questions. The answers below share one prefix: first the
    /// two orientations, then the four sides, and no name says which question it answers.
    /// </summary>
    public static readonly LocalizedKey SETTINGS_POWER_BAR_LOCATION = new("settings_power_bar_location");
    public static readonly LocalizedKey SETTINGS_POWER_BAR_ORIENTATION = new("settings_power_bar_orientation");
    public static readonly LocalizedKey SETTINGS_POWER_BAR_HORIZONTAL = new("settings_power_bar_horizontal");
    public static readonly LocalizedKey SETTINGS_POWER_BAR_VERTICAL = new("settings_power_bar_vertical");
    public static readonly LocalizedKey SETTINGS_POWER_BAR_LEFT = new("settings_power_bar_left");
    public static readonly LocalizedKey SETTINGS_POWER_BAR_RIGHT = new("settings_power_bar_right");
    public static readonly LocalizedKey SETTINGS_POWER_BAR_TOP = new("settings_power_bar_top");
    public static readonly LocalizedKey SETTINGS_POWER_BAR_BOTTOM = new("settings_power_bar_bottom");
    public static readonly LocalizedKey SETTINGS_CUSTOMER_SUPPORT = new("settings_customer_support");
    public static readonly LocalizedKey SETTINGS_PRIVACY_POLICY = new("settings_privacy_policy");
    public static readonly LocalizedKey SETTINGS_TERMS_CONDITIONS = new("settings_terms_conditions");
    /// <summary>
    /// USERID is one word in the field and in the string: "settings_user_id" would be another key.
    /// </summary>
    public static readonly LocalizedKey SETTINGS_USERID = new("settings_userid");
    public static readonly LocalizedKey SETTINGS_VERSION = new("settings_version");
    public static readonly LocalizedKey SETTINGS_LOGIN_FACEBOOK = new("settings_login_facebook");
    public static readonly LocalizedKey SETTINGS_LOGIN_FACEBOOK_PRIZE = new("settings_login_facebook_prize");
    public static readonly LocalizedKey SETTINGS_LOGIN_GOOGLE = new("settings_login_google");
    /// <summary>
    /// A question with an answer for each side. DONT has no apostrophe, as a C# name can't hold
    /// one, and the string follows it.
    /// </summary>
    public static readonly LocalizedKey SETTINGS_TARGET_ADS_TITLE = new("settings_target_ads_title");
    public static readonly LocalizedKey SETTINGS_TARGET_ADS_ALLOW = new("settings_target_ads_allow");
    public static readonly LocalizedKey SETTINGS_TARGET_ADS_DONT_ALLOW = new("settings_target_ads_dont_allow");
    public static readonly LocalizedKey SETTINGS_DELETE_ACCOUNT_BUTTON = new("settings_delete_account_button");
    public static readonly LocalizedKey SETTINGS_DELETE_ACCOUNT_LABEL = new("settings_delete_account_label");
    /// <summary>
    /// From here on the prefix is LANGUAGE_, without SETTINGS_. A search for the settings prefix
    /// finds SETTINGS_LANGUAGE, but not these three.
    /// </summary>
    public static readonly LocalizedKey LANGUAGE_TITLE = new("language_title");
    public static readonly LocalizedKey LANGUAGE_SYSTEM_LANGUAGE = new("language_system_language");
    public static readonly LocalizedKey LANGUAGE_CONFIRM = new("language_confirm");
}
