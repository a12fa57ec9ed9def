namespace Korvelin.Core;

/// <summary>Which set of servers the game talks to.</summary>
public enum BuildEnvironment
{
    Development = 0,
    Testing = 1,
    Staging = 2,
    Production = 3,
}
