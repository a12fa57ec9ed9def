namespace Rackmoor;

/// <summary>Clears the stage while the player looks at a prize that he fetches: it came from there.</summary>
public sealed class StageForPrize : SceneComponent
{
    private static StateIdentifier Reward => StateIdentifier.StarRoadRewardState;

    protected override void OnEnable()
    {
        StateMachine.SubscribeToStateEntered(Reward, Clear);
        StateMachine.SubscribeToStateExit(Reward, Fill);
    }

    protected override void OnDisable()
    {
        StateMachine.UnsubscribeToStateEnter(Reward, Clear);
        StateMachine.UnsubscribeToStateExit(Reward, Fill);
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
