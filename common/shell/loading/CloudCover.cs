namespace Rackmoor;

/// <summary>Banks of clouds that close from both sides, over all of the object that holds them. They never stand quite still.</summary>
/// <param name="getClosed">How far they are closed: 0 leaves the view free.</param>
public sealed class CloudCover(Func<float> getClosed) : SceneComponent
{
    private const float Drift = 9;

    /// <summary>So much higher than the view, for the drift.</summary>
    private const float Overhang = 20;

    private readonly List<(RectTransform Place, float Way, float Phase)> banks = [];

    public static SceneNode Create(Func<float> getClosed)
    {
        var cover = new CloudCover(getClosed);
        var clouds = new SceneNode("Clouds", Place.Centre(CloudBank.View.X, CloudBank.View.Y)) { cover };

        // The far ones meet in the middle; the near ones stay outside, like a gate.
        foreach (var (puff, reach) in new[] { (CloudPuff.Far, 800f), (CloudPuff.Middle, 430f), (CloudPuff.Near, 160f) })
        {
            clouds.Add(cover.CreateBank(new(puff, reach, IsRight: false, cover.banks.Count)));
            clouds.Add(cover.CreateBank(new(puff, reach, IsRight: true, cover.banks.Count)));
        }

        return clouds;
    }

    protected override void OnWake() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        var view = Node.Parent!.Rect.Rect.Size / CloudBank.View;
        Transform.LocalScale = new(MathF.Max(view.X, view.Y));
        var (time, open) = ((float)Application.Time.Now, 1 - getClosed());
        foreach (var (place, way, phase) in banks)
        {
            place.AnchoredPosition = new(way * open + Drift * MathF.Sin(time * 0.8f + phase), Drift / 2 * MathF.Cos(time * 0.6f + phase));
        }
    }

    private SceneNode CreateBank(CloudBank bank)
    {
        var side = bank.IsRight ? 1 : -1;
        var image = new SceneNode("Image", Place.At(bank.IsRight ? 1 : 0, 0.5f, bank.Width, CloudBank.View.Y + Overhang, side * Drift)) { new Image { Picture = bank, IsHitTarget = false } };
        var node = new SceneNode("Bank", Place.Fill()) { image };
        banks.Add((node.Rect, side * bank.Width, banks.Count * 1.7f));
        return node;
    }
}
