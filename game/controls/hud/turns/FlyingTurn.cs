namespace Rackmoor;

/// <summary>One turn on its way into or out of the display of turns.</summary>
public static class FlyingTurn
{
    /// <summary>One of them is heard as it leaves.</summary>
    public static AudioEvent[] DepartureSounds =>
        [AudioEvents.BallExtraction1, AudioEvents.BallExtraction2, AudioEvents.BallExtraction3, AudioEvents.BallExtraction4, AudioEvents.BallExtraction5];

    public static Blueprint<ItemMoveWithEmphasis> CreateBlueprint(float size) =>
        new("Turn", () => new("Turn", Place.Centre(size, size)) { new Image { Picture = new TurnBall(), IsHitTarget = false }, new ItemMoveWithEmphasis() });
}
