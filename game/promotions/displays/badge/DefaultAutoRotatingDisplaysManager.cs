using System.Collections;

namespace Korvelin.PromoSystem;

/// <summary>Lets each display come and go by its own animation.</summary>
public sealed class DefaultAutoRotatingDisplaysManager : SceneComponent
{
    public const string EntranceTrigger = "EntranceTrigger";
    public const string ExitTrigger = "ExitTrigger";

    /// <summary>An animator sets it when the display has left.</summary>
    public const string ExitEnded = "ExitEnded";

    public void ShowDisplay(SceneNode newDisplayHolder)
    {
        newDisplayHolder.IsActive = true;
        newDisplayHolder.GetComponent<Animator>()!.SetTrigger(EntranceTrigger);
    }

    /// <summary>Ends when it has left.</summary>
    public IEnumerator RemoveDisplay(SceneNode displayHolder)
    {
        var animator = displayHolder.GetComponent<Animator>()!;
        animator.SetTrigger(ExitTrigger);
        while (displayHolder.Exists() && !animator.GetBool(ExitEnded))
        {
            yield return null;
        }
    }
}

/// <summary>Belongs to the state in which a display leaves.</summary>
public sealed class ExitStateMachine : StateBehaviour
{
    protected override void OnExit(Animator animator) => animator.SetBool(DefaultAutoRotatingDisplaysManager.ExitEnded, true);
}
