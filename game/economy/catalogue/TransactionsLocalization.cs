/*
 * Maps a transaction's text id to the tag of its text. The NamesTransaction check asks
 * EconomyWrapper, so it finds a name only once a catalogue that knows the transaction is in place.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What transactions are called.</summary>
[TableSchema("transactions_localization")]
public sealed class TransactionsLocalization() : Table<string, TransactionsLocalizationEntity>(row => row.TransactionName);

public sealed class TransactionsLocalizationEntity
{
    /// <summary>The transaction's id.</summary>
    [Column("transaction_name")]
    [NamesTransaction]
    public required string TransactionName { get; init; }

    [Column("localization_tag")]
    [NamesText]
    public string LocalizationTag { get; init; } = "";
}
