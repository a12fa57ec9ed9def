using System.Numerics;

namespace Rackmoor;

/// <summary>Where a ball was, and in which state.</summary>
public sealed class BallMemento(Ball target) : Memento<Ball>(target)
{
    public Vector2 Position { get; } = target.Position;

    public BallState? State { get; } = target.State;

    public Pocket? PocketOwner { get; } = target.PocketOwner;

    public bool HasSpawned { get; } = target.BallSpawner?.HasSpawned ?? false;

    /// <summary>How it lay, so that it shows the same side again.</summary>
    public Quaternion Turn { get; } = target.RotatingVisuals?.LocalRotation ?? Quaternion.Identity;

    public override void LoadToTarget()
    {
        Target.RotatingVisuals?.LocalRotation = Turn;
        Target.Position = Position;
        Target.SetState(State);
        Target.PocketOwner = PocketOwner;
        Target.BallSpawner?.HasSpawned = HasSpawned;
    }
}
