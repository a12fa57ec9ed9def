using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The consent to the privacy policy. Nobody reads it.</summary>
[TableSchema("gdprSettings")]
public sealed class GdprSettings() : Table<string, GdprSetting>(row => row.Key);

public sealed class GdprSetting
{
    public required string Key { get; init; }
}
