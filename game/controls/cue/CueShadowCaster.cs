using System.Numerics;

namespace Rackmoor;

/// <summary>Keeps the cue's shadow away from the lamp however the cue is turned, and fades it with the cue.</summary>
public sealed class CueShadowCaster : SceneComponent
{
    public required SpriteRenderer caster;

    protected override void OnLateUpdate()
    {
        Transform.Position = caster.Transform.Position + new Vector3(CueShadow.Offset * BallMotions.Radius, 0);
        GetComponent<SpriteRenderer>()?.Color = Color.White.WithAlpha(caster.Color.A);
    }
}
