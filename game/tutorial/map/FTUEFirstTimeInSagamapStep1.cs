using System.Collections;

namespace Rackmoor;

/// <summary>Clouds part over the land far off, and the map glides back to the first city. A click hurries it. Nothing else is to be seen.</summary>
public sealed class FTUEFirstTimeInSagamapStep1 : FTUEPopupStep
{
    private const int FarSlice = 4;

    /// <summary>In seconds. So long he sees nothing but clouds, unless what happens behind them takes longer.</summary>
    private const float CloudTime = 0.6f;
    private const float FadeTime = 0.5f;

    /// <summary>In seconds, for the glide.</summary>
    private const float TravelTime = 2.4f;
    private const float HurriedTime = 0.4f;

    /// <summary>Hides the map until it is there.</summary>
    public required CanvasGroup overlay;

    private ShopButtonsGUI? shopButtons;
    private bool isGliding;
    private int keptSlices;

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        StartRoutine(ShowMap());
    }

    protected override void OnWake()
    {
        base.OnWake();
        shopButtons = UIMark.GetComponentInTag<ShopButtonsGUI>(UITag.ShopButtonsContainer);
        shopButtons?.HideText();
        shopButtons?.Hide();
    }

    /// <summary>With the whole lesson, however that ends.</summary>
    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (shopButtons.Exists())
        {
            shopButtons.ShowText();
            shopButtons.FadeIn();
        }
    }

    protected override void OnFullScreenButtonClicked(PointerEvent pointer)
    {
        if (isGliding)
        {
            // The glide that it ends leads on.
            isGliding = false;
            Map.ScrollToSlicePosition(0, HurriedTime);
        }
    }

    protected override void OnDisable() => KeepSlices(0);

    /// <summary>A glide is smoother over land that is there already.</summary>
    private void KeepSlices(int more)
    {
        SagaMapService.Instance.SagaMapInstance?.mapStreamer.numSlicesToBuffer += more - keptSlices;
        keptSlices = more;
    }

    private IEnumerator ShowMap()
    {
        yield return new WaitWhile(() => BlackOverlayService.Instance.IsBlack);
        var start = Application.Time.Now;
        yield return HurrySequence();
        KeepSlices(FarSlice);
        Map.animationsManager.mainMenuItemsAnimationsManager.PlayOutAnimation(0);
        yield return new WaitUntil(() => Application.Time.Now - start >= CloudTime);
        Map.ScrollInstantlyToSlicePosition(Math.Min(FarSlice, Map.mapStreamer.Slices.Count - 1));
        yield return Map.Painting;
        yield return overlay.FadeTo(0, FadeTime);
        isGliding = true;
        Map.ScrollToSlicePosition(0, TravelTime, NextStep);
    }

    /// <summary>What the match has brought happens behind the clouds: else two things would move the map.</summary>
    private static IEnumerator HurrySequence()
    {
        yield return new WaitUntil(() => SagaMapService.Instance.SagaMapInstance is { IsMapLoaded: true } map && (map.animationsManager.IsPlaying || !map.IsBusy));
        if (Map.IsBusy)
        {
            SkipInput.TriggerSkip();
            yield return new WaitWhile(() => Map.IsBusy);
        }
    }
}
