namespace Rackmoor;

/// <summary>A long bank of clouds, made of copies of one small picture. The first of them has a round edge.</summary>
public static class FogBank
{
    /// <summary>So far its round edge reaches out over the sea.</summary>
    public const float OverSea = 390;

    /// <summary>So far it reaches out of a tour that lies wholly under it: the edge shows only when it slides off.</summary>
    public const float OutOfTour = OverSea + Border;

    /// <summary>So far behind its start there is no gap any more.</summary>
    public const float Border = 100;

    /// <summary>Has its pictures painted.</summary>
    public static Task Paint(float pixelsPerUnit) =>
        Task.WhenAll(new[] { FogPicture.Edge, FogPicture.Middle }.Select(picture => Application.Pictures.Prepare(picture, new(FogPicture.Width, TourPlan.Height), pixelsPerUnit)));

    /// <param name="x">Where on the map it begins.</param>
    /// <param name="length">How far it reaches.</param>
    /// <param name="overhang">How far its edge reaches out before that; 0 when another piece lies there.</param>
    public static SceneNode Create(float x, float length, float overhang)
    {
        var bank = new SceneNode("Fog", Place.At(0, 0.5f, length, TourPlan.Height, x));
        for (var at = -overhang; at < length; at += FogPicture.Width)
        {
            var picture = at < 0 ? FogPicture.Edge : FogPicture.Middle;
            bank.Add(new SceneNode("Clouds", Place.At(0, 0.5f, FogPicture.Width, TourPlan.Height, at)) { new Image { Picture = picture, IsHitTarget = false } });
        }

        return bank;
    }
}
