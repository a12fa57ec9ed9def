namespace Rackmoor;

/// <summary>Switches one kind of the table's lines on and off.</summary>
public sealed class ShowTableLinesCommand : ToggleCommand
{
    public required Action<bool> show;

    public override void Execute()
    {
        base.Execute();
        show(Active);
    }
}
