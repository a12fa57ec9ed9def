using System.Numerics;

namespace Runa;

public enum CanvasMode
{
    /// <summary>Over everything, in pixels of the window.</summary>
    Overlay,

    /// <summary>Fills what one camera sees, at a distance from it.</summary>
    Camera,

    /// <summary>An object in the scene like any other.</summary>
    World,
}

/// <summary>
/// The root of an interface: its size follows the window, and all below it is drawn in child order. A canvas inside
/// another draws with it, unless it has a sorting order of its own.
/// </summary>
public sealed class Canvas : Renderer
{
    private float scaleFactor = 1;
    private float pixelsPerUnit = 1;

    public CanvasMode Mode { get; set; }

    /// <summary>The camera of <see cref="CanvasMode.Camera"/>.</summary>
    public Camera? Camera { get; set; }

    public float PlaneDistance { get; set; } = 100;

    /// <summary>Inside another canvas: sorted by its own layer and order instead of with its parent.</summary>
    public bool OverrideSorting { get; set; }

    /// <summary>Off: the pointer finds nothing on this canvas.</summary>
    public bool IsHitTarget { get; set; } = true;

    /// <summary>Pixels that one unit of the interface takes; a <see cref="CanvasScaler"/> sets it.</summary>
    public float ScaleFactor
    {
        get => Parent?.ScaleFactor ?? scaleFactor;
        set
        {
            scaleFactor = value;
            if (IsAttached)
            {
                Fit();
            }
        }
    }

    /// <summary>Pixels that one unit takes on the screen at rest: in the scene it depends on the camera.</summary>
    public float PixelsPerUnit => Parent?.PixelsPerUnit ?? (Mode == CanvasMode.World ? pixelsPerUnit : scaleFactor);

    /// <summary>The canvas around this one.</summary>
    public Canvas? Parent => Node.Parent?.GetComponentInParent<Canvas>();

    public Canvas Root => Parent?.Root ?? this;

    protected internal override bool IsOverlay => Root.Mode == CanvasMode.Overlay || (Root.Mode == CanvasMode.Camera && !Root.Camera.Exists());

    protected internal override Camera? OnlyCamera => Root.Mode == CanvasMode.Camera ? Root.Camera : null;

    protected internal override float Depth => Root.Mode == CanvasMode.Camera ? Root.PlaneDistance : base.Depth;

    internal bool DrawsWithParent => !OverrideSorting && Parent is { Enabled: true };

    /// <summary>From the interface's own space to pixels of the window.</summary>
    public Matrix4x4 WorldToPixels => IsOverlay || OnlyCamera is null ? Matrix4x4.Identity : OnlyCamera.WorldToPixels;

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Fit();
    }

    protected internal override void OnLateUpdate() => Fit();

    protected internal override void Draw(DrawList list, in Matrix4x4 worldToPixels)
    {
        var toWorld = Transform.LocalToWorld;
        pixelsPerUnit = list.PixelsPerUnit * new Vector2(toWorld.M11, toWorld.M12).Length();
        if (!DrawsWithParent)
        {
            Draw(Node, list, worldToPixels, InheritedAlpha());
        }
    }

    /// <summary>A canvas with a sorting order of its own is not part of the drawing of the one around it.</summary>
    internal static bool SortsItself(SceneNode node) => node.GetComponent<Canvas>() is { Enabled: true, OverrideSorting: true };

    /// <summary>The root's rectangle is the window: a camera that moves takes it along.</summary>
    internal void Fit()
    {
        if (Mode == CanvasMode.World || Parent is not null || Transform is not RectTransform rect)
        {
            return;
        }

        var pixels = Camera.Exists() && Mode == CanvasMode.Camera ? Camera.PixelSize : Application.Screen.Size;
        var unitsPerPixel = IsOverlay ? 1 : 1 / Camera!.PixelsPerUnit;
        rect.AnchorMin = rect.AnchorMax = Vector2.Zero;
        rect.Pivot = new(0.5f);
        rect.SizeDelta = pixels / scaleFactor;
        rect.LocalScale = new(unitsPerPixel * scaleFactor, unitsPerPixel * scaleFactor, 1);
        rect.Position = IsOverlay ? new(pixels / 2, 0) : Camera!.Transform.Position with { Z = Camera.Transform.Position.Z + PlaneDistance };
    }

    private static void Draw(SceneNode node, DrawList list, in Matrix4x4 worldToPixels, float alpha)
    {
        RectMask? mask = null;
        var wasCalm = list.IsCalm;
        var toPixels = worldToPixels;
        // By index: an enumerator of an interface would be garbage in each frame.
        for (var i = 0; i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            if (!component.Enabled)
            {
                continue;
            }

            switch (component)
            {
                case CanvasGroup group:
                    alpha *= group.Alpha;
                    list.IsCalm |= group.IsCalm;
                    break;
                case RectMask found:
                    mask = found;
                    break;
                case ScrollView view:
                    toPixels = view.ToWholePixels(worldToPixels);
                    break;
            }
        }

        if (alpha > 0)
        {
            DrawVisible(node, mask, list, worldToPixels, toPixels, alpha);
        }

        list.IsCalm = wasCalm;
    }

    private static void DrawVisible(SceneNode node, RectMask? mask, DrawList list, in Matrix4x4 worldToPixels, in Matrix4x4 childToPixels, float alpha)
    {
        if (mask is not null)
        {
            list.PushClip(mask.GetArea(worldToPixels));
        }

        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is Graphic { IsActiveAndEnabled: true } graphic)
            {
                Draw(graphic, list, worldToPixels, alpha);
            }
        }

        for (var i = 0; i < node.Children.Count; i++)
        {
            var child = node.Children[i];
            if (child.IsActive && !SortsItself(child))
            {
                Draw(child, list, childToPixels, alpha);
            }
        }

        if (mask is not null)
        {
            list.PopClip();
        }
    }

    /// <summary>One that fails leaves the others alone.</summary>
    private static void Draw(Graphic graphic, DrawList list, in Matrix4x4 worldToPixels, float alpha)
    {
        try
        {
            graphic.Draw(list, graphic.Transform.LocalToWorld * worldToPixels, graphic.Color with { A = graphic.Color.A * alpha });
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, graphic);
        }
    }

    private float InheritedAlpha()
    {
        var alpha = 1f;
        for (var above = Node.Parent; above is not null; above = above.Parent)
        {
            alpha *= above.GetComponent<CanvasGroup>() is { Enabled: true } group ? group.Alpha : 1;
        }

        return alpha;
    }
}
