using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which world the map shows.</summary>
[TableSchema("sagaMapSettings")]
public sealed class SagaMapSettings() : Table<string, SagaMapSetting>(row => row.Key);

public sealed class SagaMapSetting
{
    public required string Key { get; init; }

    /// <summary>The name of the world's layout.</summary>
    public string WorldLayout { get; init; } = "";
}

public sealed class SagaMapSettingsEntityObserver : EntityObserver<SagaMapSettings, SagaMapSetting, string>;
