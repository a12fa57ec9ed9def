using System.Numerics;

namespace Rackmoor;

/// <summary>The cue follows the mouse. Press and pull back for power, let go to shoot.</summary>
public sealed class MouseAim(PracticeShot shot, Camera camera) : SceneComponent, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IDrag
{
    /// <summary>How far the mouse is pulled for a full stroke, in the table's units.</summary>
    private const float FullPull = 60;

    private bool isOver;
    private bool isPulling;
    private Vector2 pressedAt;

    public void OnPointerEnter(PointerEvent pointer) => isOver = true;

    public void OnPointerExit(PointerEvent pointer) => isOver = false;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == InputEvent.LeftButton)
        {
            shot.AimAt(ToTable(pointer.Position));
            pressedAt = ToTable(pointer.Position);
            isPulling = shot.IsAiming;
        }
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (isPulling && pointer.Button == InputEvent.LeftButton)
        {
            shot.Power = Math.Clamp(Vector2.Dot(pressedAt - ToTable(pointer.Position), shot.Direction) / FullPull, 0, 1);
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (isPulling && pointer.Button == InputEvent.LeftButton)
        {
            isPulling = false;
            shot.Shoot();
        }
    }

    protected override void OnUpdate()
    {
        if (isOver && !isPulling && shot.Power == 0)
        {
            shot.AimAt(ToTable(Application.Input.PointerPosition));
        }
    }

    private Vector2 ToTable(Vector2 pixel) => camera.ScreenToWorld(pixel).AsVector2();
}
