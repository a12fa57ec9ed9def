namespace Rackmoor;

/// <summary>Keeps the pointer off the match while it must not be touched. It lies beside a <see cref="NonDrawingGraphic"/> over all.</summary>
public sealed class InputBlocker : SceneComponent
{
    /// <summary>Above the match's controls, below the popups.</summary>
    public const int Order = 5;

    private readonly IReadOnlyVariable<bool> blockGameplayInput = MatchVariables.Instance.blockGameplayInput;

    protected override void OnEnable()
    {
        this.Follow(blockGameplayInput, Block);
        Block(blockGameplayInput.Value);
    }

    private void Block(bool isBlocked) => GetComponent<NonDrawingGraphic>()?.IsHitTarget = isBlocked;
}
