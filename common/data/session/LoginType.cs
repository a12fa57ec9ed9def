namespace Korvelin.Holdry;

/// <summary>With what a player proves which account is his.</summary>
public enum LoginType
{
    /// <summary>With a token that lies in his save.</summary>
    Guest = 0,

    Facebook = 1,
    Google = 2,
    Apple = 3,
}
