using System.Diagnostics.CodeAnalysis;

namespace Korvelin.User;

/// <summary>Tells who plays, and when that changes.</summary>
public static class UserService
{
    private static readonly PerGame<Events> events = new(() => new());

    public delegate void UserWillUpdateEventHandler(IUser? from, IUser? to);

    public delegate void UserUpdatedEventHandler(IUser? from, IUser? to);

    /// <summary>Raised just before another user takes over.</summary>
    public static event UserWillUpdateEventHandler? UserWillUpdate
    {
        add => events.Value.WillUpdate += value;
        remove => events.Value.WillUpdate -= value;
    }

    public static event UserUpdatedEventHandler? UserUpdated
    {
        add => events.Value.Updated += value;
        remove => events.Value.Updated -= value;
    }

    /// <summary>Setting null brings the default back.</summary>
    [AllowNull]
    public static IUserService Implementation
    {
        get => ServiceProvider<IUserService, DefaultUserService>.Implementation;
        set => ServiceProvider<IUserService, DefaultUserService>.Implementation = value;
    }

    /// <summary>Null until there is a session with the server.</summary>
    public static IUser? User
    {
        get => Implementation.User;
        set => Implementation.User = value;
    }

    public static void SignalUserWillUpdate(IUser? from, IUser? to) => events.Value.RaiseWillUpdate(from, to);

    public static void SignalUserUpdated(IUser? from, IUser? to) => events.Value.RaiseUpdated(from, to);

    private sealed class Events
    {
        public event UserWillUpdateEventHandler? WillUpdate;

        public event UserUpdatedEventHandler? Updated;

        public void RaiseWillUpdate(IUser? from, IUser? to) => WillUpdate?.Invoke(from, to);

        public void RaiseUpdated(IUser? from, IUser? to) => Updated?.Invoke(from, to);
    }
}
