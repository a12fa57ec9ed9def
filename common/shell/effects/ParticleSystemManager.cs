/*
 * Handles a group of particle systems as one and can fly them along a curve. DOBezierPath starts a
 * tween that moves this object through UpdatePosition, and listens for a skip, which completes the
 * tween early. On arrival the systems stop, the node is set to despawn after a delay, and the
 * waiting callbacks run once.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Several particle systems that belong together. They can fly to a place, and then go back to their pool.</summary>
public class ParticleSystemManager : SceneComponent
{
    /// <summary>
    /// Seconds between arrival and despawn, which leave particles already in the air time to fade.
    /// </summary>
    private const float TimeToFadeOut = 2;

    public ParticleSystem[] particleSystems = [];
    public float maximumBezierOffset;

    private BezierHelper.BezierControlPoints bezierControlPoints;
    private Vector3 startBezierPosition;
    private Vector3 endBezierPosition;
    private Tween<float>? bezierTween;

    public event Action? OnCompleteCallback;

    public void SetParticleSystemScale(float scale) => Transform.LocalScale = new(scale);

    public void StopParticleSystem() => Array.ForEach(particleSystems, system => system.Stop(withChildren: false));

    public void ClearParticleSystem()
    {
        Array.ForEach(particleSystems, system => system.Clear(withChildren: false));
        if (Node.IsActive)
        {
            // Switched on anew, they start anew.
            Node.IsActive = false;
            Node.IsActive = true;
        }
    }

    /// <summary>One tap of the player takes it there at once.</summary>
    public void DOBezierPath(Vector3 destination, float duration, Action? onComplete)
    {
        startBezierPosition = Transform.Position;
        endBezierPosition = destination;
        bezierControlPoints = BezierHelper.GetControlPointsPositions(startBezierPosition, destination, maximumBezierOffset);
        // Joins whatever is already subscribed; all of it is called on arrival and then dropped.
        OnCompleteCallback += onComplete;
        var way = 0f;
        bezierTween = Tween.To(() => way, value => UpdatePosition(way = value), 1, duration)
            .WithEase(Ease.InSine).WithTarget(this).LinkedTo(this).Then(OnBezierPathComplete);
        // Must come after the tween is stored: if the player skipped something less than a second
        // ago, subscribing calls OnSkipTriggered at once, and that completes bezierTween.
        SkipInput.OnTriggeredEvent += OnSkipTriggered;
    }

    protected virtual void UpdatePosition(float value) =>
        Transform.Position = bezierControlPoints.GetPosition(startBezierPosition, endBezierPosition, value);

    /// <summary>
    /// The event is static and would otherwise still call this object after its end.
    /// </summary>
    protected override void OnDestroy() => SkipInput.OnTriggeredEvent -= OnSkipTriggered;

    private void OnBezierPathComplete()
    {
        SkipInput.OnTriggeredEvent -= OnSkipTriggered;
        Node.DespawnAfterSeconds(TimeToFadeOut);
        StopParticleSystem();
        var completed = OnCompleteCallback;
        // Emptied before the call, so a callback that starts another flight can add its own
        // without losing it here.
        OnCompleteCallback = null;
        completed?.Invoke();
    }

    private void OnSkipTriggered()
    {
        SkipInput.OnTriggeredEvent -= OnSkipTriggered;
        bezierTween?.Complete();
        Application.Tweens.Complete(Node);
    }
}
