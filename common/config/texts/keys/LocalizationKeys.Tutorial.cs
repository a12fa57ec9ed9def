/*
 * Names the texts of the first lessons and of the first questions to the player, such as name and
 * notifications. Every field begins with FTUE_ and every string with "ftue_", which keeps them
 * apart from keys of other screens in the same partial class. The order of the fields decides
 * nothing: which text follows which is up to the code that shows them. The strings are the field
 * names in lower case, unusual spellings included.
 */
namespace Korvelin.Localization;

/// <summary>What the lessons say.</summary>
public static partial class LocalizationKeys
{
    public static readonly LocalizedKey FTUE_WELCOME_TITLE = new("ftue_welcome_title");
    public static readonly LocalizedKey FTUE_WELCOME_ACTION = new("ftue_welcome_action");
    public static readonly LocalizedKey FTUE_WELCOME_TAP_CONTINUE = new("ftue_welcome_tap_continue");
    public static readonly LocalizedKey FTUE_WELCOME_PACK_TITLE = new("ftue_welcome_pack_title");
    public static readonly LocalizedKey FTUE_WELCOME_PACK_DESCRIPTION = new("ftue_welcome_pack_description");
    public static readonly LocalizedKey FTUE_WELCOME_PACK_COINS = new("ftue_welcome_pack_coins");
    public static readonly LocalizedKey FTUE_WELCOME_PACK_LIVES = new("ftue_welcome_pack_lives");
    /// <summary>
    /// BUTTOM is spelled the same in the field and in the string. The string has to match the key
    /// in the text tables, so changing it here alone would break the link to the words.
    /// </summary>
    public static readonly LocalizedKey FTUE_WELCOME_PACK_CLAIM_BUTTOM = new("ftue_welcome_pack_claim_buttom");
    public static readonly LocalizedKey FTUE_LEARN_TO_PLAY = new("ftue_learn_to_play");
    public static readonly LocalizedKey FTUE_NEXT = new("ftue_next");
    /// <summary>
    /// A key apart from OK_BUTTON_LABEL: the lessons can have another wording than the rest of the
    /// game.
    /// </summary>
    public static readonly LocalizedKey FTUE_OK = new("ftue_ok");
    public static readonly LocalizedKey FTUE_TUTORIAL_STEP1_LABEL = new("ftue_tutorial_step1_label");
    /// <summary>
    /// Step 2 has three texts: this one and one each with MISS and POT. This name is the beginning
    /// of theirs, so a search for it finds all three.
    /// </summary>
    public static readonly LocalizedKey FTUE_TUTORIAL_STEP2_LABEL = new("ftue_tutorial_step2_label");
    public static readonly LocalizedKey FTUE_TUTORIAL_STEP2_LABEL_MISS = new("ftue_tutorial_step2_label_miss");
    public static readonly LocalizedKey FTUE_TUTORIAL_STEP2_LABEL_POT = new("ftue_tutorial_step2_label_pot");
    public static readonly LocalizedKey FTUE_TUTORIAL_STEP3_LABEL = new("ftue_tutorial_step3_label");
    public static readonly LocalizedKey FTUE_TUTORIAL_STEP3_POWER = new("ftue_tutorial_step3_power");
    /// <summary>
    /// The X stands in different places in this name and the next, and the strings keep that.
    /// Neither can be made from the other by exchanging a word.
    /// </summary>
    public static readonly LocalizedKey FTUE_OBJECTIVES_POT_X = new("ftue_objectives_pot_x");
    public static readonly LocalizedKey FTUE_OBJECTIVES_X_SHOTS = new("ftue_objectives_x_shots");
    public static readonly LocalizedKey FTUE_AIMBOOST_LABEL = new("ftue_aimboost_label");
    public static readonly LocalizedKey FTUE_UNDO_LABEL = new("ftue_undo_label");
    public static readonly LocalizedKey FTUE_FORCED_UNDO_LABEL = new("ftue_forced_undo_label");
    /// <summary>
    /// In the names from here to the variants, LABEL or TITLE stands before the subject, while
    /// above it stands at the end. Look for the subject, not for the beginning of the name.
    /// </summary>
    public static readonly LocalizedKey FTUE_LABEL_REPOSITION_STEP1 = new("ftue_label_reposition_step1");
    public static readonly LocalizedKey FTUE_LABEL_REPOSITION_STEP2 = new("ftue_label_reposition_step2");
    public static readonly LocalizedKey FTUE_TITLE_VARIANT_TARGET = new("ftue_title_variant_target");
    public static readonly LocalizedKey FTUE_LABEL_VARIANT_TARGET = new("ftue_label_variant_target");
    /// <summary>
    /// Only this variant has a tip. Code that goes through the variants can't count on three texts
    /// for each: the others have a title and a label.
    /// </summary>
    public static readonly LocalizedKey FTUE_TIP_VARIANT_TARGET = new("ftue_tip_variant_target");
    public static readonly LocalizedKey FTUE_TITLE_VARIANT_SEQUENCE = new("ftue_title_variant_sequence");
    public static readonly LocalizedKey FTUE_LABEL_VARIANT_SEQUENCE = new("ftue_label_variant_sequence");
    /// <summary>
    /// POCKETS in the title, POCKET in the label below. A key put together from one variant name
    /// would miss one of the two.
    /// </summary>
    public static readonly LocalizedKey FTUE_TITLE_VARIANT_POCKETS = new("ftue_title_variant_pockets");
    public static readonly LocalizedKey FTUE_LABEL_VARIANT_POCKET = new("ftue_label_variant_pocket");
    public static readonly LocalizedKey FTUE_TITLE_VARIANT_SPAWN = new("ftue_title_variant_spawn");
    public static readonly LocalizedKey FTUE_LABEL_VARIANT_SPAWN = new("ftue_label_variant_spawn");
    public static readonly LocalizedKey FTUE_CITY_CONQUER_DESCRIPTION = new("ftue_city_conquer_description");
    public static readonly LocalizedKey FTUE_SAGAMAP_FIRSTTIME = new("ftue_sagamap_firsttime");
    public static readonly LocalizedKey FTUE_STAR_ROAD_LABEL = new("ftue_star_road_label");
    public static readonly LocalizedKey FTUE_STAR_ROAD_COLLECT_LABEL = new("ftue_star_road_collect_label");
    public static readonly LocalizedKey FTUE_LABEL_HOURLY_COINS_STEP1 = new("ftue_label_hourly_coins_step1");
    /// <summary>
    /// Four numbered texts, with an underscore before the number. The notification labels further
    /// down have none, and their first has no number at all, so one pattern doesn't fit both.
    /// </summary>
    public static readonly LocalizedKey FTUE_CUEROOM_TEXT_1 = new("ftue_cueroom_text_1");
    public static readonly LocalizedKey FTUE_CUEROOM_TEXT_2 = new("ftue_cueroom_text_2");
    public static readonly LocalizedKey FTUE_CUEROOM_TEXT_3 = new("ftue_cueroom_text_3");
    public static readonly LocalizedKey FTUE_CUEROOM_TEXT_4 = new("ftue_cueroom_text_4");
    public static readonly LocalizedKey FTUE_PICK_NAME_POPUP_TITLE = new("ftue_pick_name_popup_title");
    public static readonly LocalizedKey FTUE_PICK_NAME_ASK_NAME = new("ftue_pick_name_ask_name");
    public static readonly LocalizedKey FTUE_PICK_NAME_INPUT_FIELD_PLACEHOLDER = new("ftue_pick_name_input_field_placeholder");
    public static readonly LocalizedKey FTUE_PICK_NAME_CONFIRM_BUTTON = new("ftue_pick_name_confirm_button");
    public static readonly LocalizedKey FTUE_PICK_NAME_ERROR_MESSAGE = new("ftue_pick_name_error_message");
    public static readonly LocalizedKey FTUE_PICK_NAME_HEY_THERE_MESSAGE = new("ftue_pick_name_hey_there_message");
    public static readonly LocalizedKey FTUE_NOTIFICATIONS_TITLE = new("ftue_notifications_title");
    public static readonly LocalizedKey FTUE_NOTIFICATIONS_LABEL = new("ftue_notifications_label");
    public static readonly LocalizedKey FTUE_NOTIFICATIONS_LABEL2 = new("ftue_notifications_label2");
    public static readonly LocalizedKey FTUE_NOTIFICATIONS_LABEL3 = new("ftue_notifications_label3");
    public static readonly LocalizedKey FTUE_NOTIFICATIONS_BUTTON = new("ftue_notifications_button");
}
