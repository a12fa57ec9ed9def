using SkiaSharp;

namespace Rackmoor;

/// <summary>What makes a city known at a glance: its land, its houses and its trees.</summary>
internal abstract class CityFace
{
    public abstract GroundLook Ground { get; }

    public virtual RiverLook River { get; } = new(118);

    public virtual RoadLook Road => RoadLook.Sand;

    /// <summary>Around it.</summary>
    public virtual Color Sea => SeaPainter.Blue;

    /// <summary>Chooses coast and scattering.</summary>
    public abstract int Seed { get; }

    public static CityFace Of(CityPlan city) => city.Name switch
    {
        "city_name_paris" => new Paris(),
        "city_name_rome" => new Rome(),
        "city_name_new_york" => new NewYork(),
        _ => new London(),
    };

    public virtual SKPath CreateShore(CityPlan city, Random random) => Coast.Outline(city.From, city.To, random);

    /// <summary>What lies under the road.</summary>
    public virtual void LayStreets(CityGrowth growth)
    {
    }

    /// <summary>Houses and trees in what room is left.</summary>
    public abstract void Grow(CityGrowth growth);

    /// <summary>Light over the whole city.</summary>
    public virtual void Finish(SKCanvas canvas, CityPlan city)
    {
    }
}
