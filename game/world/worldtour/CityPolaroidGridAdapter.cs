namespace Rackmoor;

/// <summary>A card for each city of the world, side by side on a cord.</summary>
public sealed class CityPolaroidGridAdapter : RecyclingList
{
    /// <summary>From one card to the next, at least. In a wide window the cards spread over all of it.</summary>
    private const float LeastStep = 386;

    /// <summary>Of the cord, above the middle of the screen.</summary>
    private const float CordHeight = 218;

    private readonly CityPolaroidData[] citiesData = CityPolaroidData.CreateAll(WorldLayoutService.Instance.WorldLayoutData!);
    private readonly WorldTourFlight flight;

    public CityPolaroidGridAdapter(WorldTourFlight flight)
    {
        this.flight = flight;
        (Horizontal, DefaultItemSize, WheelStep, DecelerationRate) = (true, LeastStep, 2 * LeastStep, 0.45f);
        FirstLiesOnTop = true;
    }

    protected override void OnStart()
    {
        base.OnStart();
        ResetItems(citiesData.Length);
        JumpToItem(FindFirst(), 0.5f, 0.5f);
    }

    protected override void OnLateUpdate()
    {
        var step = Math.Max(LeastStep, Viewport.Rect.Width / citiesData.Length);
        if (Math.Abs(DefaultItemSize - step) > 0.5f)
        {
            DefaultItemSize = step;
            for (var i = 0; i < ItemsCount; i++)
            {
                ResizeItem(i, step);
            }
        }

        base.OnLateUpdate();
    }

    protected override ViewsHolder CreateViewsHolder(int itemIndex) => new CityProgressPolaroidViewsHolder(new SceneNode("City", Place.Centre(LeastStep, 0))
    {
        new SceneNode("Cord", new RectTransform { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), SizeDelta = new(0, 30), AnchoredPosition = new(0, CordHeight + 8) }) { new Image { Picture = new Cord(), IsHitTarget = false } },
        CityProgressPolaroid.Create(CordHeight),
    }.Enter(Content!.Node));

    protected override void UpdateViewsHolder(ViewsHolder holder) => ((CityProgressPolaroidViewsHolder)holder).Polaroid.Setup(citiesData[holder.ItemIndex], flight);

    /// <summary>The first city with a reward, or else the one in which the player is.</summary>
    private int FindFirst()
    {
        var reward = Array.FindIndex(citiesData, city => city.HasReward);
        return reward >= 0 ? reward : Math.Max(0, Array.FindLastIndex(citiesData, city => city.Progress.Length > 0));
    }
}

public sealed class CityProgressPolaroidViewsHolder(SceneNode root) : ViewsHolder(root)
{
    public CityProgressPolaroid Polaroid { get; } = root.GetComponentInChildren<CityProgressPolaroid>(includeInactive: true)!;
}
