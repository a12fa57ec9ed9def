namespace Rackmoor;

/// <summary>What a player does for a shot.</summary>
[Flags]
public enum ControlKinds
{
    None = 0,
    Aim = 1,
    Power = 2,

    /// <summary>The cue stays where it points: what follows can't fail.</summary>
    FixedAim = 4,
}
