namespace Rackmoor;

/// <summary>How many crowns the player has, on a small plate.</summary>
public sealed class PlayerCrowsCountDisplayGUI : SceneComponent
{
    private readonly Label displayText = new() { Style = TextStyles.Counter with { Size = 23 }, MinSize = 14 };

    private static CrownsService Crowns => CrownsService.Instance;

    public static SceneNode Create(RectTransform place)
    {
        var display = new PlayerCrowsCountDisplayGUI();
        var height = place.SizeDelta.Y;
        return new("Crowns", place)
        {
            new Image { Picture = new CounterPill(), IsHitTarget = false },
            display,
            new SceneNode("Icon", Place.At(0, 0.5f, height + 6, height + 6, 3, 1)) { new Image { Picture = Icons.Crown, IsHitTarget = false } },
            new SceneNode("Text", Place.Fill(left: height + 4, right: 8)) { display.displayText },
        };
    }

    protected override void OnWake()
    {
        Crowns.OnCrownEarnedEvent += Show;
        Crowns.OnCrownsGivenEvent += Show;
        AtEnd(() => Crowns.OnCrownEarnedEvent -= Show);
        AtEnd(() => Crowns.OnCrownsGivenEvent -= Show);
        Show();
    }

    private void Show(int level) => Show();

    private void Show() => displayText.Text = $"{Crowns.TotalEarnedCrowns}";
}
