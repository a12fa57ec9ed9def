namespace Korvelin.PromoSystem;

/// <summary>A choice that can be left to somebody else.</summary>
public enum TernaryBoolean
{
    Default = 0,
    Yes = 10,
    No = 20,
}
