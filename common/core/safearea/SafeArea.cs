namespace Korvelin.Core;

/// <summary>Keeps a panel within the part of the screen that no notch or rounded corner covers.</summary>
public class SafeArea : SceneComponent
{
    private static readonly PerGame<Announcer> announcer = new(() => new());

    /// <summary>Off: the panel takes the full width.</summary>
    public bool conformX = true;

    /// <summary>Off: the panel takes the full height.</summary>
    public bool conformY = true;

    private Rect applied;

    /// <summary>A panel was fitted to another safe area.</summary>
    public static event Action SafeAreaChanged
    {
        add => announcer.Value.Changed += value;
        remove => announcer.Value.Changed -= value;
    }

    /// <summary>The safe part in pixels. Above and below the game goes half way into what the device would leave free.</summary>
    public static Rect GetSafeArea()
    {
        var screen = Application.Screen.Size;
        var device = Application.Screen.SafeArea;
        var height = Or(device.Height, screen.Y);
        return new(Or(device.X, 0), Or(device.Y, 0) / 2, Or(device.Width, screen.X), (height + screen.Y) / 2);

        // Some devices answer with no number before their first frame.
        static float Or(float value, float otherwise) => float.IsNaN(value) ? otherwise : value;
    }

    public static bool HasDifferentSafeWidth() => HasDifferentSafeWidth(GetSafeArea());

    public static bool HasDifferentSafeWidth(Rect safe) => !safe.Width.IsAbout(Application.Screen.Width);

    public static bool HasDifferentSafeHeight() => HasDifferentSafeHeight(GetSafeArea());

    public static bool HasDifferentSafeHeight(Rect safe) => !safe.Height.IsAbout(Application.Screen.Height);

    public static bool HasDifferentSafeArea()
    {
        var safe = GetSafeArea();
        return HasDifferentSafeWidth(safe) || HasDifferentSafeHeight(safe);
    }

    protected override void OnUpdate()
    {
        var safe = GetSafeArea();
        if (safe == applied)
        {
            return;
        }

        applied = safe;
        var min = safe.Min / Application.Screen.Size;
        var max = safe.Max / Application.Screen.Size;
        Node.Rect.AnchorMin = new(conformX ? min.X : 0, conformY ? min.Y : 0);
        Node.Rect.AnchorMax = new(conformX ? max.X : 1, conformY ? max.Y : 1);
        announcer.Value.Raise();
    }

    private sealed class Announcer
    {
        public event Action? Changed;

        public void Raise() => Changed?.Invoke();
    }
}
