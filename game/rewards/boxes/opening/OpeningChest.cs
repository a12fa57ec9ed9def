namespace Rackmoor;

/// <summary>A chest in its parts. Its lids grow out of their hinge, and light comes from inside.</summary>
public static class OpeningChest
{
    public const string Lid = "Lid";
    public const string OpenLid = "Open lid";
    public const string Glow = "Glow";

    /// <summary>Where the rim lies, as a share of the size from the middle up.</summary>
    public const float Rim = -0.02f;

    /// <param name="chest">Its colour.</param>
    /// <param name="size">Of the square in which it stands.</param>
    /// <param name="y">Of the middle.</param>
    public static SceneNode Create(Chest chest, float size, float y = 0) => new("Chest", Place.Centre(size, size, 0, y))
    {
        Hinged(OpenLid, chest.OpenLid, size),
        new SceneNode(Glow, Place.Centre(size * 0.86f, size * 0.66f, 0, size * Rim)) { Show(new SoftGlow(Color.Hex("#FFF0A8"))) },
        new SceneNode("Front", Place.Fill()) { Show(chest.Front) },
        Hinged(Lid, chest.Lid, size),
    };

    /// <summary>Grows about the rim, whatever its height.</summary>
    private static SceneNode Hinged(string name, Picture picture, float size) => new(name, Place.Centre(size, 0, 0, size * Rim))
    {
        new SceneNode("Picture", Place.Centre(size, size, 0, -size * Rim)) { Show(picture) },
    };

    private static Image Show(Picture picture) => new() { Picture = picture, IsHitTarget = false };
}
