namespace Rackmoor;

/// <summary>Says, as long as the player holds the cue, that letting go would do nothing.</summary>
public sealed class CancelSign(InGameCuePowerController slider, SceneNode sign) : SceneComponent
{
    protected override void OnWake() => sign.IsActive = false;

    protected override void OnLateUpdate() => sign.IsActive = slider.WouldCancel;
}
