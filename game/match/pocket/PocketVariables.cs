namespace Rackmoor;

public class PocketVariables : ArrayVariable<VisualPocket>
{
    public override IHistoryElement GetHistoryElement() => historyElement ??= new PocketVariablesHistoryElement(this);

    public Pocket?[] GetRepresentations() => [.. Values.Select(pocket => pocket?.PocketRepresentation)];

    public bool ContainsRepresentation(Pocket pocket) => Values.Any(visual => visual?.PocketRepresentation.Equals(pocket) ?? false);
}

public class RegisterPocketsVariable : RegisterArrayVariable<VisualPocket, PocketVariables>;
