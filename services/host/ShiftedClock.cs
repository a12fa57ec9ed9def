namespace Rackmoor.Services.Host;

/// <summary>The machine's clock, ahead by a fixed time.</summary>
internal sealed class ShiftedClock(TimeSpan ahead) : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + ahead;
}
