namespace Korvelin.User;

/// <summary>Somebody whom the game's server knows.</summary>
public interface IUser
{
    string? UserId { get; }

    string? UserDisplayName { get; }

    /// <summary>With this he proves who he is when he asks for his data.</summary>
    string? GdprToken { get; }
}
