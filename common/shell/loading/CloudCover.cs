using System.Numerics;

namespace Rackmoor;

/// <summary>Banks of clouds that close from both sides, over all of the object that holds them. They never stand quite still.</summary>
/// <param name="getClosed">How far they are closed: 0 leaves the view free.</param>
public sealed class CloudCover(Func<float> getClosed) : SceneComponent
{
    private const float Drift = 9;

    /// <summary>So much higher than the view, for the drift.</summary>
    private const float Overhang = 20;

    /// <summary>The far ones all but meet in the middle; their outer parts lie behind the others.</summary>
    private static readonly CloudBank FarBank = new(CloudPuff.Far, 800, IsRight: false, Seed: 0, Hidden: 260);

    private readonly List<(RectTransform Place, float Way, float Phase)> banks = [];

    public static SceneNode Create(Func<float> getClosed)
    {
        var cover = new CloudCover(getClosed);
        var clouds = new SceneNode("Clouds", Place.Centre(CloudBank.View.X, CloudBank.View.Y)) { cover };

        // The near ones stay outside, like a gate.
        foreach (var bank in new[] { FarBank, new(CloudPuff.Middle, 430, IsRight: false, Seed: 0), new(CloudPuff.Near, 160, IsRight: false, Seed: 0) })
        {
            clouds.Add(cover.CreateBank(bank with { Seed = cover.banks.Count }));
            clouds.Add(cover.CreateBank(bank with { Seed = cover.banks.Count, IsRight = true }));
        }

        return clouds;
    }

    /// <summary>The width of what may show between them, in the middle of a view of this size.</summary>
    public static float GetGap(float closed, Vector2 view) =>
        MathF.Min(view.X, GetScale(view) * (CloudBank.View.X - 2 * (FarBank.Closed - Drift - FarBank.Width * (1 - closed))));

    protected override void OnWake() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        Transform.LocalScale = new(GetScale(Node.Parent!.Rect.Rect.Size));
        var (time, open) = ((float)Application.Time.Now, 1 - getClosed());
        foreach (var (place, way, phase) in banks)
        {
            place.AnchoredPosition = new(way * open + Drift * MathF.Sin(time * 0.8f + phase), Drift / 2 * MathF.Cos(time * 0.6f + phase));
        }
    }

    private static float GetScale(Vector2 view) => MathF.Max(view.X / CloudBank.View.X, view.Y / CloudBank.View.Y);

    private SceneNode CreateBank(CloudBank bank)
    {
        var side = bank.IsRight ? 1 : -1;
        var image = new SceneNode("Image", Place.At(bank.IsRight ? 1 : 0, 0.5f, bank.Width - bank.Hidden, CloudBank.View.Y + Overhang, side * (Drift - bank.Hidden))) { new Image { Picture = bank, IsHitTarget = false } };
        var node = new SceneNode("Bank", Place.Fill()) { image };
        banks.Add((node.Rect, side * bank.Width, banks.Count * 1.7f));
        return node;
    }
}
