/*
 * Shows the badge of the player's current league and opens or closes a tooltip with its name at
 * each click. The tooltip exists from the start at scale zero, and isTooltipOpened tells which way
 * the next tween goes.
 */
namespace Rackmoor;

/// <summary>The badge of the player's league. A click tells its name.</summary>
public sealed class LeagueIcon : SceneComponent
{
    private const float TOOLTIP_ANIMATION_DURATION = 0.3f;

    private readonly SceneNode tooltipContainer = Tooltip.Create("", new RectTransform { AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), Pivot = new(0.5f, 0), SizeDelta = new(260, 54), AnchoredPosition = new(60, 16), LocalScale = default });

    private bool isTooltipOpened;

    private static LeagueData League => LeaguesService.Instance.CurrentLeagueData;

    public static SceneNode Create(RectTransform place)
    {
        var (icon, button) = (new LeagueIcon(), new Button());
        button.Clicked += icon.Toggle;
        return new("League", place) { icon, button, new ButtonBase(), new Image { Picture = League.Icon }, icon.tooltipContainer };
    }

    private void Toggle()
    {
        isTooltipOpened = !isTooltipOpened;
        // Read anew at each click, because the tooltip is created with an empty text and the
        // league can change.
        tooltipContainer.GetComponentInChildren<Label>()!.Text = League.nameLocalizedKey.Localize();
        // A quick second click meets a tween that is still running; the new one takes over from
        // the scale reached.
        tooltipContainer.Transform.KillTweens();
        tooltipContainer.Transform.ScaleTo(isTooltipOpened ? 1 : 0, TOOLTIP_ANIMATION_DURATION).WithEase(isTooltipOpened ? Ease.OutBack : Ease.InBack);
    }
}
