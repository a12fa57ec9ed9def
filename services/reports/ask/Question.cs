using System.Collections.Immutable;

namespace Rackmoor.Services.Reports;

/// <summary>Something that designers want to know again and again.</summary>
/// <param name="Name">With which they ask for it.</param>
/// <param name="Words">The question itself.</param>
/// <param name="Type">Of the events that tell it.</param>
/// <param name="Text">
/// The same in SQL. Only what is newer than $since counts. With $test the players are those of a test, and each of its groups
/// stands by itself; what they did before they were dealt doesn't count. Else the columns of groups are null.
/// </param>
internal sealed record Question(string Name, string Words, string Type, string Text)
{
    public static readonly ImmutableArray<Question> All =
    [
        new("lost", "Where do players lose?", "match", """
            SELECT team AS 'group', size AS 'in group', level, count(*) AS matches,
                printf('%.0f%%', 100 * avg(outcome = 'out_of_shots')) AS lost,
                printf('%.0f%%', 100 * avg(outcome IN ('dismiss', 'user_restart'))) AS 'left',
                substr('████████████████████', 1, CAST(round(20 * avg(outcome <> 'clear_level')) AS INTEGER)) AS ''
            FROM matches LEFT JOIN teams USING (player) WHERE time >= $since AND ($test IS NULL OR time >= dealt)
            GROUP BY team, level ORDER BY team, level
            """),
        new("bought", "What is bought with coins?", "virtual_currency_purchase", """
            SELECT team AS 'group', size AS 'in group', members ->> 'product_id' AS product, count(*) AS times, sum(members ->> 'currency_amount') AS coins, count(DISTINCT player) AS players
            FROM events LEFT JOIN teams USING (player) WHERE type = 'virtual_currency_purchase' AND time >= $since AND ($test IS NULL OR time >= dealt)
            GROUP BY team, product ORDER BY team, coins DESC
            """),
        new("crashes", "What goes wrong?", "crash", """
            SELECT team AS 'group', size AS 'in group', times, version AS 'last version', screens AS 'open screens', error FROM (
                SELECT max(id), team, size, count(*) AS times, version, screens, error
                FROM faults LEFT JOIN teams USING (player) WHERE time >= $since AND ($test IS NULL OR time >= dealt) GROUP BY team, error)
            ORDER BY team, times DESC
            """),
    ];

    /// <summary>The players of the test that is asked for, each with his group, its size and the time at which he came into it.</summary>
    public const string Teams = "WITH teams AS (SELECT player, group_name AS team, time AS dealt, count(*) OVER (PARTITION BY group_name) AS size FROM dealt WHERE test = $test)\n";
}
