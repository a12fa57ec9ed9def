using System.Collections.Frozen;
using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>The niche on the left of a deal, its light, and the panel's frame. The deal chooses them by name.</summary>
internal sealed class DealStage : AssetComponent
{
    public static readonly Vector2 Size = new(316, 396);

    private const string City = "city";

    private static readonly ParticleEffect Snow = new()
    {
        Picture = new SoftGlow(Color.White),
        Rate = 11,
        Loops = true,
        Area = new(Size.X / 2, 4),
        Life = new(4, 6),
        Direction = new(250, 290),
        Speed = new(55, 95),
        Size = new(8, 20),
        Colors = new([new(Color.White, 0)], [new(0, 0), new(0.95f, 0.1f), new(0.95f, 0.8f), new(0, 1)]),
    };

    private static readonly ParticleEffect Sparks = Spark.Twinkle(Size * 0.42f, 5);

    /// <summary>Of the panel.</summary>
    public required Image frame;

    public required Graphic rays;

    /// <summary>Of a city. Other deals have a picture in its place.</summary>
    public required SceneNode postcard;

    /// <summary>Falls from the niche's upper edge, or fills it.</summary>
    public required ParticleSystem air;

    private static readonly FrozenDictionary<string, Look> ByName = new Dictionary<string, Look>
    {
        [City] = new(PanelFrame.Blue, Color.Hex("#2F7FEA"), Color.Hex("#FFE9A0"), Sparks, 0),
        ["winter"] = new(new(Color.Hex("#1F9BC9")), Color.Hex("#2A62C9"), Color.Hex("#CFEBFF"), Snow, Size.Y / 2),
        ["help"] = new(PanelFrame.Orange, Color.Hex("#B9471C"), Color.Hex("#FFD25E"), Sparks, 0),
    }.ToFrozenDictionary();

    protected override Task<Sprite?> LoadAsset(string name)
    {
        if (!ByName.TryGetValue(name, out var look))
        {
            return Task.FromResult<Sprite?>(null);
        }

        frame.Picture = look.Frame;
        rays.Color = look.Rays.WithAlpha(0.4f);
        postcard.IsActive = name == City;
        air.Effect = look.Air;
        air.Node.Rect.AnchoredPosition = new(0, look.AirHeight);
        return Task.FromResult<Sprite?>(new(new Niche(look.Wall, 0.5f), Size));
    }

    private sealed record Look(PanelFrame Frame, Color Wall, Color Rays, ParticleEffect Air, float AirHeight);
}
