namespace Korvelin.User;

public interface IUserService
{
    /// <summary>Null until there is a session with the server.</summary>
    IUser? User { get; set; }
}
