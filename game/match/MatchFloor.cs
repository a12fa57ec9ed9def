namespace Rackmoor;

/// <summary>The carpet under the table.</summary>
public static class MatchFloor
{
    public static SceneNode Create(Camera camera) => new("Floor", Place.Fill())
    {
        new Canvas { Mode = CanvasMode.Camera, Camera = camera, SortingOrder = TableOrder.Floor },
        new CanvasScaler(),
        new Image { Picture = DiamondCarpet.Navy, IsHitTarget = false },
    };
}
