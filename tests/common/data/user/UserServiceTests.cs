/*
 * Checks that UserService takes the id alone as identity: a user without an id, or with the id
 * already present, raises no event and replaces nobody. The handlers write down whom the service
 * holds at that moment, which proves that UserWillUpdate comes before the change and UserUpdated
 * after it.
 */
using Korvelin.User;

namespace Tests.Common.Data;

public sealed class UserServiceTests : IDisposable
{
    private readonly HeadlessGame game = new();

    [Fact]
    public void OnlyAnotherIdIsAnotherUser()
    {
        var changes = new List<string>();
        UserService.UserWillUpdate += (from, to) => changes.Add($"{from?.UserId}>{to?.UserId} while {UserService.User?.UserId}");
        UserService.UserUpdated += (from, to) => changes.Add($"{from?.UserId}>{to?.UserId} is {UserService.User?.UserId}");

        UserService.User = new Somebody(null, "nobody yet");
        Assert.Null(UserService.User);
        UserService.User = new Somebody("a", "Ann");
        // The id is the same, so Ann's name stays and no event comes.
        UserService.User = new Somebody("a", "Anna");
        Assert.Equal("Ann", UserService.User!.UserDisplayName);
        UserService.User = null;

        Assert.Equal([">a while ", ">a is a", "a> while a", "a> is "], changes);
    }

    public void Dispose() => game.Dispose();

    private sealed record Somebody(string? UserId, string? UserDisplayName) : IUser
    {
        public string? GdprToken => null;
    }
}
