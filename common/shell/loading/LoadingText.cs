using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>"Loading", with dots that come and go. It lies on the label's own object, which is off while nothing loads.</summary>
public sealed class LoadingText : SceneComponent
{
    /// <summary>For players whose language the game does not speak.</summary>
    private const string LOADING_TEXT = "Loading";

    private const int DOTS_TO_ANIMATE = 3;

    public float fadeTime = 0.5f;
    public float dotsAnimTime = 0.4f;
    public LocalizedKey loadingLocalizedKey = LocalizationKeys.LOADING;
    public required Label loadingText;

    private bool isShowing;
    private Routine? animateDotsRoutine;

    /// <summary>In the middle of its parent, and not shown yet.</summary>
    public static SceneNode Create(TextStyle style)
    {
        var label = new Label { Style = style, Align = TextAlign.Left, IsHitTarget = false };
        var node = new SceneNode("Loading text", Place.Centre(0, style.Size * 1.5f)) { label, new LoadingText { loadingText = label } };
        node.IsActive = false;
        return node;
    }

    public void Show()
    {
        if (isShowing)
        {
            return;
        }

        isShowing = true;
        loadingText.Node.IsActive = true;
        Fade(1);
        ResumableSurrogate.StopAndStart(ref animateDotsRoutine, AnimateDots(GetText()), this);
    }

    public void Hide()
    {
        if (isShowing)
        {
            isShowing = false;
            ResumableSurrogate.StopAndClear(ref animateDotsRoutine);
            Fade(0).Then(() => loadingText.Node.IsActive = false);
        }
    }

    protected override void OnWake() => loadingText.SetAlpha(0);

    protected override void OnEnable() => Show();

    protected override void OnDestroy()
    {
        loadingText.KillTweens();
        ResumableSurrogate.StopAndClear(ref animateDotsRoutine);
    }

    private string GetText() =>
        LocalizationUtils.SystemLanguageCode is { } code && LocalizationService.Implementation.IsLanguageLocalized(code)
            ? loadingLocalizedKey.Localize()
            : LOADING_TEXT;

    /// <summary>Ends the fade under way: one that hides would switch off what shows again.</summary>
    private Tween Fade(float alpha)
    {
        loadingText.KillTweens();
        return loadingText.FadeTo(alpha, fadeTime);
    }

    private IEnumerator AnimateDots(string text)
    {
        // Room for all dots from the start: the word then stands still.
        loadingText.Text = text + new string('.', DOTS_TO_ANIMATE);
        var rect = loadingText.Node.Rect;
        rect.SizeDelta = rect.SizeDelta with { X = loadingText.PreferredWidth };
        for (var dots = 1; ; dots = (dots + 1) % (DOTS_TO_ANIMATE + 1))
        {
            loadingText.Text = text + new string('.', dots);
            yield return new WaitForSeconds(dotsAnimTime);
        }
    }
}
