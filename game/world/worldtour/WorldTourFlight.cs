namespace Rackmoor;

/// <summary>Coins that fly from a card to the counter. Meanwhile a click anywhere ends what is shown.</summary>
public sealed class WorldTourFlight : SceneComponent
{
    /// <summary>Whoever clicks so soon after the start, in seconds, has clicked twice.</summary>
    private const float SkipDelay = 0.4f;

    private readonly ParticleSystem burst = new() { Effect = FlyingRewards.Burst, PlaysAtOnce = false };
    private readonly NonDrawingButton skipButton = new();
    private readonly ItemsMoveWithEmphasisAnimation coins = FlyingRewards.Create(Icons.Coin, new(130, 75));

    private Action? skip;
    private double startTime;

    /// <param name="counter">There the coins arrive.</param>
    public static SceneNode Create(SceneNode counter)
    {
        var flight = new WorldTourFlight();
        var icon = counter.FindChild("Icon")!;
        icon.Add(new SceneNode("Burst", Place.Centre(10, 10)) { flight.burst, new ParticleGraphic() });
        flight.coins.endPosition = icon.Rect;
        return new("Coins", Place.Fill()) { new NonDrawingGraphic(), flight.skipButton, flight, flight.coins };
    }

    /// <param name="count">So many coins.</param>
    /// <param name="from">Where they come from.</param>
    /// <param name="onSkip">The player doesn't want to wait.</param>
    public void Fly(int count, RectTransform from, Action onSkip)
    {
        (skip, startTime) = (onSkip, Application.Time.Now);
        skipButton.SetEnabled(true);
        coins.startPosition = from;
        coins.StartAnimation(count, null, onItemArrival: () => burst.Play());
    }

    public void End()
    {
        skip = null;
        skipButton.SetEnabled(false);
        coins.StopAnimation(callOnFinished: true);
    }

    protected override void OnStart()
    {
        skipButton.onClicked += _ => Skip();
        skipButton.SetEnabled(skip is not null);
    }

    private void Skip()
    {
        if (Application.Time.Now - startTime > SkipDelay)
        {
            skip?.Invoke();
        }
    }
}
