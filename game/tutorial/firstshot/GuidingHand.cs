using System.Numerics;

namespace Rackmoor;

/// <summary>A hand that plays a movement of the mouse to the player: it is smaller while it presses.</summary>
public sealed class GuidingHand : SceneComponent
{
    private const float FadeTime = 0.15f;
    private const float PressedScale = 0.84f;

    /// <summary>More of it would lead it off a control that lies at the lower edge.</summary>
    private const float SeenShare = 0.6f;

    private float press;

    public bool IsPressing { get; set; }

    /// <summary>In pixels; null while there is nothing to show.</summary>
    public Vector2? Place { get; set; }

    private CanvasGroup CanvasGroup => this.GetOrAddComponent<CanvasGroup>();

    protected override void OnEnable() => CanvasGroup.Alpha = press = 0;

    protected override void OnLateUpdate()
    {
        var step = Application.Time.DeltaTime / FadeTime;
        press = Math.Clamp(press + (IsPressing ? step : -step), 0, 1);
        CanvasGroup.Alpha = Math.Clamp(CanvasGroup.Alpha + (Place is null ? -step : step), 0, 1);
        Transform.LocalScale = new(float.Lerp(1, PressedScale, press));
        if (Place is { } place)
        {
            Transform.Position = new(place, 0);
            UIPointer.KeepInWindow(Node.Rect, SeenShare);
        }
    }
}
