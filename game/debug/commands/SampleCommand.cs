namespace Rackmoor;

/// <summary>The shortest command there is: a start for one's own.</summary>
public sealed class SampleCommand : Command
{
    public override void Execute() => Application.Log.Message("It's working, you can start coding your own commands!");
}
