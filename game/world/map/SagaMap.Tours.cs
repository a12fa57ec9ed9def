using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>The ways to other tours, and back to the pin.</summary>
public sealed partial class SagaMap
{
    private const float ScrollToPlayerPositionAnimationDuration = 1;

    /// <summary>Of the arrows, from the map's ends.</summary>
    private const float ArrowInset = 130;

    /// <summary>Where on the map the pin stands; null while another tour is shown.</summary>
    private float? PositionOfPin => World.currentTourLayout.Value == World.visibleTourLayout.Value || levelLaunchers.Count == 0
        ? FindPlace(Player.Profile.CurrentLevelNumberIndex)
        : null;

    /// <summary>To which side the pin lies: -1 or 1. 0 while it is in view.</summary>
    public int SideOfPin => SagaMapPlayerPin.GetPositionRelativeToVisibleTour() switch
    {
        SagaMapPlayerPin.RelativePosition.Previous => -1,
        SagaMapPlayerPin.RelativePosition.Next => 1,
        _ => PositionOfPin is not { } place || scrollRect.Shows(place) ? 0 : place < scrollRect.Centre ? -1 : 1,
    };

    /// <summary>Has painted, while another scene is still open, what the player will see first.</summary>
    public static void PaintAhead()
    {
        if (Tour is not var (_, plan))
        {
            return;
        }

        var (screen, height) = (Application.Screen.Size, 2 * CameraScaler.FitToScreen(SagaMapScene.View.Y / 2, SagaMapScene.View));
        var width = height * screen.X / screen.Y;
        var left = Math.Clamp((FindPlace(Player.Profile.CurrentLevelNumberIndex) ?? 0) - width / 2, 0, Math.Max(0, plan.Width - width));
        var last = Math.Min(SagaMapStreamer.GetSliceIndexAtCoordinate(left + width), plan.SliceCount - 1);
        for (var i = SagaMapStreamer.GetSliceIndexAtCoordinate(left); i <= last; i++)
        {
            TourScenery.PaintAhead(plan, i, screen.Y / height);
        }
    }

    public void OnScrollToCurrentPosition()
    {
        if (!IsBusy)
        {
            ScrollToPin(null);
        }
    }

    private void ScrollToPin(Action? done)
    {
        if (PositionOfPin is not { } place)
        {
            StartRoutine(ChangeTour(World.currentTourLayout.Value!, () => PositionOfPin ?? 0, done));
        }
        else if (scrollRect.Shows(place, margin: 100))
        {
            done?.Invoke();
        }
        else
        {
            inputBlocker.IsActive = true;
            scrollRect.TravelTo(place, ScrollToPlayerPositionAnimationDuration, () =>
            {
                inputBlocker.IsActive = false;
                done?.Invoke();
            });
        }
    }

    private void GoToNeighbour(int step)
    {
        var (world, shown) = (World.WorldLayoutData!, World.visibleTourLayout.Value!);
        if (!IsBusy && (step > 0 ? world.GetNextTour(shown) : world.GetPreviousTour(shown)) is { } tour)
        {
            StartRoutine(ChangeTour(tour, () => step > 0 ? 0 : Width, null));
        }
    }

    /// <summary>Exchanges the tour behind the black overlay. One that can't be read leaves the player where he is.</summary>
    private IEnumerator ChangeTour(TourLayout tour, Func<float> findCentre, Action? done)
    {
        inputBlocker.IsActive = true;
        yield return BlackOverlayService.Instance.FadeInEnumerator();
        yield return LoadTour(tour);
        if (LoadTourOperation.Failed)
        {
            done = null;
        }
        else
        {
            World.visibleTourLayout.Value = tour;
            ShowTour(findCentre());
            yield return mapStreamer.Painting;
        }

        inputBlocker.IsActive = false;
        BlackOverlayService.Instance.FadeOut();
        done?.Invoke();
    }

    private static IEnumerator LoadTour(TourLayout tour)
    {
        if (Tour?.Layout != tour)
        {
            yield return LoadTourOperation.Load(tour);
            if (LoadTourOperation.Failed)
            {
                StateIdentifier.DownloadFailedState.Enter();
            }
        }
    }

    private static float? FindPlace(int levelNumber) =>
        Tour is var (layout, plan) && layout.TryGetLevelIndexOnTour(levelNumber, out var index) && index < plan.Levels.Count ? plan.Levels[index].X : null;

    private void PlaceTourButtons(TourLayout layout, TourPlan plan)
    {
        var world = World.WorldLayoutData!;
        previousTourButton.IsActive = world.GetPreviousTour(layout) is not null;
        previousTourButton.Rect.AnchoredPosition = new Vector2(ArrowInset, plan.CameraPath[0].Y);
        nextTourButton.IsActive = world.GetNextTour(layout) is not null;
        nextTourButton.Rect.AnchoredPosition = new Vector2(plan.Width - ArrowInset, plan.CameraPath[^1].Y);
    }
}
