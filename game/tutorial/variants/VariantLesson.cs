using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// Shows the picture and the name of a rule that is new to the player, while the coach explains it. The card hangs over the score, where it covers
/// no ball and no pocket.
/// </summary>
public static class VariantLesson
{
    private const float PictureWidth = 160;
    private const float TitleHeight = 42;
    private const float LineHeight = 29;

    public static SceneNode Compose(FTUELevelVariantTracker tracker)
    {
        var words = new SceneNode("Words", Place.Fill(left: PictureWidth)) { new VerticalLayout { FillWidth = true, Alignment = new(0.5f) }, CreateLine(tracker.Title, TextStyles.Speech with { Size = 36 }, TitleHeight) };
        var paper = new SceneNode("Paper", Place.Fill(PanelFrame.Border, PanelFrame.Border, PanelFrame.Border + 12, PanelFrame.Border + 8)) { words };
        if (tracker.RuleCard?.Create(paper) is { } rule)
        {
            LayDown(rule);
        }

        if (tracker.Tip is { } tip)
        {
            words.Add(CreateLine(tip, TextStyles.Body with { Size = 25 }, LineHeight));
        }

        var card = new SceneNode("Card", Place.At(0.5f, 1, 630, 150, 12, 15)) { new Image { Picture = PanelFrame.Blue }, paper };
        var step = LessonLook.CreateStep(tracker.Label, CoachPose.Tip, tracker.Subject, card);
        step.GetComponentInChildren<Spotlight>()!.findSpots = () => tracker.Spots;

        // Of things on the table the lowest is nearest to the coach.
        step.GetComponentInChildren<Coach>()!.IsAtRight = tracker.Spots.OrderBy(spot => spot.Centre.Y).FirstOrDefault() is { Centre.X: < 0 };
        return LessonLook.Compose(new FTUEPopup { tracker = tracker }, tracker.popupState, step);
    }

    private static SceneNode CreateLine(LocalizedKey text, TextStyle style, float height) => new("Line", Place.Centre(100, height)) { new Label { Style = style, MinSize = 16 }, new GTX_LocalizedKey(text) };

    /// <summary>Its picture lies beside the words. What it says the coach says here.</summary>
    private static void LayDown(SceneNode rule)
    {
        rule.Rect.SetSize(new(PictureWidth, rule.FindChild("Picture")!.Rect.Rect.Height));
        (rule.Rect.AnchorMin, rule.Rect.AnchorMax, rule.Rect.AnchoredPosition) = (new(0, 0.5f), new(0, 0.5f), new(PictureWidth / 2, 0));
        rule.FindChild("Text")!.IsActive = false;
    }
}
