/*
 * Builds the coach with his speech bubble and keeps both in place at the lower edge. Create makes
 * the nodes; Say gives a coach who is already there a new speech and subject, and Leave fades him
 * out. Stand runs in each late update: ChooseSide picks the side from the subject's corners, then
 * Hold anchors man and bubble there. IsAtRight, isPointingBack, aside and the bubble's IsNarrow
 * carry the result from one frame to the next.
 */
using System.Collections;
using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// The coach and his bubble, at the lower edge of the window: on the left, or mirrored on the right when he speaks of
/// something at the left.
/// </summary>
public sealed class Coach : SceneComponent
{
    private const float Size = 232;

    /// <summary>From the window's edge: the controls have their place there.</summary>
    private const float FromEdge = 150;
    private const float BubbleFromEdge = 408;

    /// <summary>As high as his mouth.</summary>
    private const float BubbleHeight = 138;
    private const float HintDelay = 1;

    /// <summary>So far he may step aside for what he speaks of.</summary>
    private const float Aside = 130;
    private const float FadeTime = 0.15f;

    public required FTUECoach man;
    public required FTUESpeechBubble bubble;
    public required BubbleSize bubbleSize;

    /// <summary>What he speaks of.</summary>
    public UITag? subject;

    /// <summary>Next to a thing at the window's edge he points at it. Else he leaves that side free.</summary>
    public bool standsBeside;

    /// <summary>Says what a click does.</summary>
    public CanvasGroup? hint;

    private bool isPointingBack;
    /// <summary>
    /// Zero or an overlap below Aside, by which man and bubble both move towards the edge.
    /// </summary>
    private float aside;

    /// <summary>
    /// ChooseSide overwrites this while a subject is found. Without one, the value set from outside
    /// holds.
    /// </summary>
    public bool IsAtRight { get; set; }

    public static SceneNode Create(LocalizedKey speech, CoachPose pose, UITag? subject = null, LocalizedKey? hint = null)
    {
        var image = new Image { IsHitTarget = false };
        var man = new FTUECoach { image = image, Pose = pose };
        var (balloon, text) = (new Image { IsHitTarget = false }, new Label { Style = TextStyles.Speech with { Size = 34, LineHeight = 1.12f }, Wraps = true, MinSize = 24 });
        var content = new SceneNode("Bubble", Place.Fill()) { balloon, new SceneNode("Text", Place.Fill(34, 14, 34, 18)) { text } };
        var bubble = new FTUESpeechBubble { content = content.Rect, balloon = balloon, text = text };
        var size = new BubbleSize(text);
        var coach = new Coach { man = man, bubble = bubble, bubbleSize = size, subject = subject };
        if (hint is { } words)
        {
            coach.hint = new();
            content.Add(ClickHint.Create(words, Place.At(0.5f, 0, 0, 48, 0, -60), coach.hint));
        }

        bubble.SetSpeech(speech);
        return new("Coach", Place.Fill())
        {
            coach,
            new SceneNode("Man", Place.At(0, 0, Size, Size)) { man, new SceneNode("Picture", Place.Fill()) { image } },
            new SceneNode("Speech", Place.At(0, 0, 400, 100)) { bubble, size, content },
        };
    }

    public void Say(LocalizedKey speech, CoachPose pose, UITag? about = null)
    {
        // The old subject's results must go before Stand: ChooseSide never sets IsNarrow back to
        // false, and without a new subject it does not run at all.
        subject = about;
        (IsAtRight, isPointingBack, aside, bubbleSize.IsNarrow) = (false, false, 0, false);
        Stand();
        man.ChangePose(pose);
        bubble.SetSpeech(speech);
        bubble.ShowAnew();
        Fade(1);
    }

    public void Leave() => Fade(0);

    protected override void OnEnable()
    {
        Stand();
        if (hint is not null)
        {
            hint.Alpha = 0;
            StartRoutine(ShowHint());
        }
    }

    /// <summary>
    /// The subject may move and the bubble's width changes with its text, so one placement would
    /// not last.
    /// </summary>
    protected override void OnLateUpdate() => Stand();

    private void Fade(float alpha)
    {
        var group = this.GetOrAddComponent<CanvasGroup>();
        // A fade that still runs, as when Say follows Leave at once, would pull against the new
        // one.
        group.KillTweens();
        group.FadeTo(alpha, FadeTime);
    }

    private IEnumerator ShowHint()
    {
        yield return new WaitForSeconds(HintDelay);
        hint!.FadeTo(1, 0.3f);
    }

    private void Stand()
    {
        // When no marked thing is found, the last side and shift stay.
        if (subject is { } tag && UIMark.Find(tag) is RectTransform target)
        {
            ChooseSide(target);
        }

        // At the right he faces left, into the window. Pointing back turns him round, towards the
        // thing at his own edge.
        man.Inverted = IsAtRight != isPointingBack;
        bubble.SetPointerSide(IsAtRight ? PointerSide.Right : PointerSide.Left);
        // The pivot is his middle, so turning him does not move him: 266 from the edge leaves 150
        // free beside him.
        Hold(man.Node.Rect, new(0.5f, 0), new(FromEdge + Size / 2, -14));
        // The pivot is the bubble's side next to him, so longer text grows away from him.
        Hold(bubble.Node.Rect, new(IsAtRight ? 1 : 0, 0.5f), new(BubbleFromEdge, BubbleHeight));
    }

    private void ChooseSide(RectTransform target)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        target.GetWorldCorners(corners);
        var (window, one, other) = (Node.Rect.Rect, Transform.ToLocal(corners[0]).X, Transform.ToLocal(corners[2]).X);
        // The whole thing must lie within FromEdge of the border. In a window from -960 to 960,
        // one from -900 to -840 is at the left edge, as -840 is below -810.
        var (isAtLeftEdge, isAtRightEdge) = (Math.Max(one, other) < window.X + FromEdge, Math.Min(one, other) > window.Right - FromEdge);
        isPointingBack = standsBeside && (isAtLeftEdge || isAtRightEdge);
        // Beside a thing he takes its side, else the opposite one: a thing centred at -300 sends
        // him to the right.
        IsAtRight = isPointingBack ? isAtRightEdge : (one + other) / 2 < window.Centre.X;

        // Where his bubble would cover the edge of it.
        var (reach, low) = (BubbleFromEdge + bubble.Node.Rect.Rect.Width + 8, Math.Min(Transform.ToLocal(corners[0]).Y, Transform.ToLocal(corners[2]).Y));
        // With the left border at -960 and a bubble 500 wide, reach is 916 and the bubble ends
        // near -44. A thing that starts at -104 is overlapped by 60, so he steps aside by 60; from
        // 130 on the bubble turns narrow instead.
        var overlap = IsAtRight ? Math.Max(one, other) - (window.Right - reach) : window.X + reach - Math.Min(one, other);
        var isHiding = low - window.Y < BubbleHeight && overlap > 0;
        // Once narrow it stays so until Say. A narrow bubble overlaps less, and deciding anew
        // would switch it back and forth between frames.
        bubbleSize.IsNarrow |= isHiding && overlap >= Aside;
        aside = isHiding && overlap < Aside ? overlap : 0;
    }

    private void Hold(RectTransform rect, Vector2 pivot, Vector2 place)
    {
        var edge = IsAtRight ? 1 : 0;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(edge, 0), new(edge, 0), pivot);
        // Places are given from the left and negated at the right: 408 with aside 60 becomes 348
        // or -348.
        rect.AnchoredPosition = place with { X = (place.X - aside) * (IsAtRight ? -1 : 1) };
    }
}
