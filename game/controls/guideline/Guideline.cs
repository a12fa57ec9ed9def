using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>Foresees the shot for the present aim, and has it drawn.</summary>
public sealed partial class Guideline : SceneComponent
{
    public required GuidelineUI classicGuidelineUI;
    public GuidelineUI? newGuidelineUI;

    private readonly GuidelineData guidelineData = new();
    private readonly ControlVariables controls = ControlVariables.Instance;
    private GuidelineUI? guidelineUI;
    private Vector2 lastDirection;
    private float alpha = 1;

    public bool IsPointingToBall => controls.isAimingAtLegalBall.Value;

    /// <summary>How long the aim line is.</summary>
    public float CueToCueBallGuidelineSize => Vector2.Distance(guidelineData.CueStartPosition, guidelineData.CueBallStartPosition);

    public float CueBallDirectionGuidelineSize => Vector2.Distance(guidelineData.CueBallStartPosition, guidelineData.CueBallEndPosition);

    public float HitBallDirectionGuidelineSize => Vector2.Distance(guidelineData.HitBallStartPosition, guidelineData.HitBallEndPosition);

    public bool IsVisible { get; set; }

    internal GuidelineData Data => guidelineData;

    private GuidelineUI Lines => guidelineUI ??= classicGuidelineUI;

    /// <summary>Takes the drawing of the controls that the player has.</summary>
    public void SetGuidelineUIVersion()
    {
        var wanted = GameplayService.Instance.GameplayControls.NewControlsEnabled ? newGuidelineUI ?? classicGuidelineUI : classicGuidelineUI;
        if (wanted != guidelineUI)
        {
            guidelineUI?.Hide();
            guidelineUI = wanted;
        }
    }

    public void ShowGuidelineUI()
    {
        (guidelineData.GuidelineLengthAnimationMultiplier, guidelineData.ExtensionLengthAnimationMultiplier) = (1, 1);
        IsVisible = true;
        Lines.Show();

        // It may have been faded while the other controls had theirs drawn.
        Lines.SetAlpha(alpha);
    }

    public void HideGuidelineUI()
    {
        IsVisible = false;
        Lines.Hide();
    }

    public void SetGuidelineAlpha(float newAlpha)
    {
        alpha = newAlpha;
        IsVisible = alpha > 0;
        Lines.SetAlpha(alpha);
    }

    /// <summary>The aim has changed.</summary>
    public void OnCueMoved(Vector2 cueDirection)
    {
        lastDirection = cueDirection;
        guidelineData.HitBall = null;
        if (TableVariables.Instance.cueBall.Value is { } cueBall && TableVariables.Instance.currentTable.Value is not null && GetFirstCollision(cueBall, cueDirection) is { } hit)
        {
            Foresee(cueBall, cueDirection, hit);
            Lines.UpdateGuideline(guidelineData, IsPointingToBall, isAnimatingGuideline);
        }
    }

    protected override void OnWake()
    {
        this.FollowChanges(controls.isMovingCueBall, OnMovingCueBall);
        this.Follow(CueVariables.Instance.currentCueData, OnCueSet);
    }

    protected override void OnDestroy()
    {
        growing?.Kill();
        growingExtensions?.Kill();
    }

    private void OnMovingCueBall(bool isMoving)
    {
        if (GameplayService.Instance.CurrentMatchState == MatchState.Ongoing)
        {
            Node.IsActive = !isMoving;
        }
    }

    private void OnCueSet(CueData? cue) => OnCueMoved(lastDirection);
}
