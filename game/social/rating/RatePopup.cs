/*
 * Shows the question with its row of stars and passes on one of two answers. Whoever opens the
 * popup hands over both callbacks through Initialize; Rate calls the first, ClosePopup the second.
 * Either one then drops the pair, so that an opening gives one answer at most. The stars are built
 * once in Compose and animated anew at each showing.
 */
using Korvelin.Localization;
using Rackmoor;
using static Korvelin.Localization.LocalizationKeys;

namespace Korvelin.Rackmoor.RatePopup;

/// <summary>Asks whether the player would rate the game. To close it is an answer, too.</summary>
public sealed class RatePopup : Popup
{
    private const int Stars = 5;

    /// <summary>In seconds.</summary>
    private const float FirstStar = 0.25f;
    /// <summary>
    /// The stars overlap as they pop up: the last begins after 0.25 + 4 * 0.09 = 0.61 seconds and
    /// is done at 0.91.
    /// </summary>
    private const float BetweenStars = 0.09f;
    private const float PopTime = 0.3f;

    private readonly SceneNode stars = new("Stars", Place.At(0.5f, 1, 500, 110, 0, -66));

    private Action? onRateAction;
    private Action? onCancelAction;

    public static SceneNode Compose()
    {
        var popup = new RatePopup();
        for (var i = 0; i < Stars; i++)
        {
            // Whole division makes the middle star number 2, so the five stand at -200, -100, 0,
            // 100 and 200. Every second one sits 8 higher. ShowPopup finds them by their place
            // among the children, so nothing else should be added before them.
            popup.stars.Add(new SceneNode("Star", Place.Centre(96, 96, (i - Stars / 2) * 100, i % 2 == 0 ? 0 : 8)) { new Image { Picture = Icons.Star } });
        }

        var text = new Label { Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        var rate = GameButton.Create(RATE_POPUP_RATE_BUTTON, ButtonColor.Green, popup.Rate, Place.At(0.5f, 0, 280, 92, 152, 30));
        var notNow = GameButton.Create(RATE_POPUP_NOT_YET_BUTTON, ButtonColor.Blue, popup.ClosePopup, Place.At(0.5f, 0, 280, 92, -152, 30));
        var panel = Panel.Create(RATE_POPUP_TITLE, popup.ClosePopup, Place.Centre(700, 452),
            popup.stars,
            new SceneNode("Text", Place.At(0.5f, 1, 600, 90, 0, -186)) { text, new GTX_LocalizedKey(RATE_POPUP_MESSAGE) },
            rate,
            notNow);
        panel.Add(GameButton.EqualizeWords(rate, notNow));
        return PopupScreen.Create(popup, panel);
    }

    /// <summary>
    /// Needed for each opening, since an answer clears both callbacks. Without it the buttons
    /// merely close the popup.
    /// </summary>
    public void Initialize(Action rateAction, Action cancelAction) => (onRateAction, onCancelAction) = (rateAction, cancelAction);

    public override void ShowPopup()
    {
        base.ShowPopup();
        for (var i = 0; i < Stars; i++)
        {
            // The default is a scale of zero, which hides the star until its turn. It has to be
            // set each time, as the last showing left it at full size.
            stars.Children[i].Transform.LocalScale = default;
            stars.Children[i].Transform.ScaleTo(1, PopTime).WithEase(Ease.OutBack).WithDelay(FirstStar + i * BetweenStars);
        }
    }

    public override void ClosePopup()
    {
        // The panel's own close button and "not now" both lead here, and both count as a refusal.
        onCancelAction?.Invoke();
        (onRateAction, onCancelAction) = (null, null);
        base.ClosePopup();
    }

    private void Rate()
    {
        // Ends with the base method instead of this class's ClosePopup, which stands for a
        // refusal.
        onRateAction?.Invoke();
        (onRateAction, onCancelAction) = (null, null);
        base.ClosePopup();
    }
}
