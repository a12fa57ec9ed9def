namespace Rackmoor;

/// <summary>Waves, rests for a moment, and waves again.</summary>
internal sealed class Waving : SceneComponent
{
    protected override void OnUpdate()
    {
        var now = Application.Time.Now;
        Transform.LocalAngle = (float)(4.5 * Math.Max(0, Math.Sin(1.5 * now)) * Math.Sin(9 * now));
    }
}
