using System.Numerics;

namespace Rackmoor;

/// <summary>Takes a crown from the middle of the screen to its level, wherever the map shows that.</summary>
public sealed class CrownFlight : SceneComponent
{
    public static readonly Animated Way = Animated.Of<CrownFlight>("Progress", flight => flight.Progress, (flight, progress) => flight.Progress = progress);

    /// <summary>How high above the straight line it passes, as a share of its length.</summary>
    private const float Arc = 0.25f;

    /// <summary>Sees the map.</summary>
    public required Camera mapCamera;

    /// <summary>From 0 to 1.</summary>
    public float Progress { get; set; }

    public SceneNode? Goal { get; set; }

    protected override void OnLateUpdate()
    {
        if (!Goal.Exists())
        {
            return;
        }

        var start = Node.Parent!.Transform.Position;
        var way = mapCamera.WorldToScreen(Goal.Transform.Position) - start;
        Transform.Position = start + way * Progress + new Vector3(0, way.Length() * Arc * MathF.Sin(MathF.PI * Progress), 0);
        Transform.LocalScale = new(float.Lerp(1, CrownGUI.CrownSize / Node.Rect.Rect.Width, Progress));
    }
}
