namespace Rackmoor;

/// <summary>What belongs to the match wherever one is played.</summary>
public sealed class GameplayService : BootstrapServiceBase<GameplayService>
{
    public BallIdentifierIndirectReference virtualBallReference = new(BallIdentifiers.Virtual);

    /// <summary>The identity of a ball that has none of its own.</summary>
    public BallIdentifierIndirectReference VirtualBallReference => virtualBallReference;

    public override void Initialize()
    {
    }
}
