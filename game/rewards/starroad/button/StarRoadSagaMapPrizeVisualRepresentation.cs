/*
 * Turns a prize into a sprite on the map's button. CreateBlueprints pairs each prize name with a
 * factory: the first three build the base component, infinite_lives the derived one, which also
 * writes a text. SetPrize looks up the reward's visual data and hands it to Show, the step that
 * the derived class extends.
 */
namespace Rackmoor;

/// <summary>A prize as the map's button shows it.</summary>
public class StarRoadSagaMapPrizeVisualRepresentation : SceneComponent
{
    private readonly Image picture = new() { IsHitTarget = false };

    /// <summary>By the names that the table of prizes uses.</summary>
    public static Blueprint[] CreateBlueprints() =>
    [
        .. new[] { "coins", "booster", "cue" }.Select(name => new Blueprint(name, () => Compose(new StarRoadSagaMapPrizeVisualRepresentation()))),
        new("infinite_lives", () => Compose(new StarRoadSagaMapInfiniteLivesPrizeVisualRepresentation())),
    ];

    public virtual void SetPrize(StarRoadPrize prize) => Show(RewardService.Instance.GetRewardVisualDataForProductID(prize.qelProductId, prize.quantity, prize.qelBundleKey));

    protected virtual void Show(RewardVisualData visual) => picture.Sprite = visual.sprite;

    private static SceneNode Compose(StarRoadSagaMapPrizeVisualRepresentation representation) => new("Prize", Place.Fill()) { representation.picture, representation };
}

public sealed class StarRoadSagaMapInfiniteLivesPrizeVisualRepresentation : StarRoadSagaMapPrizeVisualRepresentation
{
    private readonly Label durationText = new() { Style = TextStyles.Heading(24, Color.White, Color.Hex("#7A1030")), MinSize = 14 };

    /// <summary>
    /// Added on waking because Compose builds the node the same way for both classes and puts only
    /// the picture into it.
    /// </summary>
    protected override void OnWake() => Node.Add(new SceneNode("Time", Place.At(1, 0, 54, 30, 10, -4)) { durationText });

    protected override void Show(RewardVisualData visual)
    {
        base.Show(visual);
        durationText.Text = visual.iconText;
    }
}
