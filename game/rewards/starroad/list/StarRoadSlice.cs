namespace Rackmoor;

/// <summary>
/// A stretch of the star road: from the prize before to a prize of its own, which stands at its right end. The first and the
/// last one only end the road.
/// </summary>
public sealed class StarRoadSlice : SceneComponent
{
    public const float Width = 320;

    /// <summary>Of the road's bar, above the middle of the screen.</summary>
    public const float BarHeight = -236;

    private const float BarThickness = 38;

    private readonly RectTransform fill = Place.Fill();
    private readonly Image fillBand = new();
    private readonly Label starCount = new() { Style = TextStyles.Speech with { Size = 36 }, MinSize = 20 };
    private readonly SceneNode bar;
    private readonly SceneNode currStarsIndicator;
    private readonly SceneNode leftBorder;
    private readonly SceneNode rightBorder;

    private StarRoadSlice()
    {
        currStarsIndicator = new("Stars", new RectTransform { Pivot = new(0.5f, 1), SizeDelta = new(126, 62), AnchoredPosition = new(0, -52) })
        {
            new Image { Picture = new StarBalloon() },
            new SceneNode("Icon", Place.At(0, 0.5f, 46, 46, 12)) { new Image { Picture = Icons.Star } },
            new SceneNode("Text", Place.Fill(60, 0, 10)) { starCount },
        };
        bar = new("Bar", AcrossSlice())
        {
            new Image { Picture = new RoadBand(IsFilled: false) },
            new SceneNode("Fill", fill) { fillBand },
            currStarsIndicator,
        };
        (leftBorder, rightBorder) = (StarRoadProgressBarBorder.Create(isLeft: true, BarHeight, BarThickness), StarRoadProgressBarBorder.Create(isLeft: false, BarHeight, BarThickness));
    }

    public StarRoadPrizeStand Stand { get; } = new();

    public static SceneNode Create()
    {
        var slice = new StarRoadSlice();
        return new("Slice", Place.Centre(Width, 0)) { slice, slice.bar, slice.leftBorder, slice.rightBorder, slice.Stand.Compose(BarHeight) };
    }

    public void SetLeftProgressBarBorder(bool isFilled) => ShowEnd(leftBorder, isFilled);

    public void SetRightProgressBarBorder(bool isFilled) => ShowEnd(rightBorder, isFilled);

    /// <param name="prize">Stands at its end.</param>
    /// <param name="before">The stars of the prize before; null for the first prize.</param>
    /// <param name="total">The player's stars.</param>
    public void ShowPrize(StarRoadPrize prize, int? before, int total)
    {
        ShowParts(bar, Stand.Node);
        var from = before ?? 0;
        var isReached = total >= prize.minStarsToUnlock;
        SetProgressBarNormalizedValue(isReached ? 1 : total <= from ? 0 : (float)(total - from) / (prize.minStarsToUnlock - from));

        // A player who stands on a prize has the balloon there, and not at the start of the next stretch.
        currStarsIndicator.IsActive = total == prize.minStarsToUnlock || (!isReached && (total > from || (total == 0 && before is null)));
        starCount.Text = $"{total}";
        Stand.Show(prize, isReached, isNext: !isReached && total >= from);
    }

    private void SetProgressBarNormalizedValue(float value)
    {
        fill.Node.IsActive = value > 0;
        fill.AnchorMax = new(value, 1);
        (fill.OffsetMin, fill.OffsetMax) = (new(0, 3), new(0, -3));
        fillBand.Picture = new RoadBand(IsFilled: true, HasRightEnd: value < 1);
        var indicator = currStarsIndicator.Rect;
        indicator.AnchorMin = indicator.AnchorMax = new(value, 0.5f);
    }

    private void ShowEnd(SceneNode end, bool isFilled)
    {
        ShowParts(end);
        end.GetComponent<StarRoadProgressBarBorder>()!.SetFilled(isFilled);
    }

    private void ShowParts(params ReadOnlySpan<SceneNode> shown)
    {
        foreach (var part in Node.Children)
        {
            part.IsActive = shown.Contains(part);
        }
    }

    private static RectTransform AcrossSlice() => new() { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), SizeDelta = new(0, BarThickness), AnchoredPosition = new(0, BarHeight) };
}
