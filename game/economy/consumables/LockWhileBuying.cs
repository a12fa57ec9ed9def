namespace Rackmoor;

/// <summary>Switches the button beside it off until its purchase answers.</summary>
public sealed class LockWhileBuying(ConsumableProductCommand command) : SceneComponent
{
    protected override void OnEnable()
    {
        this.Follow(command.IsBuying, Lock);
        Lock(command.IsBuying.Value);
    }

    private void Lock(bool isBuying) => GetComponent<Button>()!.Interactable = !isBuying;
}
