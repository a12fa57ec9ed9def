using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What a city takes of the map.</summary>
public sealed class CityBounds(CityPlan city, SagaMapScrollRect view)
{
    public string CityName => new LocalizedKey(city.Name).Localize();

    /// <summary>The share of the view that shows the city; below 0 when it lies beside it.</summary>
    public float GetViewportOccupation() => (MathF.Min(view.Left + view.ViewWidth, city.To) - MathF.Max(view.Left, city.From)) / view.ViewWidth;
}
