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
        Flush(ballBallCollisionEvent, ballCollisionAudioEvent);
        Flush(ballCushionCollisionEvent, cushionCollisionAudioEvent);
    }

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

    private void Flush(List<Collision> collisions, AudioEvent? sound)
    {
        if (collisions.Count > 0)
        {
            sound?.Trigger(collisions.Sum(collision => collision.Force) / physicsSettings.CuePropertiesMaxPower);
            collisions.Clear();
        }
    }
}
