using System.Collections;

namespace Rackmoor;

/// <summary>A flying coin that turns over soon after it has left.</summary>
public sealed class RotateCoinAnimationWithEmphasis : ItemMoveWithEmphasis
{
    public required Animator animator;
    public float animationDelay = 0.15f;

    protected override void StartedFirstMove() => StartRoutine(Rotate());

    private IEnumerator Rotate()
    {
        yield return new WaitForSeconds(animationDelay);
        animator.SetTrigger("Rotate");
    }
}
