using System.Collections;

namespace Rackmoor;

/// <summary>
/// Shows a banner for each special shot, one after the other. A shot can earn so many that they would last longer than the
/// turn: of one kind only the first is shown, and of balls in a row only the longest row.
/// </summary>
public sealed class SpecialShotAnimation : SceneComponent
{
    /// <summary>Balls that drop within so many seconds belong together.</summary>
    public float sampleSeconds = 0.3f;

    private readonly SpecialShotBanner banner;
    private readonly HashSet<SpecialShotType> hasShownTypeInSample = [];
    private bool isPlaying;
    private float lastAnimationTimestamp;
    private int animatingTurn = -1;
    private int maxConsecutive = -1;
    private int currentSoundIndex;
    private double animationStartTime;

    internal SpecialShotAnimation(SpecialShotBanner banner)
    {
        this.banner = banner;
        banner.Animator.On(SpecialShotBanner.End, OnAnimationEnd);
    }

    private static SpecialShotAnimationDefinitionVariables SpecialShots => ScoreVariables.Instance.specialShots;

    protected override void OnWake()
    {
        SpecialShots.Clear();
        this.Follow(TableVariables.Instance.lastPocketedBall, CheckSpecialShots);
        this.Follow(TurnVariables.Instance.onTurnReady, OnTurnReady);
        Node.IsActive = false;
    }

    private void CheckSpecialShots(Ball? ball)
    {
        if (!isPlaying && SpecialShots.Values.Length > 0)
        {
            hasShownTypeInSample.Clear();
            maxConsecutive = -1;
            isPlaying = true;
            Node.IsActive = true;
            StartRoutine(DelayFirstPlay());
        }
    }

    private IEnumerator DelayFirstPlay()
    {
        yield return new WaitForSeconds(sampleSeconds);
        currentSoundIndex = 0;
        CleanAnimationSample();
        PlayNextOrHide();
    }

    private void PlayNextOrHide()
    {
        if (SpecialShots.Values is [var next, ..])
        {
            PlayNextAnimation(next);
        }
        else
        {
            isPlaying = false;
            Node.IsActive = false;
        }
    }

    private void PlayNextAnimation(SpecialShotAnimationDefinition shot)
    {
        hasShownTypeInSample.Add(shot.Type);
        (lastAnimationTimestamp, animatingTurn, animationStartTime) = (shot.Timestamp, shot.Turn, Application.Time.RealNow);
        if (shot.Type == SpecialShotType.Consecutive)
        {
            maxConsecutive = shot.Number;
        }

        (shot.Type == SpecialShotType.Consecutive ? AudioEvents.SpecialShotInARow : GetIncrementalSound()).Trigger();
        banner.Show(shot);
    }

    /// <summary>Banners that follow each other sound higher and higher.</summary>
    private AudioEvent GetIncrementalSound() => currentSoundIndex++ switch
    {
        0 => AudioEvents.SpecialShot1,
        1 => AudioEvents.SpecialShot2,
        2 => AudioEvents.SpecialShot3,
        _ => AudioEvents.SpecialShot4,
    };

    private void OnTurnReady() => currentSoundIndex = 0;

    private void OnAnimationEnd()
    {
        lastAnimationTimestamp += (int)(Application.Time.RealNow - animationStartTime);
        CleanAnimationSample();

        // The first one has just been shown.
        SpecialShots.SetValues([.. SpecialShots.Values.Skip(1)]);
        PlayNextOrHide();
    }

    /// <summary>Takes out what need not be shown any more. The first one stays: it is being shown, or comes next.</summary>
    private void CleanAnimationSample()
    {
        var hasConsecutive = false;
        foreach (var shot in SpecialShots.Values.Skip(1).Reverse())
        {
            bool isNeeded;
            if (shot.Type == SpecialShotType.Consecutive)
            {
                isNeeded = shot.Number >= maxConsecutive && !hasConsecutive;
                hasConsecutive |= isNeeded;
                maxConsecutive = Math.Max(maxConsecutive, shot.Number);
            }
            else
            {
                isNeeded = shot.Turn > animatingTurn
                    || !hasShownTypeInSample.Contains(shot.Type)
                    || shot.Timestamp > lastAnimationTimestamp + sampleSeconds;
            }

            if (!isNeeded)
            {
                SpecialShots.RemoveValue(shot);
            }
        }
    }
}
