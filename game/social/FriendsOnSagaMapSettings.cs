/*
 * Declares a configuration table whose rows are found by their Key; attributes demand a picture
 * size of at least 1 and an update interval between one second and one day.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How the map shows friends.</summary>
[TableSchema("friendsOnSagaMapSettings")]
public sealed class FriendsOnSagaMapSettings() : Table<string, FriendsOnSagaMapSetting>(row => row.Key);

public sealed class FriendsOnSagaMapSetting
{
    public required string Key { get; init; }

    public int MaximumFriendsPerLevel { get; init; }

    [AtLeast(1)]
    public int PictureSize { get; init; }

    /// <summary>Seconds.</summary>
    [AtLeast(1, AtMost = 86400)]
    public int UpdateFriendsInterval { get; init; }
}
