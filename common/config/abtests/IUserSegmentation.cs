using Korvelin.Configuration;

namespace Korvelin.ABTest;

/// <summary>A cell of a table that some players find changed.</summary>
public interface IUserSegmentation
{
    string ColumnName { get; }

    /// <summary>The key columns of its row.</summary>
    IReadOnlyDictionary<string, object?> PK { get; }

    ITable Table { get; }

    /// <summary>What stands in it for each group of players. Who belongs to none of them keeps what he has.</summary>
    IReadOnlyDictionary<string, object?> Values { get; }
}

/// <summary>What a test does to a cell. Its values go by the player's group in the test.</summary>
public sealed record TestData(string TestName, string ColumnName, IReadOnlyDictionary<string, object?> PK, ITable Table, IReadOnlyDictionary<string, object?> Values) : IUserSegmentation;

/// <summary>A cell whose values go by the player's segment. A value may itself be a test, which then decides for this segment.</summary>
public sealed record SegmentData(string ColumnName, IReadOnlyDictionary<string, object?> PK, ITable Table, IReadOnlyDictionary<string, object?> Values) : IUserSegmentation
{
    public IEnumerable<TestData> GetABTestData() => Values.Values.OfType<TestData>();
}
