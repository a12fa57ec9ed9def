/*
 * Names the texts about lives, refills and the wallet popup, as keys that callers turn into words
 * when they need them. The strings are the field names in lower case and must match the keys in
 * the text tables letter for letter.
 */
namespace Korvelin.Localization;

/// <summary>Words about lives.</summary>
public static partial class LocalizationKeys
{
    /// <summary>
    /// Not the same key as LIVES_WALLET_POPUP_INFINITE_LABEL below. A new wording that is meant for
    /// both has to be entered twice.
    /// </summary>
    public static readonly LocalizedKey INFINITE_LIVES_LABEL = new("infinite_lives_label");
    public static readonly LocalizedKey OUT_OF_LIVES_LABEL = new("out_of_lives_label");
    public static readonly LocalizedKey OUT_OF_LIVES_REFILL = new("out_of_lives_refill");
    public static readonly LocalizedKey LIFE_REFILL_IN_STOCK = new("life_refill_in_stock");
    public static readonly LocalizedKey LIVES_NOTIFICATION_FULL_TEXT = new("lives_notification_full_text");
    public static readonly LocalizedKey LIVES_WALLET_POPUP_TITLE = new("lives_wallet_popup_title");
    public static readonly LocalizedKey LIVES_WALLET_POPUP_FULL = new("lives_wallet_popup_full");
    public static readonly LocalizedKey LIVES_WALLET_POPUP_ASK_FRIENDS = new("lives_wallet_popup_ask_friends");
    public static readonly LocalizedKey LIVES_WALLET_POPUP_FREE_LIFE = new("lives_wallet_popup_free_life");
    public static readonly LocalizedKey LIVES_WALLET_POPUP_INFINITE_LABEL = new("lives_wallet_popup_infinite_label");
    public static readonly LocalizedKey LIVES_WALLET_POPUP_NEXT_LIFE_LABEL = new("lives_wallet_popup_next_life_label");
}
