namespace Rackmoor.Scenes;

/// <summary>The same for the second tour.</summary>
public sealed class SecondTourScene : TourScene
{
    protected override string Tour => "map/Tour2_Info.json";
}
