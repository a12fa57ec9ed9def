/*
 * Names the reasons for which a player gets or pays something, so that a report can carry one. A
 * reason is a TransactionContext, a record that holds just its name, and TransactionsContextKeys
 * keeps ready-made instances that callers share. Records compare by value, so a context made
 * elsewhere with the same text equals the one here. StartingWalletAwarder, for one, hands
 * STARTING_WALLET to the product reports along with what the player obtained.
 */
namespace Rackmoor;

/// <summary>Why something is given or paid: reports name it.</summary>
public sealed record TransactionContext(string Name);

/// <summary>The contexts that the game itself uses.</summary>
public static class TransactionsContextKeys
{
    /// <summary>
    /// The text alone tells contexts apart: two fields with the same text would be equal, whatever
    /// the fields are called. So a new one needs a text that no other here has.
    /// </summary>
    public static readonly TransactionContext AB_TEST = new("ab_test");
    public static readonly TransactionContext BONUS_COINS = new("bonus_coins");
    public static readonly TransactionContext CLEAR_LEVEL_COINS = new("clear_level_coins");
    public static readonly TransactionContext CONFLICT_RESOLUTION = new("conflict_resolution");
    public static readonly TransactionContext DAILY_BONUS = new("daily_bonus");
    public static readonly TransactionContext EXTRA_CARD = new("extra_card");
    public static readonly TransactionContext FIRST_FB_LOGIN = new("first_fb_login");
    public static readonly TransactionContext IN_APP = new("in_app");
    public static readonly TransactionContext LEVEL_INFO_POPUP = new("level_info_popup");
    public static readonly TransactionContext LIVES_SHOP = new("lives_shop");
    public static readonly TransactionContext LOSE_MATCH = new("lose_match");
    public static readonly TransactionContext MID_CITY = new("mid_city");
    /// <summary>
    /// Written pop_up, but popup in the next field: a context typed by hand with the other spelling
    /// would not equal this one.
    /// </summary>
    public static readonly TransactionContext OUT_OF_LIVES_POP_UP = new("out_of_lives_pop_up");
    public static readonly TransactionContext OUT_OF_TURNS_POPUP = new("out_of_turns_popup");
    public static readonly TransactionContext PERFORMANCE_COINS = new("performance_coins");
    public static readonly TransactionContext PLAY_LEVEL = new("play_level");
    public static readonly TransactionContext POCKET_REWARD = new("pocket_reward");
    public static readonly TransactionContext PROGRESSIVE_REWARDS = new("progressive_rewards");
    public static readonly TransactionContext PROMOTION = new("promotion");
    public static readonly TransactionContext REFILL_LIVES = new("refill_lives");
    public static readonly TransactionContext REFUND = new("refund");
    public static readonly TransactionContext RETRY = new("retry");
    public static readonly TransactionContext REWARDED_VIDEO = new("rewarded_video");
    public static readonly TransactionContext SHARE_LINK = new("share_link");
    public static readonly TransactionContext SHOP = new("shop");
    public static readonly TransactionContext STAR_ROAD = new("star_road");
    /// <summary>
    /// StartingWalletAwarder reports it only when the transaction succeeded in that very call, not
    /// when a cue shows that the player had his gift before.
    /// </summary>
    public static readonly TransactionContext STARTING_WALLET = new("starting_wallet");
    public static readonly TransactionContext STREAK_REWARD = new("streak_reward");
    public static readonly TransactionContext TOURNAMENT = new("tournament");
    public static readonly TransactionContext TUTORIAL = new("tutorial");
    public static readonly TransactionContext VIRTUAL_CURRENCY = new("virtual_currency");
    public static readonly TransactionContext WORLD_TOUR_CITY_COMPLETED = new("world_tour_city_completed");
    public static readonly TransactionContext WORLD_TOUR_CITY_STARS_COMPLETED = new("world_tour_city_stars_completed");
}
