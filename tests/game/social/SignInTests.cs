/*
 * Checks what the Apple sign-in service keeps of the credentials it is given and how it answers
 * where sign-in isn't available. Credentials go in through UpdateCredential and are read back from
 * the device's persistence under the user's id, so the tests see what was really stored.
 */
using Korvelin.AppleSignIn;
using Korvelin.Persistence;

namespace Tests.Game.Social;

public sealed class SignInTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public SignInTests() => game.Open();

    public void Dispose() => game.Dispose();

    /// <summary>Systems tell it only once.</summary>
    [Fact]
    public void ANameStaysWhenALaterSignInTellsNone()
    {
        var service = new DefaultAppleSignInService(PersistenceService.Implementation);
        service.UpdateCredential(Create("Ann", code: 1));
        service.UpdateCredential(Create("", code: 2));
        // This one has neither token nor code and must change nothing: the name stays from the
        // first credential and the code from the second, which gives ("Ann", 2).
        service.UpdateCredential(new() { UserId = "ann", FirstName = "Nobody" });

        var kept = PersistenceService.Get<CredentialData>("ann", "KVAppleSignIn", PersistenceScope.Device)!.GetCredential();
        Assert.Equal(("Ann", 2), (kept.FirstName, kept.AuthorizationCode!.Single()));
        service.ClearCredentials();
        Assert.Null(PersistenceService.Get<CredentialData>("ann", "KVAppleSignIn", PersistenceScope.Device));
    }

    [Fact]
    public async Task WhereNobodyCanSignInEachTryEndsWithThat()
    {
        var service = new DefaultAppleSignInService(PersistenceService.Implementation);
        // Tried twice, because a failed try must not leave the service waiting and block the next.
        for (var i = 0; i < 2; i++)
        {
            var answer = service.SignIn();
            game.StepUntil(() => answer.IsCompleted);
            Assert.Equal("Apple Sign In not available", (await answer).Error);
        }

        Assert.Null(AppleSignInService.Implementation);
    }

    private static Credential Create(string name, byte code) => new() { UserId = "ann", FirstName = name, IdentityToken = [1], AuthorizationCode = [code] };
}
