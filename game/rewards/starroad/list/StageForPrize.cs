namespace Rackmoor;

/// <summary>Clears the stage while the player looks at a prize that he fetches: it came from there.</summary>
public sealed class StageForPrize : SceneComponent
{
    /// <summary>A cue comes out of a box.</summary>
    private static StateIdentifier[] Prizes => [StateIdentifier.StarRoadRewardState, StateIdentifier.BoxRewardFadeOverlay];

    protected override void OnEnable()
    {
        foreach (var prize in Prizes)
        {
            StateMachine.SubscribeToStateEntered(prize, Clear);
            StateMachine.SubscribeToStateExit(prize, Fill);
        }
    }

    protected override void OnDisable()
    {
        foreach (var prize in Prizes)
        {
            StateMachine.UnsubscribeToStateEnter(prize, Clear);
            StateMachine.UnsubscribeToStateExit(prize, Fill);
        }
    }

    private void Clear(StateIdentifier state) => FadeTo(0);

    private void Fill(StateIdentifier state) => FadeTo(1);

    private void FadeTo(float alpha)
    {
        var group = this.GetOrAddComponent<CanvasGroup>();
        group.KillTweens();
        group.FadeTo(alpha, Popup.FadeDuration);
    }
}
