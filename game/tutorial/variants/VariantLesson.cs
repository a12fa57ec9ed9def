using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows the card of a rule that is new to the player, while the coach explains it.</summary>
public static class VariantLesson
{
    private const float CardHeight = 178;
    private const float TipHeight = 56;

    public static SceneNode Compose(FTUELevelVariantTracker tracker)
    {
        var hasTip = tracker.Tip is not null;
        var panel = Panel.Create(tracker.Title, null, Place.Centre(460, 300 + (hasTip ? TipHeight : 0), 0, 70));
        var paper = panel.FindChild("Paper")!;
        paper.Add(Card.Create(Place.At(0.5f, 1, 380, CardHeight, 0, -52)));
        tracker.RuleCard?.Create(paper.FindChild("Card")).Rect.SetSize(new(350, 150));
        if (tracker.Tip is { } tip)
        {
            paper.Add(new SceneNode("Tip", Place.Bottom(TipHeight, 12)) { new Label { Style = TextStyles.Body, MinSize = 18 }, new GTX_LocalizedKey(tip) });
        }

        return LessonLook.Compose(new FTUEPopup { tracker = tracker }, tracker.popupState, LessonLook.CreateStep(tracker.Label, CoachPose.Tip, tracker.Subject, panel));
    }
}
