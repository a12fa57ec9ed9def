using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The languages that the game speaks. Each has a file of texts.</summary>
[TableSchema("languages")]
public sealed class Languages() : Table<string, LanguagesEntity>(row => row.LanguageCode);

public sealed class LanguagesEntity
{
    [Column("language_code")]
    public required string LanguageCode { get; init; }

    /// <summary>As its speakers call it.</summary>
    [Column("language_name")]
    public string LanguageName { get; init; } = "";
}
