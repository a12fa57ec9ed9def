using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which world the map shows.</summary>
[TableSchema("sagaMapSettings")]
public sealed class SagaMapSettings() : Table<string, SagaMapSetting>(row => row.Key);

public sealed class SagaMapSetting
{
    public required string Key { get; init; }

    /// <summary>The name of the world's layout.</summary>
    [NamesWorld]
    public string WorldLayout { get; init; } = "";
}

/// <summary>Another one stands in for a world that isn't there.</summary>
public sealed class NamesWorldAttribute() : NamesAttribute("world")
{
    public override bool IsThere(object name) => WorldLayoutService.Instance.WorldLayoutData?.name == (string)name;
}

public sealed class SagaMapSettingsEntityObserver : EntityObserver<SagaMapSettings, SagaMapSetting, string>;
