namespace Rackmoor;

/// <summary>How the player looks.</summary>
public sealed class AvatarVariables
{
    private static readonly PerGame<AvatarVariables> instance = new(() => Application.Assets.LoadAll(new AvatarVariables()));

    public static AvatarVariables Instance => instance.Value;

    /// <summary>A fox at each start.</summary>
    [WrittenByOthers]
    public readonly SpriteVariable currentAvatar = new() { initialValue = Animals.Create("fox", Icons.Fox) };
}
