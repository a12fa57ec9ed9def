using System.Numerics;

namespace Rackmoor;

/// <summary>
/// The cue at the table. It lies on the cue ball, and its X axis is the way that the ball will go: whatever aims turns it, and
/// the strike follows from where it points.
/// </summary>
public sealed partial class Cue : SceneComponent
{
    public float fadeDuration = 0.2f;
    public required SpriteRenderer spriteRenderer;
    public required Guideline guideline;

    /// <summary>Glows while the player aims better than usual.</summary>
    public SceneNode? cueBoostAnimation;

    private readonly ControlVariables controls = ControlVariables.Instance;
    private int defaultOrderInLayer;
    private float fadeAlpha;
    private Tween<float>? fade;

    /// <summary>It lies on the cue ball, ready to shoot.</summary>
    public bool IsPrepared { get; set; }

    public bool IsPointingAtBall => guideline.IsPointingToBall;

    public Vector2Variable CueSpin => controls.cueSpin;

    private bool IsBoosted => CueVariables.Instance.currentAimBoost.Value > 0;

    private static GameplayControls Scheme => GameplayService.Instance.GameplayControls;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    /// <summary>Goes to the cue ball, ready to aim and shoot. Once the match is decided it stays away.</summary>
    public void Prepare()
    {
        if (TableVariables.Instance.cueBall.Value is not { } cueBall || GameplayService.Instance.CurrentMatchState != MatchState.Ongoing)
        {
            return;
        }

        Transform.Position = new(cueBall.Position, Transform.Position.Z);
        guideline.SetGuidelineUIVersion();
        guideline.ShowGuidelineUI();
        guideline.OnCueMoved(Direction);
        Enabled = true;
        IsPrepared = true;
        spriteRenderer.KillTweens(complete: true);
        spriteRenderer.Node.IsActive = true;
        if (IsBoosted)
        {
            ShowBoost();
        }

        CueSpin.Value = Vector2.Zero;
    }

    public void Fade(bool fadeOut)
    {
        cueBoostAnimation?.IsActive = !fadeOut && IsPrepared && IsBoosted;
        if (fadeOut && !Enabled)
        {
            // It has struck, and goes by itself.
            guideline.HideGuidelineUI();
            guideline.SetGuidelineAlpha(0);
            return;
        }

        var alpha = fadeOut ? 0 : 1f;
        if (!fade.IsTweeningTo(alpha))
        {
            fade?.Kill();
            fade = Tween.To(() => fadeAlpha, SetAlpha, alpha, fadeDuration).LinkedTo(this);
        }
    }

    /// <summary>The cue makes room while the player places balls by hand.</summary>
    public void MovingCueBallChanged(bool isMoving)
    {
        Node.IsActive = !isMoving;
        if (isMoving)
        {
            if (IsBoosted)
            {
                guideline.ResetGuidelineLengthAnimation();
            }
        }
        else
        {
            Prepare();
        }
    }

    /// <summary>Lifts the cue above what a lesson lays over the table.</summary>
    public void OverrideRendererOrderInLayer(int order) => spriteRenderer.SortingOrder = order;

    public void ResetRendererOrderInLayer() => spriteRenderer.SortingOrder = defaultOrderInLayer;

    protected override void OnWake()
    {
        defaultOrderInLayer = spriteRenderer.SortingOrder;
        initialVisualsLocalPosition = spriteRenderer.Transform.LocalPosition;
        maximumVisualsLocalPosition = Transform.ToLocal(maximumForceCuePosition.Position);
        GameplayService.Instance.RegisterCue(this);
        this.FollowChanges(controls.isMovingCueBall, MovingCueBallChanged);
        this.Follow(CueVariables.Instance.currentCueData, ShowCue);
        this.Follow(CueVariables.Instance.currentCueAngle, OnCueAngleSet);
        this.Follow(CueVariables.Instance.currentAimBoost, OnAimBoostSet);
        Options.OnCueSensitivityChangedEvent += ReadSensitivity;
        AtEnd(() => Options.OnCueSensitivityChangedEvent -= ReadSensitivity);
        ShowCue(CueVariables.Instance.currentCueData.Value);
        ReadSensitivity();
    }

    protected override void OnUpdate()
    {
        RunDueDrags();
        Turn();
    }

    protected override void OnDestroy()
    {
        GameplayService.Instance.UnregisterCue();
        CueVariables.Instance.currentCueData.Value?.UnloadSprite();
        ResumableSurrogate.StopAndClear(ref swing);
    }

    private void SetAlpha(float alpha)
    {
        fadeAlpha = alpha;
        spriteRenderer.Color = spriteRenderer.Color.WithAlpha(alpha);
        guideline.SetGuidelineAlpha(alpha);
    }

    private void ShowCue(CueData? cue) => cue?.LoadSpriteAsync(sprite => spriteRenderer.Sprite = sprite);

    private void OnAimBoostSet(int boost)
    {
        if (boost > 0 && guideline.IsVisible)
        {
            ShowBoost();
        }
    }

    private void ShowBoost()
    {
        cueBoostAnimation?.IsActive = true;
        guideline.ShowAimBoostAnimation();
    }
}
