using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The languages that the game speaks. Each has a file of texts.</summary>
public sealed class Languages : Table<string, LanguagesEntity>
{
    protected override string GetPrimaryKey(LanguagesEntity entity) => entity.LanguageCode;
}

public sealed class LanguagesEntity
{
    public required string LanguageCode { get; init; }

    /// <summary>As its speakers call it.</summary>
    public required string LanguageName { get; init; }
}
