namespace Rackmoor;

/// <summary>Counts the score up to what it is now. Belongs beside its <see cref="ScrollingNumberAnimation"/>.</summary>
public sealed class ScoreCounter(IntVariable score) : SceneComponent
{
    protected override void OnEnable()
    {
        GetComponent<ScrollingNumberAnimation>()!.Initialize(score.Value);
        score.OnValueSet += Scroll;
    }

    protected override void OnDisable() => score.OnValueSet -= Scroll;

    private void Scroll(int newScore) => GetComponent<ScrollingNumberAnimation>()!.TriggerScrollNumberAnimation(newScore);
}
