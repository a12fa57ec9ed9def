/*
 * Gives texts about bonuses, free coins, videos, ads and reminders a typed name, so that callers
 * write a field and the compiler catches a slip that a bare string would hide. The class is static
 * and partial: these names share one scope with its other keys, and "using static" brings them in
 * unqualified, as TimeSpanExtensions does. Every string here is the field's name in lower case,
 * but the two are written separately, so renaming a field leaves its string as it was. No field
 * reads another, so their order has no meaning.
 */
namespace Korvelin.Localization;

/// <summary>Words about gifts that come by themselves, and reminders of them.</summary>
public static partial class LocalizationKeys
{
    public static readonly LocalizedKey DAILY_BONUS_RIBBON_TITLE = new("daily_bonus_ribbon_title");
    public static readonly LocalizedKey DAILY_BONUS_RIBBON_SUBTITLE = new("daily_bonus_ribbon_subtitle");
    public static readonly LocalizedKey DAILY_BONUS_TODAY_CARD_TITLE = new("daily_bonus_today_card_title");
    public static readonly LocalizedKey DAILY_BONUS_TOMORROW_CARD_TITLE = new("daily_bonus_tomorrow_card_title");
    public static readonly LocalizedKey DAILY_BONUS_CONSECUTIVE_COLLECT_DAYS_COUNT = new("daily_bonus_consecutive_collect_days_count");
    /// <summary>
    /// A key doesn't tell whether its text has places for arguments. Before one is passed to
    /// FormatLocalized, look at the text itself: the number and order of arguments must fit it in
    /// each language.
    /// </summary>
    public static readonly LocalizedKey DAILY_BONUS_COLLECT_IN = new("daily_bonus_collect_in");
    public static readonly LocalizedKey DAILY_BONUS_COLLECT_NOW = new("daily_bonus_collect_now");
    public static readonly LocalizedKey DAILY_BONUS_COLLECTED = new("daily_bonus_collected");
    public static readonly LocalizedKey DAILY_BONUS_LOCKED = new("daily_bonus_locked");
    public static readonly LocalizedKey DAILY_BONUS_ENTRY_BUTTON_LABEL = new("daily_bonus_entry_button_label");
    public static readonly LocalizedKey DAILY_BONUS_NOTIFICATION = new("daily_bonus_notification");
    /// <summary>
    /// This name has POPUP before REMAINDER, the next one after it, and the two below them say
    /// REMINDER. They are four different keys, so copy the whole name and don't complete it from
    /// memory.
    /// </summary>
    public static readonly LocalizedKey DAILY_BONUS_POPUP_REMAINDER_TITLE = new("daily_bonus_popup_remainder_title");
    public static readonly LocalizedKey DAILY_BONUS_REMAINDER_POPUP_TEXT = new("daily_bonus_remainder_popup_text");
    public static readonly LocalizedKey DAILY_BONUS_REMINDER_POPUP_TITLE = new("daily_bonus_reminder_popup_title");
    public static readonly LocalizedKey DAILY_BONUS_REMINDER_POPUP_TEXT = new("daily_bonus_reminder_popup_text");
    /// <summary>
    /// It doesn't share the prefix of the keys above, so a search for "daily_bonus" passes it by.
    /// </summary>
    public static readonly LocalizedKey LOGIN_CHEST_NAME = new("login_chest_name");
    public static readonly LocalizedKey HOURLY_COINS_TITLE = new("hourly_coins_title");
    public static readonly LocalizedKey HOURLY_COINS_SUBTITLE = new("hourly_coins_subtitle");
    /// <summary>
    /// This name is also the beginning of the next three. A plain search and replace on it would
    /// change those as well, and their strings with them if case is ignored.
    /// </summary>
    public static readonly LocalizedKey HOURLY_COINS_COLLECT = new("hourly_coins_collect");
    public static readonly LocalizedKey HOURLY_COINS_COLLECT_IN = new("hourly_coins_collect_in");
    public static readonly LocalizedKey HOURLY_COINS_COLLECT_NOW = new("hourly_coins_collect_now");
    /// <summary>
    /// A key of its own beside the one without the number, so the two texts can differ. There is no
    /// underscore before the 2, in the field or in the string.
    /// </summary>
    public static readonly LocalizedKey HOURLY_COINS_COLLECT_NOW2 = new("hourly_coins_collect_now2");
    public static readonly LocalizedKey HOURLY_COINS_DOUBLE_UP = new("hourly_coins_double_up");
    public static readonly LocalizedKey HOURLY_COINS_NOTIFICATION = new("hourly_coins_notification");
    public static readonly LocalizedKey HOURLY_COINS_OFFLINE_TITLE = new("hourly_coins_offline_title");
    public static readonly LocalizedKey HOURLY_COINS_OFFLINE_INNER_TEXT = new("hourly_coins_offline_inner_text");
    public static readonly LocalizedKey HOURLY_COINS_OFFLINE_ACTION = new("hourly_coins_offline_action");
    /// <summary>
    /// Not the same as HOURLY_COINS_NOTIFICATION above: changing the text of one leaves the other
    /// as it is.
    /// </summary>
    public static readonly LocalizedKey COLLECT_COINS_NOTIFICATION = new("collect_coins_notification");
    public static readonly LocalizedKey COIN_DOUBLER_LABEL = new("coin_doubler_label");
    public static readonly LocalizedKey CARD_PRIZE_TITLE_EXTRA_SHOTS = new("card_prize_title_extra_shots");
    public static readonly LocalizedKey EXTRA_CARD_TITLE = new("extra_card_title");
    public static readonly LocalizedKey MYSTERY_BOX_GENERIC_NAME = new("mystery_box_generic_name");
    public static readonly LocalizedKey MYSTERY_BOX_TITLE = new("mystery_box_title");
    public static readonly LocalizedKey MYSTERY_BOX_SUBTITLE = new("mystery_box_subtitle");
    /// <summary>
    /// The first four of this group say REWARDS, the last two REWARD. The strings follow the same
    /// split, so a search for the plural finds only four of the six.
    /// </summary>
    public static readonly LocalizedKey PROGRESSIVE_VIDEO_REWARDS_POPUP_TITLE = new("progressive_video_rewards_popup_title");
    public static readonly LocalizedKey PROGRESSIVE_VIDEO_REWARDS_WATCH_BUTTON_LABEL = new("progressive_video_rewards_watch_button_label");
    public static readonly LocalizedKey PROGRESSIVE_VIDEO_REWARDS_READY_ENTRY_BUTTON_LABEL = new("progressive_video_rewards_ready_entry_button_label");
    public static readonly LocalizedKey PROGRESSIVE_VIDEO_REWARDS_RESETS_IN_ENTRY_BUTTON_LABEL = new("progressive_video_rewards_resets_in_entry_button_label");
    public static readonly LocalizedKey PROGRESSIVE_VIDEO_REWARD_READY = new("progressive_video_reward_ready");
    public static readonly LocalizedKey PROGRESSIVE_VIDEO_REWARD_ABOUT_TO_EXPIRE = new("progressive_video_reward_about_to_expire");
    /// <summary>
    /// The number is part of the name and isn't computed here: a further step needs a field and a
    /// string of its own. The numbers aren't padded, so an alphabetical list puts d14 before d2.
    /// </summary>
    public static readonly LocalizedKey RETENTION_NOTIFICATION_D2 = new("retention_notification_d2");
    public static readonly LocalizedKey RETENTION_NOTIFICATION_D4 = new("retention_notification_d4");
    public static readonly LocalizedKey RETENTION_NOTIFICATION_D7 = new("retention_notification_d7");
    public static readonly LocalizedKey RETENTION_NOTIFICATION_D14 = new("retention_notification_d14");
    public static readonly LocalizedKey VIDEO_TITLE = new("video_title");
    public static readonly LocalizedKey AD_BREAK_LABEL = new("ad_break_label");
    public static readonly LocalizedKey AD_PRELOAD_COOLDOWN_TIMER_TEXT = new("ad_preload_cooldown_timer_text");
    public static readonly LocalizedKey NO_ADS_AVAILABLE_POPUP_TITLE = new("no_ads_available_popup_title");
    public static readonly LocalizedKey NO_ADS_AVAILABLE_POPUP_TEXT = new("no_ads_available_popup_text");
}
