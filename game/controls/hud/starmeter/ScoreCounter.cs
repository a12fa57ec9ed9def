namespace Rackmoor;

/// <summary>Counts the score up to what it is now. Belongs beside its <see cref="ScrollingNumberAnimation"/>.</summary>
public sealed class ScoreCounter(IReadOnlyVariable<int> score) : SceneComponent
{
    protected override void OnEnable()
    {
        Show();
        this.Follow(score, Scroll);
        GameplayService.Instance.OnMatchPreparedEvent += Show;
        AtEnd(() => GameplayService.Instance.OnMatchPreparedEvent -= Show);
    }

    /// <summary>A new match does not count down from the score of the last one.</summary>
    private void Show() => GetComponent<ScrollingNumberAnimation>()!.Initialize(score.Value);

    private void Scroll(int newScore) => GetComponent<ScrollingNumberAnimation>()!.TriggerScrollNumberAnimation(newScore);
}
