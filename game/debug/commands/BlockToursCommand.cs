namespace Rackmoor;

/// <summary>While it is on, no tour can be loaded.</summary>
public sealed class BlockToursCommand : ToggleCommand
{
    public override void Execute()
    {
        base.Execute();
        StartUp.Instance.tour.FailsToLoad = Active;
    }
}
