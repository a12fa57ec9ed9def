/*
 * Puts a button for the free life video in a given place and unrolls it only while the video's
 * requirements are met. A routine checks them every two seconds once a video is there, and each
 * change of lives or modifiers starts that routine afresh. Show alone changes isShowing, the input
 * and the height, which keeps the three in step.
 */
using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>Hangs under the hearts while a video brings one more.</summary>
public sealed class LivesAdPrompt : SceneComponent
{
    private const float ScaleDuration = 0.3f;

    /// <summary>Nobody is beckoned the moment he comes to the map.</summary>
    private const float Delay = 2;
    private const float SHOW_TENTATIVE_INTERVAL = 2;

    /// <summary>
    /// Begins without input, to match isShowing, which begins as false.
    /// </summary>
    private readonly CanvasGroup group = new() { Interactable = false, BlocksInput = false };
    private Routine? tryingToShowRoutine;
    private bool isShowing;

    private static RewardedVideoAd Video => RewardedVideoAd.FreeLifeRewardedVideo;

    private static LivesService Lives => LivesService.Instance;

    public static SceneNode Create(RectTransform place)
    {
        var prompt = new LivesAdPrompt();
        var button = GameButton.Create("+1", ButtonColor.Orange, () => Video.ShowAd(), place).WithSign(Glyphs.Play);
        button.GetComponentInChildren<Label>(includeInactive: true)!.Style = TextStyles.OnButton(ButtonColor.Orange, 25);
        button.Add(prompt.group);
        // The prompt sits on the button's own node, so scaling its Transform scales the whole
        // button.
        button.Add(prompt);
        return button;
    }

    /// <summary>
    /// Only the height is 0, so the button later unrolls downwards or upwards at its full width.
    /// </summary>
    protected override void OnWake() => Transform.LocalScale = new(1, 0, 1);

    protected override void OnStart()
    {
        Lives.OnAmountOfLivesChangedEvent += OnLivesChanged;
        AtEnd(() => Lives.OnAmountOfLivesChangedEvent -= OnLivesChanged);
        Lives.OnModifierAddedEvent += OnModifierChanged;
        AtEnd(() => Lives.OnModifierAddedEvent -= OnModifierChanged);
        Lives.OnModifierDeletedEvent += OnModifierChanged;
        AtEnd(() => Lives.OnModifierDeletedEvent -= OnModifierChanged);
        TryToShow();
    }

    protected override void OnDestroy() => ResumableSurrogate.StopAndClear(ref tryingToShowRoutine);

    private void OnLivesChanged(int old, int now, int change) => TryToShow();

    private void OnModifierChanged(LivesSystemTimeBasedModifier modifier) => TryToShow();

    /// <summary>
    /// Stopping the old routine first keeps a single loop running, however many events arrive.
    /// </summary>
    private void TryToShow() => ResumableSurrogate.StopAndStart(ref tryingToShowRoutine, TryToShowEnumerator(), this);

    private IEnumerator TryToShowEnumerator()
    {
        while (true)
        {
            yield return AdsService.Instance.WaitForVideoEnumerator();
            // Acts only on a difference, so a repeated check with the same answer doesn't start
            // the animation again.
            if (Video.IsMeetingAllRequirements() != isShowing)
            {
                Show(!isShowing);
            }

            yield return new WaitForSeconds(SHOW_TENTATIVE_INTERVAL);
        }
    }

    private void Show(bool isOffered)
    {
        isShowing = isOffered;
        group.Interactable = group.BlocksInput = isOffered;
        // Brings a running animation to its end first, so that two never pull at the same scale.
        Transform.KillTweens(complete: true);
        if (isOffered)
        {
            // The delay holds for showing only; hiding begins at once.
            Transform.ScaleTo(Vector3.One, ScaleDuration).WithEase(Ease.OutBack).WithDelay(Delay);
        }
        else
        {
            Transform.ScaleTo(new Vector3(1, 0, 1), ScaleDuration).WithEase(Ease.InBack);
        }
    }
}
