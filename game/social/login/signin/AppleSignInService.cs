using Korvelin.Persistence;

namespace Korvelin.AppleSignIn;

/// <summary>The sign-in of this system.</summary>
public static class AppleSignInService
{
    private static readonly PerGame<IAppleSignInService> service = new(static () => new DefaultAppleSignInService(PersistenceService.Implementation));

    /// <summary>Null where nobody can sign in.</summary>
    public static IAppleSignInService? Implementation => AppleSignInBindings.IsSupported() ? service.Value : null;
}
