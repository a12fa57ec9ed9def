/*
 * Declares, as records without bodies, the events that the game can report; their parameter lists
 * fix what goes out. A caller builds one and calls Queue, which comes from Report. When it is
 * written, Report.Write goes through the parameters of the first public constructor by reflection
 * and puts the value of the property of the same name under its spelt name. So renaming a record
 * or a parameter here changes what the collector receives, and a second public constructor might
 * be picked instead. Max makes Write log a warning for a longer text; numbers have no such check.
 */
namespace Korvelin.VandrelEvents;

// Sessions, accounts, play and progress.

/// <summary>A session begins.</summary>
public sealed record Init(int CoinWallet, IReadOnlyList<string> ConnectedAccounts, bool ControlSettings, [Max(10)] string LivesWallet, int MaxLevel, [Max(50)] string? NotificationId, string? Platform) : Report;

/// <summary>The same for whoever deals groups: on what the player plays. It tells neither his name nor that of his computer.</summary>
public sealed record ClientInit(
    bool? AdvertisingTrackingEnabled, string ClientGameVersion, string ClientModuleVersion, double DeviceDisplayHeight, double DeviceDisplayWidth, string DeviceId, string DeviceLanguage, string DeviceName,
    int DeviceNrCores, long DeviceRam, string DeviceType, bool? NotificationsEnabled, string OsVersion, string Platform, [Max(256)] string? PushToken, [Max(50)] string Segment, string Timezone, string VendorId) : Report;

/// <summary>A stretch of a session ends.</summary>
public sealed record Session(int CoinWallet, [Max(10)] string LivesWallet, long SessionLength) : Report;

/// <summary>
/// Goes out as conflict_resolution_popup, with conflict_user_id and, unless it is null, ref_id.
/// </summary>
public sealed record ConflictResolutionPopup([Max(256)] string ConflictUserId, [Max(256)] string? RefId) : Report;

public sealed record ExternalIdUpdate([Max(256)] string Id, [Max(256)] string? RefId, [Max(50)] string Type) : Report;

/// <summary>
/// Write warns only above the limit: a World of 50 characters passes silently, one of 51 is logged.
/// </summary>
public sealed record LevelSet([Max(50)] string World) : Report;

/// <summary>One that spans several stretches of a session has one for each of them. The last says how it ended.</summary>
public sealed record Match(
    int Attempts, [Max(50)] string City, [Max(256)] string Cue, int CueBallPotted, [Max(50)] string Difficulty, long Duration, int Level, [Max(10)] string LivesAvailable, [Max(256)] string MatchId,
    int MissedBallsToPot, [Max(50)] string Outcome, int PocketReward, int StarObtained, [Max(256)] string DrevantId, int? TurnsAvailable, int TurnsPlayed) : Report;

public sealed record TableInteraction([Max(256)] string MatchId, [Max(50)] string Step) : Report;

public sealed record MainMenuInteraction([Max(50)] string Step) : Report;

public sealed record Ftue([Max(50)] string Step) : Report;

/// <summary>
/// VandrelBusinessLayer.MatchId still gives the id after the match has ended, until OnMatchLeft
/// clears it.
/// </summary>
public sealed record FirstClearCrownReward(int CrownWallet, [Max(256)] string MatchId) : Report;

/// <summary>
/// A null ProductUnlocked leaves out product_unlocked altogether, whereas a StarsCollected of 0 is
/// sent, since only null is skipped.
/// </summary>
public sealed record StarRoadProgress(
    [Max(256)] string? Context, [Max(10)] string FlowType, [Max(256)] string MatchId, [Max(50)] string? ProductUnlocked, [Max(256)] string? RefId, int StarWallet, int StarsCollected, int UserMaxLevel) : Report;

public sealed record Leaderboards([Max(50)] string LeaderboardType, [Max(256)] string LeagueId, [Max(50)] string Transition, int UserRank) : Report;

// What the player owns.

public sealed record BoxInteraction([Max(50)] string Context, [Max(256)] string ProductId, [Max(256)] string? RefId) : Report;

/// <summary>
/// Amount is a text and ProductWallet a number, and Write hands both to the JSON as they are.
/// MatchId may be null, as VandrelBusinessLayer.MatchId is on the map.
/// </summary>
public sealed record ProductsObtained(
    [Max(10)] string Amount, [Max(50)] string Context, [Max(256)] string? MatchId, [Max(256)] string ProductFamily, [Max(256)] string ProductId, [Max(50)] string ProductSubFamily, int ProductWallet, [Max(256)] string? RefId) : Report;

/// <summary>
/// Unlike in ProductsObtained, MatchId isn't nullable. The compiler only warns of a null here, and
/// Write would drop the member without a word.
/// </summary>
public sealed record UsedConsumables(
    [Max(10)] string Amount, int ConsumableWallet, [Max(50)] string Context, [Max(256)] string MatchId, [Max(256)] string ProductId, [Max(50)] string ProductSubFamily, [Max(256)] string? RefId) : Report;

public sealed record VirtualCurrencyObtained([Max(50)] string Context, int CurrencyAmount, [Max(50)] string CurrencyName, [Max(256)] string? MatchId, [Max(256)] string? RefId, int WalletPostTransaction) : Report;

/// <summary>
/// Context may have 256 characters here but 50 in VirtualCurrencyObtained, so a shared text of 60
/// is logged only there.
/// </summary>
public sealed record VirtualCurrencyPurchase(
    [Max(256)] string Context, int CurrencyAmount, [Max(50)] string CurrencyName, [Max(256)] string? MatchId, [Max(256)] string ProductFamily,
    [Max(256)] string ProductId, [Max(50)] string ProductSubFamily, [Max(256)] string? RefId, int WalletPostTransaction) : Report;

/// <summary>
/// Nothing is cut: a Receipt of 6000 characters is logged as too big and still goes out whole.
/// </summary>
public sealed record InAppPurchase(
    [Max(256)] string Context, [Max(10)] string LocalCurrency, [Max(50)] string LocalPrice, [Max(256)] string ProductFamily, [Max(256)] string ProductId, [Max(50)] string ProductSubFamily, double PurchaseValue, [Max(5000)] string Receipt,
    [Max(256)] string? RefId, [Max(2000)] string? SignedReceipt, [Max(5000)] string? TransactionId) : Report;

// Videos, offers, questions and reminders. What the steps of videos tell comes over the bus.

public sealed record PromoGameplaypopupImpression([Max(50)] string FamilyId, [Max(50)] string GenerationType, [Max(50)] string OfferId, [Max(50)] string SubFamilyId) : Report;

/// <summary>
/// FamilyId, OfferId, SubFamilyId and ActionTarget have a limit of 50 here, but 256 in the clicks
/// on the shop section and the start page.
/// </summary>
public sealed record PromoGameplaypopupClick(
    [Max(50)] string? ActionId, [Max(50)] string? ActionTarget, [Max(50)] string? ActionType, [Max(50)] string FamilyId,
    [Max(50)] string GenerationType, [Max(50)] string InteractionType, [Max(50)] string OfferId, [Max(50)] string SubFamilyId) : Report;

/// <summary>
/// Only capitals part the words, so this is promo_shopofferssection_impression. With
/// ShopOffersSection it would become promo_shop_offers_section_impression, another event.
/// </summary>
public sealed record PromoShopofferssectionImpression([Max(256)] string FamilyId, [Max(50)] string GenerationType, [Max(256)] string OfferId, [Max(256)] string SubFamilyId) : Report;

public sealed record PromoShopofferssectionClick(
    [Max(50)] string? ActionId, [Max(256)] string? ActionTarget, [Max(50)] string? ActionType, [Max(256)] string FamilyId,
    [Max(50)] string GenerationType, [Max(50)] string InteractionType, [Max(256)] string OfferId, [Max(256)] string SubFamilyId) : Report;

public sealed record PromoStartpagepopupImpression([Max(256)] string FamilyId, [Max(50)] string GenerationType, [Max(256)] string OfferId, [Max(256)] string SubFamilyId) : Report;

/// <summary>
/// Its parameters are all texts, so two swapped arguments still compile and go out under each
/// other's names; named arguments prevent that.
/// </summary>
public sealed record PromoStartpagepopupClick(
    [Max(50)] string? ActionId, [Max(256)] string? ActionTarget, [Max(50)] string? ActionType, [Max(256)] string FamilyId,
    [Max(50)] string GenerationType, [Max(50)] string InteractionType, [Max(256)] string OfferId, [Max(256)] string SubFamilyId) : Report;

/// <summary>
/// A null ClickResult is left out, so a step without a click carries only context and step.
/// </summary>
public sealed record PrivacyPolicyConsent([Max(50)] string? ClickResult, [Max(256)] string Context, [Max(50)] string Step) : Report;

public sealed record NotificationsEnabled([Max(50)] string? Action, [Max(50)] string Step) : Report;

public sealed record GameNotifications([Max(50)] string NotificationId) : Report;

public sealed record ShareLinks([Max(10)] string Action, [Max(50)] string? Provider, [Max(256)] string? RefId) : Report;
