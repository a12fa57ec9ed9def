using System.Numerics;

namespace Rackmoor;

/// <summary>A hand that shows what to click. It follows its target, and hides while there is none.</summary>
public sealed class UIPointer(UITag targetTag) : SceneComponent
{
    private const float Size = 112;
    private const float FadeTime = 0.1f;
    private const float Beat = 1.2f;

    /// <summary>Where its fingertips lie, from the target's middle and in sizes of the target.</summary>
    public Vector2 pointerOffsetAnchor = new(0.08f, -0.42f);

    private double start;

    private CanvasGroup CanvasGroup => this.GetOrAddComponent<CanvasGroup>();

    public static SceneNode Create(UITag targetTag) => CreateHand(new UIPointer(targetTag));

    /// <param name="mover">Places its fingertips.</param>
    public static SceneNode CreateHand(SceneComponent mover)
    {
        var hand = new SceneNode("Hand", Place.Centre(Size, Size)) { new Image { Picture = new PointingHand(), IsHitTarget = false }, mover };
        hand.Rect.Pivot = new(0.55f, 0.88f);
        return hand;
    }

    /// <summary>Below a thing at the window's lower edge there is no room for a hand.</summary>
    /// <param name="hand">It may have to move up.</param>
    /// <param name="share">How much of it has to be seen.</param>
    public static void KeepInWindow(RectTransform hand, float share = 1)
    {
        var room = hand.LocalPosition.Y - hand.Pivot.Y * Size * share - ((RectTransform)hand.Parent!).Rect.Y;
        hand.LocalPosition += new Vector3(0, MathF.Max(0, -room), 0);
    }

    protected override void OnEnable()
    {
        start = Application.Time.Now;
        CanvasGroup.Alpha = 0;
        Point();
    }

    protected override void OnLateUpdate() => Point();

    private void Point()
    {
        if (UIMark.Find(targetTag) is not RectTransform target)
        {
            CanvasGroup.Alpha = 0;
            return;
        }

        Transform.Position = target.ToWorld(new(target.Rect.Centre + pointerOffsetAnchor * target.Rect.Size, 0));

        KeepInWindow(Node.Rect);
        var time = (float)(Application.Time.Now - start);
        CanvasGroup.Alpha = Math.Min(1, time / FadeTime);

        // Smaller while it presses.
        Transform.LocalScale = new(0.93f + 0.07f * MathF.Cos(MathF.Tau * time / Beat));
    }
}
