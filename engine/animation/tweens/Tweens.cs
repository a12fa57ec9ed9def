namespace Runa;

/// <summary>Every tween that runs, in the order in which they were started.</summary>
public sealed class Tweens
{
    private readonly List<Tween> running = [];

    /// <summary>Ends all tweens for good, where they are or after completing them.</summary>
    public void KillAll(bool complete = false) => ForEach(null, tween => tween.Kill(complete));

    /// <summary>
    /// Ends the tweens that have this target or id. A scene object stands for its transform and all its components.
    /// </summary>
    public void Kill(object targetOrId, bool complete = false) => ForEach(targetOrId, tween => tween.Kill(complete));

    /// <summary>Completes the tweens of a target or id; all their callbacks have run when this returns.</summary>
    public void Complete(object targetOrId) => ForEach(targetOrId, tween => tween.Complete());

    /// <summary>Lets the paused tweens of a target or id go on, and says how many there were.</summary>
    public int Play(object targetOrId)
    {
        var started = 0;
        ForEach(targetOrId, tween =>
        {
            started += tween.IsPlaying ? 0 : 1;
            tween.Play();
        });
        return started;
    }

    /// <summary>True while a tween of this target or id runs.</summary>
    public bool IsTweening(object targetOrId) => running.Exists(tween => tween.IsPlaying && BelongsTo(tween, targetOrId));

    internal void Add(Tween tween) => running.Add(tween);

    internal void AddAgain(Tween tween)
    {
        if (!running.Contains(tween))
        {
            running.Add(tween);
        }
    }

    internal void Advance()
    {
        var (seconds, realSeconds) = (Application.Time.DeltaTime, Application.Time.UnscaledDeltaTime);

        // What is started meanwhile begins in the next frame.
        for (int i = 0, count = running.Count; i < count; i++)
        {
            var tween = running[i];
            try
            {
                tween.Advance(tween.IgnoresTimeScale ? realSeconds : seconds);
            }
            catch (Exception e)
            {
                tween.Kill();
                Application.Log.Exception(e, tween);
            }
        }

        running.RemoveAll(static tween => !tween.IsActive);
    }

    private static bool BelongsTo(Tween tween, object thing) =>
        Equals(tween.Target, thing) || Equals(tween.Id, thing) || (thing is SceneNode node && NodeOf(tween.Target) == node);

    private static SceneNode? NodeOf(object? target) => target switch
    {
        Transform transform => transform.Node,
        SceneComponent component => component.Node,
        _ => null,
    };

    private void ForEach(object? targetOrId, Action<Tween> action)
    {
        for (int i = 0, count = running.Count; i < count; i++)
        {
            if (running[i].IsActive && (targetOrId is null || BelongsTo(running[i], targetOrId)))
            {
                action(running[i]);
            }
        }
    }
}
