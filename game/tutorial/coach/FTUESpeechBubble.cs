using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What the coach says. It slides out beside him.</summary>
public sealed class FTUESpeechBubble : SceneComponent
{
    private const float ALPHA_DURATION = 0.3f;
    private const float MOVE_DURATION = 0.3f;
    private const float HiddenDistance = 50;

    public required RectTransform content;
    public required Image balloon;
    public required Label text;

    private PointerSide? pointerSide;
    private LocalizedKey speech;
    private bool isVisible;

    public event Action? OnShowEvent;

    private float HiddenPlace => pointerSide == PointerSide.Right ? HiddenDistance : -HiddenDistance;

    private CanvasGroup CanvasGroup => content.Node.GetOrAddComponent<CanvasGroup>();

    /// <summary>In the player's language, whichever that is from now on.</summary>
    public void SetSpeech(LocalizedKey key)
    {
        speech.SetTextComponent(null);
        speech = key;
        speech.SetTextComponent(text);
    }

    public void SetPointerSide(PointerSide side)
    {
        if (pointerSide != side)
        {
            pointerSide = side;
            balloon.Picture = new SpeechBalloon(side == PointerSide.Right);
        }
    }

    public void Show()
    {
        if (!isVisible)
        {
            isVisible = true;
            content.AnchoredPosition = new(HiddenPlace, 0);
            Move(0, 1, Ease.OutCirc);
            OnShowEvent?.Invoke();
        }
    }

    public void Hide()
    {
        if (isVisible)
        {
            isVisible = false;
            Move(HiddenPlace, 0, Ease.InCirc);
        }
    }

    /// <summary>It comes once more, with other words.</summary>
    public void ShowAnew()
    {
        (isVisible, CanvasGroup.Alpha) = (false, 0);
        Show();
    }

    protected override void OnEnable() => ShowAnew();

    protected override void OnDestroy() => speech.SetTextComponent(null);

    private void Move(float x, float alpha, Ease ease)
    {
        content.KillTweens();
        CanvasGroup.KillTweens();
        content.AnchoredMoveToX(x, MOVE_DURATION).WithEase(ease);
        CanvasGroup.FadeTo(alpha, ALPHA_DURATION);
    }
}
