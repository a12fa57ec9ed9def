namespace Korvelin.User;

public sealed class DefaultUserService : DataAsset, IUserService, IServiceImplementation
{
    private IUser? user;

    /// <summary>Only another id makes another user: with the same one nothing changes, not even the name.</summary>
    public IUser? User
    {
        get => user;
        set
        {
            var from = user;
            if (from?.UserId == value?.UserId)
            {
                return;
            }

            UserService.SignalUserWillUpdate(from, value);
            user = value;
            UserService.SignalUserUpdated(from, value);
        }
    }

    public void SetSelfAsImplementation() => UserService.Implementation = this;

    public void OnSetAsImplementation(object? previousImplementation)
    {
    }

    public void OnRemovedAsImplementation()
    {
    }
}
