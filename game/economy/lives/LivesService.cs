namespace Rackmoor;

/// <summary>Playing a level costs a life. Lives don't run out yet: there is always one to spend.</summary>
public sealed class LivesService : BootstrapServiceBase<LivesService>
{
    /// <summary>For some time playing costs nothing. Nobody gives it yet.</summary>
    public bool HasInfiniteLivesModifier { get; set; }

    public override void Initialize()
    {
    }

    public bool CanSpendLife() => true;

    public void SubtractLife()
    {
    }

    /// <summary>For reports.</summary>
    public string GetLivesDisplayValueForBI() => HasInfiniteLivesModifier ? "infinite" : "1";

    /// <param name="context">Why it is given, for the reports.</param>
    public void AddLife(string context)
    {
    }
}
