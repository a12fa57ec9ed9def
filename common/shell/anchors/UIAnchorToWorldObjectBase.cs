using System.Numerics;

namespace Rackmoor;

/// <summary>Keeps an interface element over something in the world, and within a part of the screen.</summary>
public abstract class UIAnchorToWorldObjectBase : SceneComponent
{
    /// <summary>Sees the object in the world.</summary>
    public required Camera worldTargetCamera;
    public Constrains constrains;
    public Axis axisSettings;

    /// <summary>Added at the end, also beyond the edges of the area.</summary>
    public Vector3 localPositionOffset;
    public bool onlyUpdateOnce;

    private Vector2? lastUpdatedPosition;

    protected Transform? WorldObjectToAnchorTo { get; private set; }

    private RectTransform Parent => (RectTransform)Transform.Parent!;

    protected void SetWorldTarget(Transform? target) => WorldObjectToAnchorTo = target;

    protected virtual void UpdateAnchorPosition(Vector2 position)
    {
        var place = ConstrainPosition(position) + new Vector2(localPositionOffset.X, localPositionOffset.Y);
        var before = Transform.LocalPosition;
        Transform.LocalPosition = new(axisSettings.KeepLocalX ? before.X : place.X, axisSettings.KeepLocalY ? before.Y : place.Y, localPositionOffset.Z);
    }

    protected override void OnLateUpdate()
    {
        if (WorldObjectToAnchorTo is not { } target || !target.Node.Exists() || (onlyUpdateOnce && lastUpdatedPosition is not null))
        {
            return;
        }

        // What stays where it is on the screen is left alone: an animation may move the element meanwhile.
        var position = ConvertWorldToUIPosition(target.Position);
        if (lastUpdatedPosition is not { } last || Vector2.DistanceSquared(last, position) > 1e-6f)
        {
            lastUpdatedPosition = position;
            UpdateAnchorPosition(position);
        }
    }

    /// <summary>Where a point of the world shows, in the space of the element's parent.</summary>
    protected Vector2 ConvertWorldToUIPosition(Vector3 position)
    {
        var pixel = worldTargetCamera.WorldToScreen(position);
        var canvas = Node.GetComponentInParent<Canvas>()!.Root;
        return Parent.ScreenToLocal(new(pixel.X, pixel.Y), canvas.Mode == CanvasMode.Overlay ? null : canvas.Camera);
    }

    /// <summary>Moves the element back to where it lies within the area. One that is too large lies evenly over both ends.</summary>
    protected Vector2 ConstrainPosition(Vector2 place)
    {
        if (constrains.ConstrainRectTransform is not { } area)
        {
            return place;
        }

        var at = area.ToLocal(Parent.ToWorld(new(place, 0)));
        var own = Node.Rect.Rect;
        var min = new Vector2(at.X, at.Y) + own.Min - new Vector2(constrains.LeftPadding, constrains.DownPadding);
        var max = new Vector2(at.X, at.Y) + own.Max + new Vector2(constrains.RightPadding, constrains.TopPadding);
        return place + Vector2.Max(Vector2.Zero, area.Rect.Min - min) + Vector2.Min(Vector2.Zero, area.Rect.Max - max);
    }

    /// <param name="ConstrainRectTransform">The element stays within it; null lets it go anywhere.</param>
    /// <param name="LeftPadding">So much farther from the left edge, in units.</param>
    public readonly record struct Constrains(
        RectTransform? ConstrainRectTransform, float LeftPadding = 0, float RightPadding = 0, float TopPadding = 0, float DownPadding = 0);

    /// <summary>The directions in which the element doesn't follow.</summary>
    public readonly record struct Axis(bool KeepLocalX = false, bool KeepLocalY = false);
}
