/*
 * Turns the points of the last match into flying trophies once the map is ready. Two signals, the
 * end of the stars' animation and the map coming to rest, both lead to ShowLastMatch, which starts
 * the flight and then resets the player's results, so the second signal finds nothing left to
 * show. Launch sends the trophies off one by one, and each ends in a burst at the tournament's
 * button. When the current level changes, the pool of bursts is destroyed, and trophies still in
 * the air land without one.
 */
using System.Collections;
using System.Numerics;
using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>Lets as many trophies as the last match has brought fly from its level to the tournament's button.</summary>
public sealed class TrophiesCollectedAnimation : SceneComponent
{
    /// <summary>Of one trophy's flight, in seconds.</summary>
    public float duration = 1.2f;

    /// <summary>Seconds from one trophy to the next.</summary>
    public float starsLaunchInterval = 0.15f;

    /// <summary>They start so far around the level.</summary>
    public float randomRadius = 40;

    /// <summary>Sees the map.</summary>
    public required Camera mainCamera;
    public required SagaMap sagaMap;

    private const float BurstTime = 2;

    private readonly Blueprint<ParticleSystemManager> vfxStarBlueprint = new("Flying trophy", FlyingTrophy.Compose);
    private readonly Blueprint vfxExplosionBlueprint = new("Trophy burst", FlyingStar.ComposeBurst);

    private RectTransform? tournamentsEntryButton;
    /// <summary>
    /// Tells trophies that land late not to spawn from a pool that is gone.
    /// </summary>
    private bool poolDestroyed;

    private static TournamentParticipantLocalPlayer? Player => TournamentsService.Instance.CurrentTournament?.LocalPlayer;

    /// <summary>
    /// Needs a current tournament, since Player is read without a check. It must run before
    /// ResetLastMatchResults, which clears IsSurpassing.
    /// </summary>
    public void StartAnimation(LevelLauncher origin, int amount)
    {
        AudioEvents.StarRoadFlowing.Trigger(1);
        if (Player!.IsSurpassing)
        {
            Popup.Open<TournamentPopup>(StateIdentifier.TournamentPopupState, popup => popup.AnimatePlayerSurpassing());
        }

        StartRoutine(Launch(origin, amount));
    }

    protected override void OnWake()
    {
        SimplePool.Preload(vfxExplosionBlueprint, 10, this);
        SimplePool.Preload(vfxStarBlueprint, 3, this);
        SagaMapAnimationsManager.OnLevelStarsWonAnimationEnd += OnLevelStarsWonAnimationEnd;
        AtEnd(() => SagaMapAnimationsManager.OnLevelStarsWonAnimationEnd -= OnLevelStarsWonAnimationEnd);
        this.Follow(MapVariables.Instance.onEnterMapAnimationsEnd, OnMapAtRest);
        this.Follow(LevelVariables.Instance.currentLevel, _ => DestroyPool());
    }

    protected override void OnStart() => tournamentsEntryButton = UIMark.Find(UITag.TournamentsEntryButton) as RectTransform;

    private void OnLevelStarsWonAnimationEnd(SagaMapTimelineData data) => ShowLastMatch(data.FromLevel);

    /// <summary>A match that has no sequence may have brought something, too.</summary>
    private void OnMapAtRest() => ShowLastMatch(sagaMap.GetLevelLauncherData(LevelService.Instance.LastLevelPlayedResult.LevelPlayedIndex)?.LevelLauncher);

    private void ShowLastMatch(LevelLauncher? origin)
    {
        if (origin is null || Player is not { } player)
        {
            return;
        }

        if (player.LastScoredPoints > 0)
        {
            StartAnimation(origin, player.LastScoredPoints);
        }

        // Runs even when no points came in. The flight isn't affected, because Launch has its own
        // copy of the amount.
        player.ResetLastMatchResults();
    }

    private IEnumerator Launch(LevelLauncher origin, int amount)
    {
        // Checked again before each trophy, as the level or the button may vanish during the waits
        // between them.
        for (var i = 0; i < amount && origin.Exists() && tournamentsEntryButton.Exists(); i++)
        {
            var (sin, cos) = MathF.SinCos(Application.Random.NextSingle() * MathF.Tau);
            // The square root spreads the starting points evenly over the disc. A draw of 0.25
            // gives half the radius, 20 of 40, and the inner half of the radius holds just a
            // quarter of the area.
            var aside = new Vector3(cos, sin, 0) * (randomRadius * MathF.Sqrt(Application.Random.NextSingle()));

            // The interface counts in pixels.
            var trophy = SimplePool.Spawn(vfxStarBlueprint, Node, mainCamera.WorldToScreen(origin.Transform.Position + aside));
            trophy.ClearParticleSystem();
            trophy.DOBezierPath(tournamentsEntryButton.ToWorld(new(tournamentsEntryButton.Rect.Centre, 0)), duration, () => SpawnExplosionVFX(trophy));
            // A skip ends the wait at once, and the next trophy starts without delay. Otherwise
            // five trophies leave within 4 * 0.15 = 0.6 seconds, and the last lands 1.2 seconds
            // later.
            for (var start = Application.Time.Now; Application.Time.Now - start < starsLaunchInterval && !SkipInput.IsTriggered;)
            {
                yield return null;
            }
        }
    }

    private void SpawnExplosionVFX(ParticleSystemManager trophy)
    {
        FlyingTrophy.End(trophy);
        if (!poolDestroyed && tournamentsEntryButton.Exists())
        {
            SimplePool.Spawn(vfxExplosionBlueprint, tournamentsEntryButton.Node).DespawnAfterSeconds(BurstTime);
        }
    }

    /// <summary>The map is left for a match.</summary>
    private void DestroyPool()
    {
        SimplePool.DestroyPool(vfxExplosionBlueprint);
        poolDestroyed = true;
    }
}
