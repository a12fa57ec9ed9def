using System.Numerics;

namespace Rackmoor;

/// <summary>Banks of clouds from edge to edge. They close from both sides while the haze behind them fades in, and never stand quite still.</summary>
public sealed class CloudCover(Image haze) : SceneComponent
{
    private const float Drift = 9;

    /// <summary>Beyond a bank's reach, until nothing of it is left on the screen, as a share of the width.</summary>
    private const float WayOut = 0.2f;

    private static readonly Color LitSide = Color.Hex("#FFFBEE");
    private static readonly Color ShadySide = Color.Hex("#DCDDFF");

    private readonly List<(RectTransform Place, float Way, float Phase)> banks = [];

    public static SceneNode Create(Image haze)
    {
        var cover = new CloudCover(haze);
        var clouds = new SceneNode("Clouds", Place.Fill()) { haze, cover };

        // The far ones meet in the middle; the near ones stay outside, like a gate.
        clouds.Add(cover.CreateBanks(CloudPuff.Far, 125, 0.5f));
        clouds.Add(cover.CreateBanks(CloudPuff.Middle, 150, 0.27f));
        clouds.Add(cover.CreateBanks(CloudPuff.Near, 190, 0.1f));
        clouds.Add(cover.CreateSmallCloud(250, -470, 210, false));
        clouds.Add(cover.CreateSmallCloud(210, 430, 150, true));
        clouds.Add(cover.CreateSmallCloud(256, 300, -250, true));
        return clouds;
    }

    protected override void OnWake() => OnUpdate();

    protected override void OnUpdate()
    {
        var (time, rest) = ((float)Application.Time.Now, 1 - haze.Color.A);
        foreach (var (place, way, phase) in banks)
        {
            place.AnchoredPosition = new(way * place.Rect.Width * rest * rest + Drift * MathF.Sin(time * 0.8f + phase), Drift / 2 * MathF.Cos(time * 0.6f + phase));
        }
    }

    /// <param name="puff">What they are made of.</param>
    /// <param name="radius">Of one puff.</param>
    /// <param name="reach">How far they come in, as a share of the screen.</param>
    private IEnumerable<SceneNode> CreateBanks(CloudPuff puff, float radius, float reach)
    {
        foreach (var isRight in (bool[])[false, true])
        {
            var bank = new SceneNode("Bank", Place.Fill());
            banks.Add((bank.Rect, (reach + WayOut) * (isRight ? 1 : -1), banks.Count * 1.7f));
            var random = new Random(banks.Count);
            var (across, down) = (radius * 1.05f / 1600, radius * 0.74f / 900);
            for (var y = 1.1f; y > -0.15f; y -= down)
            {
                // From the outside in: the inmost puff lies on top, with small ones around its edge.
                var edge = reach + 0.03f * MathF.Sin(y * 6 + banks.Count) + Around(0.05f);
                for (var x = edge - MathF.Ceiling((edge + 0.05f) / across) * across; x < edge - across / 2; x += across)
                {
                    Add(new(x + Around(0.02f), y + Around(0.03f)), 0.95f + Around(0.2f));
                }

                var (last, size) = (new Vector2(edge, y + Around(0.03f)), 0.9f + Around(0.25f));
                foreach (var angle in (float[])[1.1f, 0.35f, -0.45f])
                {
                    Add(last + new Vector2(MathF.Cos(angle) / 1600, MathF.Sin(angle) / 900) * radius * size * 0.86f, 0.42f + Around(0.09f));
                }

                Add(last, size);
            }

            float Around(float most) => most * (2 * random.NextSingle() - 1);

            void Add(Vector2 at, float share) => bank.Add(CreatePuff(puff, isRight ? at with { X = 1 - at.X } : at, 2 * radius * share));

            yield return bank;
        }
    }

    private SceneNode CreateSmallCloud(float size, float x, float y, bool isRight)
    {
        var cloud = new SceneNode("Small cloud", Place.Fill()) { new SceneNode("Cloud", Place.Centre(size, size, x, y)) { new Image { Picture = new ImageFile("map/cloud.webp"), IsHitTarget = false } } };
        banks.Add((cloud.Rect, isRight ? 1 : -1, banks.Count * 1.7f));
        return cloud;
    }

    private static SceneNode CreatePuff(CloudPuff puff, Vector2 place, float size)
    {
        // One painting serves all of a kind.
        var painted = puff.Size;
        var transform = new RectTransform { AnchorMin = place, AnchorMax = place, SizeDelta = new(painted), LocalScale = new(size / painted) };
        var light = Color.Lerp(LitSide, ShadySide, Math.Clamp((place.X + 1 - place.Y) / 2, 0, 1));
        return new("Puff", transform) { new Image { Picture = puff, Color = light, IsHitTarget = false } };
    }
}
