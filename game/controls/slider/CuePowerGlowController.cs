/*
 * Fades a glow in once the pull is strong enough to shoot, and colours it from the slider's
 * current force.
 */
namespace Korvelin.Rackmoor.InGame;

/// <summary>A glow round the track whose colour tells the force.</summary>
public sealed class CuePowerGlowController : CuePowerDecoration
{
    public required Image glowImage;
    public Gradient gradient = Gradient.Between(Color.Hex("#3ED06A"), Color.Hex("#FFC62B"), Color.Hex("#FF3B4E"));

    protected override void OnUpdate()
    {
        var isStrongEnough = inGameCuePowerController.HasMinimumForceForValidShoot();
        SetAlpha(isStrongEnough ? 1 : 0, instant: false);
        // Below the minimum the last colour stays while the glow fades out; a reset takes it back
        // to the gradient's start.
        if (isStrongEnough)
        {
            Tint(inGameCuePowerController.CurrentForce);
        }
    }

    protected override void OnCueReset()
    {
        base.OnCueReset();
        Tint(0);
    }

    private void Tint(float force) => glowImage.Color = gradient.Evaluate(force).WithAlpha(glowImage.Color.A);
}
