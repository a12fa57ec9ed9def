/*
 * Sends one star for each newly won one from the played level to the star road's button.
 * StartAnimation starts a routine per star, which waits its turn, takes a star from the pool and
 * sets it on its path; on arrival the button is told and a burst appears. The pools are filled on
 * waking and the button is found on start, so both must have happened before stars can fly.
 */
using System.Collections;
using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>Lets won stars fly from their level into the star road's button.</summary>
public sealed class StarsCollectedAnimation : SceneComponent
{
    /// <summary>Of one star's flight, in seconds.</summary>
    public float duration = 1.2f;

    /// <summary>Seconds from one star to the next.</summary>
    public float starsLaunchInterval = 0.15f;

    /// <summary>Sees the map.</summary>
    public required Camera mainCamera;

    private const float BurstTime = 2;

    private readonly Blueprint<ParticleSystemManager> vfxStarBlueprint = new("Flying star", FlyingStar.Compose);
    private readonly Blueprint vfxExplosionBlueprint = new("Star burst", FlyingStar.ComposeBurst);

    private StarRoadButton? starRoadButton;
    /// <summary>
    /// Once set it stays set, and arriving stars no longer ask for a burst.
    /// </summary>
    private bool poolDestroyed;

    /// <param name="origin">The level that was played.</param>
    /// <param name="numStars">So many are new.</param>
    public void StartAnimation(LevelLauncher origin, int numStars)
    {
        AudioEvents.StarRoadFlowing.Trigger(1);
        // Picks the first numStars images and launches the last of them first: with two new stars,
        // index 1 and then index 0.
        var stars = origin.StarImages.Take(numStars).Reverse().ToArray();
        for (var i = 0; i < stars.Length; i++)
        {
            // Delays grow by the interval: 0, 0.15 and 0.3 seconds for three stars.
            StartRoutine(Launch(stars[i], i * starsLaunchInterval));
        }
    }

    protected override void OnWake()
    {
        SimplePool.Preload(vfxExplosionBlueprint, 3, this);
        SimplePool.Preload(vfxStarBlueprint, 3, this);
        this.Follow(LevelVariables.Instance.currentLevel, _ => DestroyPool());
    }

    protected override void OnStart() => starRoadButton = UIMark.GetComponentInTag<StarRoadButton>(UITag.StarRoadButton);

    private IEnumerator Launch(SceneNode star, float delay)
    {
        var start = Application.Time.Now;
        // Waits frame by frame, so that a skip launches the remaining stars at once.
        while (Application.Time.Now - start < delay && !SkipInput.IsTriggered)
        {
            yield return null;
        }

        // Level or button may have gone during the wait.
        if (star.Exists() && starRoadButton.Exists())
        {
            // The interface counts in pixels.
            var place = mainCamera.WorldToScreen(star.Transform.Position);
            var flying = SimplePool.Spawn(vfxStarBlueprint, Node, place);
            FlyingStar.Begin(flying, duration);
            // A reused star may still hold particles of its last flight.
            flying.ClearParticleSystem();
            flying.DOBezierPath(starRoadButton.StarIcon.Position, duration, () => Arrive(flying));
        }
    }

    /// <summary>
    /// The button counts the star even when the burst's pool is gone; only the burst is left out.
    /// </summary>
    private void Arrive(ParticleSystemManager star)
    {
        FlyingStar.End(star);
        if (!starRoadButton.Exists())
        {
            return;
        }

        starRoadButton.StarCollected();
        if (!poolDestroyed)
        {
            SimplePool.Spawn(vfxExplosionBlueprint, starRoadButton.StarIcon.Node).DespawnAfterSeconds(BurstTime);
        }
    }

    /// <summary>The map is left for a match.</summary>
    private void DestroyPool()
    {
        SimplePool.DestroyPool(vfxExplosionBlueprint);
        poolDestroyed = true;
    }
}
