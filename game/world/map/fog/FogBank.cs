namespace Rackmoor;

/// <summary>A long bank of clouds, made of copies of one small picture.</summary>
public static class FogBank
{
    private const float TileWidth = 900;

    /// <param name="x">Where on the map it begins.</param>
    /// <param name="length">How far it reaches.</param>
    public static SceneNode Create(float x, float length)
    {
        var bank = new SceneNode("Fog", Place.At(0, 0.5f, length, TourPlan.Height, x));
        for (var at = 0f; at < length; at += TileWidth)
        {
            bank.Add(new SceneNode("Tile", Place.At(0, 0.5f, TileWidth, TourPlan.Height, at)) { new Image { Picture = new CloudHaze(), IsHitTarget = false } });
        }

        return bank;
    }
}
