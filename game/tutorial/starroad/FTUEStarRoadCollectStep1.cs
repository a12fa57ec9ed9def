namespace Rackmoor;

/// <summary>Shows the way to the star road. It is over as soon as the player is there.</summary>
public sealed class FTUEStarRoadCollectStep1 : FTUEPopupStep
{
    private const int End = 2;

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        if (StateIdentifier.StarRoadState.IsOpen())
        {
            OnStarRoadEnter();
        }
    }

    /// <summary>It stays until the road lies over it: else the map would flash up in between.</summary>
    public override void HideStep(Action? onEnd) => onEnd?.Invoke();

    protected override void OnEnable() => this.Follow(StarRoadSystem.Instance!.startEvent, OnStarRoadEnter);

    private void OnStarRoadEnter() => GoToStep(End);
}
