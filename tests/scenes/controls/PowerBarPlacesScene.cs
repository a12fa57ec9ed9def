namespace Rackmoor.Scenes;

/// <summary>The power bar at each edge where the player may want it.</summary>
public sealed class PowerBarPlacesScene : TestScene
{
    protected override void Build()
    {
        var options = Korvelin.Rackmoor.PlayerDataService.Instance.PlayerData.Options;
        AimedTable.Enter();
        Until("the turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        foreach (var (name, location, orientation) in new[] { ("bottom left", 0, 0), ("bottom right", 1, 0), ("left", 0, 1), ("right", 1, 1) })
        {
            Do($"put it {name}", () =>
            {
                options.SetPowerBarLocation(location);
                options.SetPowerBarOrientation(orientation);
            });
            Until("it has arrived", () => Application.Scenes.FindNode("Power bar")!.GetComponent<NonDrawingGraphic>()!.IsHitTarget);
        }
    }
}
