using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>The bar that fills with the score, and lights a star at each score that the level asks for.</summary>
public sealed partial class StarMeter : SceneComponent
{
    public float fillDuration = 1.5f;

    /// <summary>How much of a gain shows, over the share of the duration.</summary>
    public AnimationCurve barSpeedCurve = AnimationCurve.EaseInOut(0, 0, 1, 1);
    public required RectTransform fillArea;
    public required RectTransform fillBar;

    /// <summary>True while the bar fills. The match is won only after that.</summary>
    public required BoolVariable isAnimating;
    public required IReadOnlyVariable<int> currentScore;
    public required IReadOnlyVariable<LevelSettings?> currentLevel;

    private float shownScore;
    private Vector2 initialFillSize;
    private RunningRoutine? fillRoutine;
    private RunningRoutine? stopRoutine;

    /// <summary>The bar goes on by itself to what the score is now, but no further.</summary>
    public void StopUpdatingWithScore() => currentScore.OnValueSet -= CurrentScoreSet;

    public void SkipAnimation() => UpdateMeter(currentScore.Value, instantly: true);

    protected override void OnStart()
    {
        SetStarsFillPercentages();
        isShining = new bool[starAnimators.Length];
        initialFillSize = fillBar.Rect.Size;
        initialGlowSize = glow.Rect.Size;
        UpdateMeter(0, instantly: true);
        currentScore.OnValueSet += CurrentScoreSet;
    }

    // The routines stop with the object: nobody must wait for them.
    protected override void OnDisable() => isAnimating.Value = false;

    protected override void OnDestroy() => StopUpdatingWithScore();

    /// <summary>A score that went down was taken back: nothing to celebrate.</summary>
    private void CurrentScoreSet(int newScore) => UpdateMeter(newScore, instantly: shownScore >= newScore);

    private void UpdateMeter(int score, bool instantly)
    {
        if (!Node.IsActiveInScene)
        {
            return;
        }

        if (instantly)
        {
            var percentage = GetScorePercentage(score);
            StopRoutine(fillRoutine);
            StopGlowAndShines();
            FillBar(percentage);
            UpdateStars(percentage, animate: false);
            shownScore = score;
            currentUnlockedStars.Value = GetUnlockedStarIndex(percentage);
            isAnimating.Value = false;
            return;
        }

        if (!isAnimating.Value)
        {
            AudioEvents.BarProgress.Trigger();
        }

        AnimateFill(score);
    }

    private void AnimateFill(int scoreGoal)
    {
        isAnimating.Value = true;
        StopRoutine(fillRoutine);
        StopRoutine(stopRoutine);
        fillRoutine = StartRoutine(FillToGoal(scoreGoal));
    }

    private IEnumerator FillToGoal(int targetGoal)
    {
        var (elapsed, start) = (0f, shownScore);
        while (shownScore < targetGoal)
        {
            elapsed += Application.Time.DeltaTime;

            // Whatever the curve does, the bar arrives: the match waits for it.
            var share = elapsed < fillDuration ? barSpeedCurve.Evaluate(elapsed / fillDuration) : 1;
            shownScore = Math.Min(start + (targetGoal - start) * share, targetGoal);
            var percentage = GetScorePercentage(shownScore);
            FillBar(percentage);
            UpdateStars(percentage, animate: true);
            UpdateGlows(percentage);
            yield return null;
        }

        isAnimating.Value = false;
        stopRoutine = StartRoutine(DelayStop());
    }

    private void FillBar(float percentage) => fillBar.SetSize(initialFillSize with { X = initialFillSize.X * percentage });

    private float GetScorePercentage(float score)
    {
        if (currentLevel.Value is not { ScoreProgression: var thresholds })
        {
            // It is still loading.
            return 0;
        }

        score = Math.Clamp(score, 0, thresholds[^1]);
        var reached = Array.FindLastIndex(thresholds, threshold => score >= threshold);
        if (reached == thresholds.Length - 1)
        {
            return 1;
        }

        var (from, fromScore) = reached < 0 ? (0, 0) : (starFillPercentages[reached], thresholds[reached]);
        var (to, toScore) = (starFillPercentages[reached + 1], thresholds[reached + 1]);
        return Math.Clamp(from + (to - from) * (score - fromScore) / (toScore - fromScore), 0, 1);
    }
}
