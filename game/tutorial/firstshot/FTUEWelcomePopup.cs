using Korvelin.Localization;
using Korvelin.Rackmoor.Tests;

namespace Rackmoor;

/// <summary>The coach greets a new player. Nothing else is there to look at.</summary>
public sealed class FTUEWelcomePopup : FTUEPopupStep
{
    public static SceneNode Create()
    {
        var click = new NonDrawingButton();
        var step = new FTUEWelcomePopup { fullScreenButton = click };
        var play = GameButton.Create(LocalizationKeys.FTUE_WELCOME_ACTION, ButtonColor.Green, step.NextStep, Place.Centre(330, 104, 0, -40));
        play.Add(new TagComponent { automationTag = Tag.FTUEWelcomePlayButton });
        return new("Step", Place.Fill())
        {
            step,
            new CanvasGroup(),
            click,
            new SceneNode("Everywhere", Place.Fill()) { new NonDrawingGraphic() },
            new SceneNode("Title", Place.Centre(900, 130, 0, 110)) { new Label { Style = TextStyles.Headline with { Size = 108 }, MinSize = 50 }, new GTX_LocalizedKey(LocalizationKeys.FTUE_WELCOME_TITLE) },
            play,
        };
    }

    public override void ShowStep(FTUEPopup popup)
    {
        FTUEImplementation.QueueWithStep(FTUEStep.SeesWelcome);
        base.ShowStep(popup);
    }
}
