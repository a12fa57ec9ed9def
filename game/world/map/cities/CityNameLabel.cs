namespace Rackmoor;

/// <summary>Names the city that takes most of the view.</summary>
public sealed class CityNameLabel(SagaMap map, Label currentCityName) : SceneComponent
{
    public static SceneNode Create(SagaMap map, RectTransform place)
    {
        var label = new Label { Style = CityPlate.Lettering, MinSize = 20 };
        return new("City", place)
        {
            new Image { Picture = new CityPlate() },
            new SceneNode("Text", Place.Fill(20, 6, 20)) { label },
            new CityNameLabel(map, label),
        };
    }

    protected override void OnLateUpdate()
    {
        if (map.CityBounds.MaxBy(city => city.GetViewportOccupation()) is { } city)
        {
            currentCityName.Text = city.CityName;
        }
    }
}
