namespace Rackmoor;

/// <summary>Shows a box, which the player opens, and what lies in it.</summary>
public sealed class OpenBoxAnimation : Popup
{
    private static readonly PerGame<OpenBoxAnimationSettings> settings = new(() => new());

    private readonly Label cards = new() { Style = TextStyles.Amount, MinSize = 18 };

    /// <summary>What the next opening shows, and the one that runs.</summary>
    public static OpenBoxAnimationSettings Settings => settings.Value;

    public static void SetSettings(OpenBoxAnimationSettings shown) => settings.Value = shown;

    public static SceneNode Compose()
    {
        var popup = new OpenBoxAnimation();
        var press = new Button();
        press.Clicked += popup.ClosePopup;
        var screen = PopupScreen.Create(
            popup,
            new SceneNode("Box", Place.Centre(300, 300, 0, 60)) { press, new Image { Picture = Icons.Chest } },
            new SceneNode("Cards", Place.Centre(1100, 90, 0, -160)) { popup.cards });
        screen.Add(new EscapeAction(StateIdentifier.OpenBoxState, popup.ClosePopup));
        return screen;
    }

    public override void ShowPopup()
    {
        base.ShowPopup();
        cards.Text = string.Join(", ", Settings.cards.Select(card => $"{card.RewardVisualData.title} {card.RewardVisualData.subTitle}"));
    }
}
