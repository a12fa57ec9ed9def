/*
 * Gathers the configured layout, the loaded world and the visible tour with its cities into one
 * text, and hands that to the debug menu in a single call.
 */
using System.Text;

namespace Rackmoor;

/// <summary>Lists the cities and levels of the tour that the map shows.</summary>
public sealed class PrintVisibleTourLayout : Command
{
    public override void Execute()
    {
        var service = WorldLayoutService.Instance;
        var text = new StringBuilder($"Config worldLayout: {service.worldAddress.Entity.WorldLayout}\nCurrent World: {service.WorldLayoutData?.name}\nVisible Tour: {service.visibleTourLayout.Value?.name}\n");
        // Without a visible tour this runs over an empty list, so only the three header lines are
        // logged.
        foreach (var city in service.visibleTourLayout.Value?.Cities ?? [])
        {
            text.Append($"City: {city.name}\n").AppendJoin("", city.Levels.Select((level, index) => $"[{index}]: {level.name}\n"));
        }

        DebugMenu.Instance?.Log($"{text}");
    }
}
