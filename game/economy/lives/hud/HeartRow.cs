namespace Rackmoor;

/// <summary>A form for each life. The next one fills while the player waits for it.</summary>
public sealed class HeartRow : SceneComponent
{
    private const float Width = 560;

    /// <summary>The heart is so much smaller than its form.</summary>
    private const float HeartShare = 0.84f;

    private readonly List<SceneNode> forms = [];

    private static LivesService Service => LivesService.Instance;

    public static SceneNode Create(RectTransform place) => new("Hearts", place) { new HeartRow() };

    protected override void OnWake()
    {
        var (count, middle) = (Service.MaxLives, (Service.MaxLives - 1) / 2f);
        var step = Width / count;
        for (var i = 0; i < count; i++)
        {
            var (side, size) = (i - middle, step * (1.18f - 0.11f * Math.Abs(i - middle)));
            var form = new SceneNode("Form", Place.Centre(size, size, side * step * (1.06f - 0.03f * Math.Abs(side)), -6 * side * side))
            {
                new Image { Picture = Icons.EmptyHeart },
                new SceneNode("Filled", Place.Bottom(0))
                {
                    new RectMask(),
                    new SceneNode("Heart", Place.At(0.5f, 0, size * HeartShare, size * HeartShare, 0, size * (1 - HeartShare) / 2)) { new Image { Picture = Icons.Heart } },
                },
                new SceneNode("Surface", Place.At(0.5f, 0, 0, 6)) { new Image { Picture = new ProgressFill(Color.Hex("#FF8FA0")) } },
            };
            forms.Add(form);
            Node.Add(form);
        }
    }

    protected override void OnUpdate()
    {
        var lives = Service.HasInfiniteLivesModifier ? Service.MaxLives : Service.UsableLives;
        var waited = 1 - (float)(Service.TimeToNextLife.TotalSeconds / Service.RechargeIntervalSeconds);
        for (var i = 0; i < forms.Count; i++)
        {
            Fill(forms[i], i < lives ? 1 : i == lives ? Math.Clamp(waited, 0, 0.97f) : 0);
        }
    }

    private static void Fill(SceneNode form, float share)
    {
        var size = form.Rect.SizeDelta.Y;
        var height = share < 1 ? size * ((1 - HeartShare) / 2 + share * HeartShare) : size;
        form.FindChild("Filled")!.Rect.SizeDelta = new(0, share > 0 ? MathF.Round(height) : 0);

        // Towards its point a heart grows narrow, and above the middle its arcs begin.
        var surface = form.FindChild("Surface")!;
        surface.IsActive = share is > 0.1f and < 0.7f;
        surface.Rect.SizeDelta = new(MathF.Round(size * HeartShare * MathF.Min(0.9f, 1.45f * share)), 6);
        surface.Rect.AnchoredPosition = new(0, MathF.Round(height) - 3);
    }
}
