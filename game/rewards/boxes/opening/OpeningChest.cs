using System.Numerics;

namespace Rackmoor;

/// <summary>An open chest in its parts. Its lids can shrink to nothing at their hinge, and light comes from inside.</summary>
public static class OpeningChest
{
    public const string Lid = "Lid";
    public const string OpenLid = "Open lid";
    public const string Glow = "Glow";

    /// <summary>Where its parts lie, as shares of the size: the rim from the middle up, the foot from the lower edge.</summary>
    private const float Rim = -0.02f;
    private const float Foot = 0.07f;

    /// <param name="chest">Its colour.</param>
    /// <param name="size">Of the square in which it stands.</param>
    /// <param name="place">Of its foot, on which it grows and shrinks.</param>
    public static SceneNode Create(Chest chest, float size, Vector2 place) => new("Chest", new RectTransform { SizeDelta = new(size), Pivot = new(0.5f, Foot), AnchoredPosition = place })
    {
        Hinged(OpenLid, chest.OpenLid, size, 1),
        new SceneNode(Glow, Place.Centre(size, size, 0, size * Rim))
        {
            new CanvasGroup(),
            new SceneNode("Wide", Place.Centre(size * 0.98f, size * 0.8f)) { Show(new SoftGlow(Color.Hex("#FFC93A"))) },
            new SceneNode("Core", Place.Centre(size * 0.54f, size * 0.14f, 0, size * 0.03f)) { Show(new SoftLight(SoftLight.Gold, size * 0.13f)) },
        },
        new SceneNode("Front", Place.Fill()) { Show(chest.Front) },
        Hinged(Lid, chest.Lid, size, 0),
    };

    private static SceneNode Hinged(string name, Picture picture, float size, float height) =>
        new(name, new RectTransform { SizeDelta = new(size, 0), AnchoredPosition = new(0, size * Rim), LocalScale = new(1, height, 1) })
        {
            new SceneNode("Picture", Place.Centre(size, size, 0, -size * Rim)) { Show(picture) },
        };

    private static KVShinyImage Show(Picture picture) => new() { Picture = picture, IsHitTarget = false };
}
