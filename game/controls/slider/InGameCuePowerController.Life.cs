/*
 * Ties the slider to the turn: it hides while a shot is under way and comes back afterwards. Each
 * update draws the cue towards the target that the pulling code has set, unless the state is
 * Animating. The cue is put at rest on waking, and again once hiding has finished.
 */
using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>The slider is there while there is a shot to play, and shows the cue that the player has.</summary>
public sealed partial class InGameCuePowerController
{
    /// <summary>Shows the player's own cue.</summary>
    public bool updateCueSprites = true;
    public required Image cueImage;

    private static CueVariables Cue => CueVariables.Instance;

    private static TurnVariables Turns => TurnVariables.Instance;

    protected override void OnWake() => ResetCueToDefaultPosition();

    protected override void OnEnable()
    {
        this.Follow(Turns.ongoingShot, OnOngoingShot);
        this.Follow(Cue.currentCueData, ShowCue);
        ShowCue(Cue.currentCueData.Value);
        cueState = State.Idle;
        SetVisible(!Turns.ongoingShot.Value, instant: true);
    }

    protected override void OnDisable()
    {
        // When the slider is disabled in mid-pull, the release may not reach it, so the pull is
        // called off here and the shared flag cleared.
        if (controls.isDraggingCueFrame.Value)
        {
            TakeBack();
            controls.isDraggingCueFrame.Value = false;
        }
    }

    protected override void OnDestroy()
    {
        LostControls.Report("New Controls");
        base.OnDestroy();
    }

    protected override void OnUpdate()
    {
        if (cueState != State.Animating)
        {
            // The cap keeps the cue from passing its target: at 100 per second, a frame of 0.005 s
            // covers half the way, while one of 0.02 s would give 2 and so lands right on it.
            var share = Math.Min(Application.Time.DeltaTime * cueLerpTime, 1);
            cueHolderRectTransform.LocalPosition = Vector3.Lerp(cueHolderRectTransform.LocalPosition, new(cueTargetLocalPosition, 0), share);
        }
    }

    protected override void OnHiddenAnimationFinished() => ResetCueToDefaultPosition();

    private void OnOngoingShot(bool isOngoing) => SetVisible(!isOngoing, instant: false);

    private void ShowCue(CueData? cue)
    {
        if (updateCueSprites)
        {
            cue?.LoadSpriteAsync(sprite => cueImage.Sprite = sprite);
        }
    }
}
