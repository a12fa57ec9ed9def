/*
 * Buys one product in a match, one on the map and a pack for money, then compares the reports
 * which the server has stored with a fixed text. The constructor leads the game's network into the
 * server before play begins. Buy carries out a single purchase up to its result, and Read fetches
 * the events and turns their changing ids into letters, so that the text shows which lines share
 * an id.
 */
using System.Text.RegularExpressions;
using Korvelin.Core;
using Korvelin.Qel;
using Rackmoor;
using Tests.Services;

namespace Tests.Game.Economy;

/// <summary>Who reads reports learns what each thing has cost, and where it was bought.</summary>
public sealed partial class ProductReportsTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly HeadlessGame game = new();

    public ProductReportsTests()
    {
        // Must come before Play, so that the game's requests reach this server from the start.
        SharedHttp.ReplaceNetwork(server.CreateHandler(), framesWait: true);
        game.Play(server: "http://127.0.0.1");
        game.StepUntil(() => HasMap, 30);
    }

    private static bool HasMap => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput;

    public void Dispose()
    {
        // The game goes first, because its network leads into the server.
        game.Dispose();
        server.Dispose();
    }

    /// <summary>In a match, on the map after it, and for money: each price belongs to its goods, and no match to what comes after it.</summary>
    [Fact]
    public void PriceAndGoodsBelongTogether()
    {
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(0)!).Execute();
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        Buy("buy_shots", TransactionsContextKeys.PLAY_LEVEL);
        LevelCommands.Instance.leave.Execute();
        game.StepUntil(() => HasMap);
        Buy("buy_undo", TransactionsContextKeys.SHOP);
        StoreCustomer.FillPurse();
        Buy("pack_fun", TransactionsContextKeys.SHOP, new StoreCustomer(game));
        game.Close();

        // The wallet can be followed down the lines: 1000 less 120 is 880, less 100 is 780, and
        // the pack's 1200 make 1980. Goods add up too: 3 shots and 3 more are 6. Letter A, the
        // match, stands only in the first purchase, and each purchase has a ref of its own.
        Assert.Equal(
            """
            products_obtained virtual_currency 3 cons:Shots, left 3, match A, ref B
            virtual_currency_purchase play_level 120 cons:Shots, left 880, match A, ref B
            products_obtained virtual_currency 1 cons:Undo, left 1, ref C
            virtual_currency_purchase shop 100 cons:Undo, left 780, ref C
            in_app_purchase in_app 2.99 pack_fun, ref D
            products_obtained in_app 3 cons:Shots, left 6, ref D
            products_obtained in_app 1 cons:Undo, left 2, ref D
            products_obtained in_app 1 cons:AimBoost, left 1, ref D
            products_obtained in_app 1 cons:Reposition, left 1, ref D
            products_obtained in_app 1 cons:InfiniteLives, left 0, ref D
            virtual_currency_obtained in_app 1200, left 1980, ref D
            """,
            Read());
    }

    /// <summary>
    /// Coins need no customer. For money the store puts a question first, which must be answered
    /// before the wait, or the result would not come.
    /// </summary>
    private void Buy(string transaction, TransactionContext context, StoreCustomer? customer = null)
    {
        TransactionResult? result = null;
        game.Call(() => EconomyWrapper.PerformTransaction(transaction, context, ended => result = ended));
        customer?.AwaitQuestion();
        customer?.Answer("Buy");
        game.StepUntil(() => result is not null);
        Assert.True(result!.Success);
    }

    /// <summary>All that was bought and obtained, with a letter for each id.</summary>
    private string Read()
    {
        // A part whose member is missing becomes NULL as a whole, and coalesce turns it into
        // nothing: purchases on the map thus show no match. Events of the same time are sorted by
        // type, then by row, which keeps the text stable.
        var said = server.Call(
            "ask",
            """
            SELECT concat_ws(' ', type, members ->> 'context', coalesce(members ->> 'amount', members ->> 'currency_amount', members ->> 'purchase_value'), members ->> 'product_id')
                || coalesce(', left ' || coalesce(members ->> 'product_wallet', members ->> 'wallet_post_transaction'), '')
                || coalesce(', match ' || substr(members ->> 'match_id', 1, 8), '')
                || ', ref ' || substr(members ->> 'ref_id', 1, 8) AS line
            FROM events WHERE members ->> 'ref_id' IS NOT NULL ORDER BY time, type, rowid
            """).Said;
        var ids = new List<string>();
        // Blank lines go before Skip counts, so exactly the first line with text is dropped and
        // the events remain.
        return string.Join('\n', Id().Replace(said, Shorten).Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Skip(1));

        string Shorten(System.Text.RegularExpressions.Match id)
        {
            // Letters follow the first appearance: a new id is appended, a known one keeps its
            // place. The match stands before the ref in a line, so the first match is A and its
            // ref B.
            if (!ids.Contains(id.Value))
            {
                ids.Add(id.Value);
            }

            return $"{(char)('A' + ids.IndexOf(id.Value))}";
        }
    }

    /// <summary>
    /// Fits the eight characters that the query keeps of each id. Amounts such as 1980 are too
    /// short to match.
    /// </summary>
    [GeneratedRegex(@"\b[0-9a-f]{8}\b")]
    private static partial Regex Id();
}
