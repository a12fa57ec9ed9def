using SkiaSharp;

namespace Rackmoor;

/// <summary>What makes a city known at a glance: its land, its houses and its trees.</summary>
internal abstract class CityFace
{
    public abstract GroundLook Ground
    {
        get;
    }

    public virtual RiverLook River { get; } = new(118);

    public virtual RoadLook Road => RoadLook.Sand;

    /// <summary>Chooses coast and scattering.</summary>
    public abstract int Seed
    {
        get;
    }

    public static CityFace Of(CityPlan city) => city.Name switch
    {
        "city_name_paris" => new Paris(),
        "city_name_rome" => new Rome(),
        _ => new London(),
    };

    public virtual SKPath CreateShore(CityPlan city, Random random) => Coast.Outline(city.From, city.To, random);

    /// <summary>Houses and trees in what room is left.</summary>
    public abstract void Grow(CityGrowth growth);

    /// <summary>Light over the whole city.</summary>
    public virtual void Finish(SKCanvas canvas, CityPlan city)
    {
    }
}
