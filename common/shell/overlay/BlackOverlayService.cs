using System.Collections;

namespace Rackmoor;

/// <summary>A black screen over everything. It hides scenes that go or come, and takes all input meanwhile.</summary>
public sealed class BlackOverlayService : BootstrapServiceBase<BlackOverlayService>
{
    private const int SortingOrder = 900;

    public float fadeDuration = 0.3f;

    public Blueprint blackOverlayBlueprint = new("BlackOverlay", () => new("", Place.Fill())
    {
        new Canvas { SortingOrder = SortingOrder },
        new KVCanvasScaler(),
        new CanvasGroup(),
        new RawImage { Color = Color.Black },
    });

    private CanvasGroup blackOverlayInstance = null!;
    private RawImage black = null!;
    private SceneNode? picture;
    private Tween? fadeTween;
    private bool isOpen;

    /// <summary>From the first moment of the fade to black until the screen is quite clear again.</summary>
    public bool IsBlockingInput => blackOverlayInstance.BlocksInput;

    /// <summary>Nothing else can be seen, and nobody clears the screen yet.</summary>
    public bool IsBlack => isOpen && fadeTween is not { IsActive: true };

    public override void Initialize()
    {
        var node = blackOverlayBlueprint.Create();
        node.KeepAcrossLoads();
        blackOverlayInstance = node.GetComponent<CanvasGroup>()!;
        black = node.GetComponent<RawImage>()!;
        blackOverlayInstance.Alpha = 0;
        SetBlockInteraction(false);
    }

    /// <summary>To black. Asked again, the callback runs when the fade that is under way has ended.</summary>
    public void FadeIn(bool animated = true, Action? onCompleteCallback = null)
    {
        if (isOpen)
        {
            UpdateFadeOnCompleteCallback(onCompleteCallback);
            return;
        }

        isOpen = true;
        SetBlockInteraction(true);
        Fade(1, animated, onCompleteCallback);
    }

    /// <summary>Hides what comes behind a picture that the player sees already. Whoever clears the screen blends from it.</summary>
    public void Keep(SceneNode shown)
    {
        if (isOpen)
        {
            return;
        }

        FadeIn(animated: false);
        black.Enabled = false;
        picture?.Destroy();
        picture = shown;
        picture.SetParent(blackOverlayInstance.Node, keepWorldPlace: false);
    }

    public void FadeOut(bool animated = true, Action? onCompleteCallback = null)
    {
        if (!isOpen)
        {
            UpdateFadeOnCompleteCallback(onCompleteCallback);
            return;
        }

        isOpen = false;
        Fade(0, animated, () =>
        {
            picture?.Destroy();
            (picture, black.Enabled) = (null, true);
            onCompleteCallback?.Invoke();
            // Unless the callback wants it black again.
            SetBlockInteraction(isOpen);
        });
    }

    public IEnumerator FadeInEnumerator(bool animated = true)
    {
        FadeIn(animated);
        yield return fadeTween;
    }

    public IEnumerator FadeOutEnumerator(bool animated = true)
    {
        FadeOut(animated);
        yield return fadeTween;
    }

    public void SetBlockInteraction(bool shouldBlock)
    {
        blackOverlayInstance.Interactable = shouldBlock;
        blackOverlayInstance.BlocksInput = shouldBlock;
    }

    private void Fade(float alpha, bool animated, Action? end)
    {
        fadeTween?.Kill();
        fadeTween = blackOverlayInstance.FadeTo(alpha, fadeDuration).IgnoringTimeScale().Then(end);
        if (!animated)
        {
            fadeTween.Complete();
        }
    }

    private void UpdateFadeOnCompleteCallback(Action? callback)
    {
        if (fadeTween is { IsActive: true })
        {
            fadeTween.Then(callback);
        }
        else
        {
            callback?.Invoke();
        }
    }
}
