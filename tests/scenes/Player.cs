using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Moves the mouse and the keys as a player does, so that tests cover hit testing too.</summary>
public static class Player
{
    public static void Click(SceneNode target) => Click(CentreOf(target));

    public static void Click(Vector2 pixel)
    {
        Press(pixel);
        Release(pixel);
    }

    public static void Press(Vector2 pixel)
    {
        Move(pixel);
        Application.Input.Feed(new(InputKind.PointerDown, pixel));
    }

    public static void Move(Vector2 pixel) => Application.Input.Feed(new(InputKind.PointerMove, pixel));

    public static void Release(Vector2 pixel) => Application.Input.Feed(new(InputKind.PointerUp, pixel));

    public static void Scroll(Vector2 pixel, float notches)
    {
        Move(pixel);
        Application.Input.Feed(new(InputKind.Wheel, new(0, notches)));
    }

    public static void Tap(KeyCode key)
    {
        Application.Input.Feed(new(InputKind.KeyDown, Key: key));
        Application.Input.Feed(new(InputKind.KeyUp, Key: key));
    }

    public static void Type(string text)
    {
        foreach (var character in text)
        {
            Application.Input.Feed(new(InputKind.Text, Character: character));
        }
    }

    /// <summary>Where a place on the table lies in the window.</summary>
    public static Vector2 PixelOf(Vector2 place) =>
        Application.Scenes.FindNode("Camera")!.GetComponent<Camera>()!.WorldToScreen(new(place, 0)).AsVector2();

    /// <summary>Where the middle of an interface element lies in the window.</summary>
    public static Vector2 CentreOf(SceneNode target)
    {
        var centre = target.Transform.ToWorld(new(target.Rect.Rect.Centre, 0));
        var canvas = target.GetComponentInParent<Canvas>()!.Root;
        var pixels = canvas.Mode == CanvasMode.World ? Application.Scenes.FindAll<Camera>().First().WorldToPixels : canvas.WorldToPixels;
        return Vector2.Transform(new(centre.X, centre.Y), pixels);
    }

    /// <summary>What an interface element takes of the window, however it is turned and mirrored.</summary>
    public static Rect AreaOf(SceneNode target)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        target.Rect.GetWorldCorners(corners);
        var (one, other) = (corners[0].AsVector2(), corners[2].AsVector2());
        return Rect.Between(Vector2.Min(one, other), Vector2.Max(one, other));
    }
}
