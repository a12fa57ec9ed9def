namespace Rackmoor;

/// <summary>What the table hears of its balls: it tells the match, and plays one sound a frame for all hits of a kind.</summary>
public sealed partial class Table
{
    /// <summary>From this share of the greatest speed on, the cue sounds strong.</summary>
    public const float CushionStrongCollisionThreshold = 0.7f;

    public AudioEvent? ballCollisionAudioEvent;
    public AudioEvent? cueStrongAudioEvent;
    public AudioEvent? cueWeakAudioEvent;
    public AudioEvent? cushionCollisionAudioEvent;
    public AudioEvent? pocketAudioEvent;

    private readonly List<Collision> ballBallCollisionEvent = [];
    private readonly List<Collision> ballCushionCollisionEvent = [];

    public void FlushCollisionEvents()
    {
        if (Flush(ballBallCollisionEvent) is > 0 and var touch)
        {
            ballCollisionAudioEvent?.Trigger(touch, ChooseClip(touch));
        }

        if (Flush(ballCushionCollisionEvent) is > 0 and var bounce)
        {
            cushionCollisionAudioEvent?.Trigger(bounce);
        }
    }

    /// <summary>Which of the sounds of touching balls it is: soft, medium, hard or a break.</summary>
    /// <param name="force">Of all touches in a frame, as a share of the hardest stroke.</param>
    public static int ChooseClip(float force) => force switch { < 0.15f => 0, < 0.6f => 1, < 2 => 2, _ => 3 };

    void TablePhysics.CollisionsListener.OnBallPocketCollision(BallPocketCollision collision)
    {
        tableProperties?.Find(collision.Pocket)?.Swallow(collision.Ball);
        match?.HandleBallPocketCollision(collision);
        pocketAudioEvent?.Trigger(1);
    }

    void TablePhysics.CollisionsListener.OnBallBallCollision(BallBallCollision collision) => ballBallCollisionEvent.Add(collision);

    void TablePhysics.CollisionsListener.OnBallLineCollision(BallLineCollision collision) => ballCushionCollisionEvent.Add(collision);

    void TablePhysics.CollisionsListener.OnBallPointCollision(BallPointCollision collision) => ballCushionCollisionEvent.Add(collision);

    private void PlayCueSound(float share) =>
        (share > CushionStrongCollisionThreshold ? cueStrongAudioEvent : cueWeakAudioEvent)?.Trigger(share);

    /// <returns>How hard they were together, as a share of the hardest stroke.</returns>
    private float Flush(List<Collision> collisions)
    {
        var force = collisions.Sum(collision => collision.Force) / physicsSettings.CuePropertiesMaxPower;
        collisions.Clear();
        return force;
    }
}
