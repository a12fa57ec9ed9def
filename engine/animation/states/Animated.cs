using System.Numerics;

namespace Runa;

/// <summary>A number of a scene object, or of one of its components, that animation clips can drive.</summary>
public sealed class Animated
{
    /// <summary>Where it lies in its parent; an interface element seen from its anchors.</summary>
    public static readonly Animated X = Of<Transform>("X", t => PlaceOf(t).X, (t, v) => Move(t, PlaceOf(t) with { X = v }));

    public static readonly Animated Y = Of<Transform>("Y", t => PlaceOf(t).Y, (t, v) => Move(t, PlaceOf(t) with { Y = v }));

    /// <summary>The same in width and height.</summary>
    public static readonly Animated Scale = Of<Transform>("Scale", t => t.LocalScale.X, (t, v) => t.LocalScale = new(v));

    public static readonly Animated ScaleX = Of<Transform>("ScaleX", t => t.LocalScale.X, (t, v) => t.LocalScale = t.LocalScale with { X = v });

    public static readonly Animated ScaleY = Of<Transform>("ScaleY", t => t.LocalScale.Y, (t, v) => t.LocalScale = t.LocalScale with { Y = v });

    /// <summary>The turn in the plane, in degrees.</summary>
    public static readonly Animated Angle = Of<Transform>("Angle", t => t.LocalAngle, (t, v) => t.LocalAngle = v);

    /// <summary>The opacity of an image, a text, a sprite.</summary>
    public static readonly Animated Alpha = Of<IColored>("Alpha", g => g.Color.A, (g, v) => g.Color = g.Color.WithAlpha(v));

    /// <summary>The opacity of all that lies below a <see cref="CanvasGroup"/>.</summary>
    public static readonly Animated GroupAlpha = Of<CanvasGroup>("Alpha", g => g.Alpha, (g, v) => g.Alpha = v);

    /// <summary>The object's switch: on from one half upwards.</summary>
    public static readonly Animated Active = Of<Transform>("Active", t => t.Node.IsActive ? 1 : 0, (t, v) => t.Node.IsActive = v >= 0.5f);

    private readonly Func<SceneNode, Bound?> bind;

    private Animated(string name, Func<SceneNode, Bound?> bind)
    {
        Name = name;
        this.bind = bind;
    }

    /// <summary>Clips that name the same one animate the same number.</summary>
    internal string Name { get; }

    /// <summary>Any number of a component: <c>Animated.Of&lt;PowerStep&gt;("Power", s => s.Power, (s, v) => s.Power = v)</c>.</summary>
    public static Animated Of<T>(string name, Func<T, float> get, Action<T, float> set) where T : class => new($"{typeof(T).Name}.{name}", node =>
    {
        var part = node.Transform as T ?? node.GetComponent<T>();
        return part is null ? null : new(() => get(part), v => set(part, v));
    });

    internal Bound? Bind(SceneNode node) => bind(node);

    private static Vector2 PlaceOf(Transform transform) =>
        transform is RectTransform rect ? rect.AnchoredPosition : new(transform.LocalPosition.X, transform.LocalPosition.Y);

    private static void Move(Transform transform, Vector2 place)
    {
        if (transform is RectTransform rect)
        {
            rect.AnchoredPosition = place;
        }
        else
        {
            transform.LocalPosition = new(place, transform.LocalPosition.Z);
        }
    }

    /// <summary>The animated number, bound to one object.</summary>
    internal sealed record Bound(Func<float> Get, Action<float> Set);
}
