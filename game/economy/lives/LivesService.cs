namespace Rackmoor;

/// <summary>Playing a level costs a life. Lives don't run out yet: there is always one to spend.</summary>
public sealed class LivesService : BootstrapServiceBase<LivesService>
{
    /// <summary>For some time playing costs nothing.</summary>
    public bool HasInfiniteLivesModifier => false;

    public override void Initialize()
    {
    }

    public bool CanSpendLife() => true;

    public void SubtractLife()
    {
    }

    /// <param name="context">Why it is given, for the reports.</param>
    public void AddLife(string context)
    {
    }
}
