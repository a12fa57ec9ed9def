namespace Korvelin.Core;

/// <summary>Where a subscriber wants to be called.</summary>
public enum ThreadPreference
{
    /// <summary>As <see cref="MainThread"/>.</summary>
    None = 0,
    MainThread = 1,

    /// <summary>On whichever thread publishes.</summary>
    CurrentThread = 2,
}
