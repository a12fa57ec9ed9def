using System.Numerics;

namespace Rackmoor;

/// <summary>Shows the table as large as the window allows, with room around it for what the player reads and uses.</summary>
public sealed class TableCamera : SceneComponent
{
    private static readonly Vector2 Shown = new(352, 198);

    /// <summary>More room above the table than below.</summary>
    private static readonly Vector3 Centre = new(0, 9, 0);

    private readonly Camera camera = new();

    /// <summary>Those of a unit of the table, in a window as large as it is now.</summary>
    public static float PixelsPerUnit => Application.Screen.Size.Y / GetHeight(Application.Screen.Size.X / Application.Screen.Size.Y);

    public static SceneNode Create()
    {
        var fitting = new TableCamera();
        return new("Camera")
        {
            fitting.camera,
            fitting,
            new RegisterCameraVariable { componentVariable = GameplayService.Instance.GameplayCamera },
            new ColliderCaster { EventMask = TableLayers.HandMask },
        };
    }

    protected override void OnWake()
    {
        Node.Tag = "MainCamera";
        Transform.Position = Centre;
        Fit();
    }

    protected override void OnLateUpdate() => Fit();

    private static float GetHeight(float aspect) => Math.Max(Shown.Y, Shown.X / aspect);

    private void Fit() => camera.OrthographicSize = GetHeight(camera.Aspect) / 2;
}
