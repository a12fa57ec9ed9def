using System.Collections;

namespace Rackmoor;

/// <summary>Slides the next balls along, one step for each that was potted, and one step after the other.</summary>
public sealed class PotSequenceHUDAnimationsManager : SceneComponent
{
    public const string StaticOnFirstPosition = "StaticOnFirstPosition";
    public const string StaticOnSecondPosition = "StaticOnSecondPosition";
    public const string StaticOnThirdPosition = "StaticOnThirdPosition";

    public required HUDBall hudBallOnFirstPosition;
    public required HUDBall hudBallOnSecondPosition;
    public required HUDBall hudBallOnThirdPosition;

    /// <summary>The ball that comes in as the row moves up. Hidden between two steps.</summary>
    public required HUDBall hudBallToEnter;

    private TrackPlayer director = null!;
    private Ball[] ballsSequence = [];
    private int targetBallIndex;
    private Action? playPotAnimationOnComplete;
    private RunningRoutine? animationRoutine;
    private int queuedPotAnimationCalls;
    private bool animating;
    private bool isReseting;

    /// <param name="onComplete">Runs when no more steps wait.</param>
    /// <returns>False when the order has no balls left.</returns>
    public bool PlayOrEnqueuePotAnimation(Action? onComplete)
    {
        if (targetBallIndex >= ballsSequence.Length)
        {
            return false;
        }

        if (animating)
        {
            queuedPotAnimationCalls++;
            return true;
        }

        playPotAnimationOnComplete = onComplete;
        animating = true;
        SetupHudBalls();
        director.Play();
        return true;
    }

    /// <param name="sequence">The next ball first.</param>
    /// <param name="cancelAnimation">Also while a step plays; else the order stays as it is then.</param>
    /// <returns>Whether it shows now.</returns>
    public bool TrySetBallsSequence(Ball[] sequence, bool cancelAnimation)
    {
        if (animating && !cancelAnimation)
        {
            return false;
        }

        if (cancelAnimation)
        {
            isReseting = true;
            StopRoutine(animationRoutine);
            animating = false;
            director.Stop();
        }

        targetBallIndex = 0;
        queuedPotAnimationCalls = 0;
        ballsSequence = sequence;
        SetupHudBalls();
        isReseting = false;
        return true;
    }

    /// <summary>Shows with the next step.</summary>
    /// <param name="sequence">The same balls, those that have left first.</param>
    public void ChangeOrder(Ball[] sequence) => ballsSequence = sequence;

    protected override void OnWake()
    {
        director = GetComponent<TrackPlayer>()!;
        director.Stopped += PotAnimationComplete;
        TrySetBallsSequence([], false);
    }

    private void SetupHudBalls()
    {
        SetupHudBall(hudBallOnFirstPosition, targetBallIndex, StaticOnFirstPosition);
        SetupHudBall(hudBallOnSecondPosition, targetBallIndex + 1, StaticOnSecondPosition);
        SetupHudBall(hudBallOnThirdPosition, targetBallIndex + 2, StaticOnThirdPosition);
        SetupHudBall(hudBallToEnter, targetBallIndex + 3, null);
        hudBallToEnter.SetOpacity(0);
    }

    private void SetupHudBall(HUDBall hudBall, int ballIndexOnSequence, string? stateToPlay)
    {
        var identifier = ballsSequence.ElementAtOrDefault(ballIndexOnSequence) is { } ball && ball.Exists() ? ball.BallIndirectReference?.Ref : null;
        hudBall.Node.IsActive = identifier is not null;
        if (identifier is not null)
        {
            hudBall.Setup(identifier);
            if (stateToPlay is not null)
            {
                hudBall.GetComponent<Animator>()!.Play(stateToPlay);
            }
        }
    }

    private void PotAnimationComplete(TrackPlayer player)
    {
        if (Node.IsActiveInScene && !isReseting)
        {
            animationRoutine = StartRoutine(CompleteStep());
        }
    }

    private IEnumerator CompleteStep()
    {
        // The timeline's last picture still shows. Balls change their faces together with their places, or they would jump.
        yield return null;
        targetBallIndex++;
        SetupHudBalls();
        yield return null;
        animating = false;
        if (queuedPotAnimationCalls > 0)
        {
            queuedPotAnimationCalls--;
            PlayOrEnqueuePotAnimation(playPotAnimationOnComplete);
        }
        else
        {
            playPotAnimationOnComplete?.Invoke();
        }
    }
}
