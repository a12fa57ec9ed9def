using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How lessons are composed: a coach who speaks, over a dark sheet that leaves light on what he speaks of.</summary>
public static class LessonLook
{
    public static SceneNode Compose(FTUEPopup popup, StateIdentifier state, params SceneNode[] steps)
    {
        popup.steps = [.. steps.Select(step => step.GetComponent<FTUEPopupStep>()!)];
        var screen = new SceneNode(popup.GetType().Name, Place.Fill()) { new Canvas(), new KVCanvasScaler(), new CanvasGroup(), popup, new EscapeAction(state, popup.Skip) };
        screen.Add(steps);
        return screen;
    }

    /// <summary>A step that ends with a click anywhere.</summary>
    /// <param name="speech">What the coach says.</param>
    /// <param name="pose">How he stands there.</param>
    /// <param name="subject">What he speaks of, when it can be seen.</param>
    /// <param name="content">Lies over the dark sheet.</param>
    public static SceneNode CreateStep(LocalizedKey speech, CoachPose pose, UITag? subject = null, params ReadOnlySpan<SceneNode> content) =>
        CreateStep(new FTUEPopupStep(), speech, pose, subject, content: content);

    /// <summary>A step that ends with a click, which uses the booster that the coach has given.</summary>
    public static SceneNode CreateGiftStep(LocalizedKey speech, CoachPose pose, LessonGift gift) =>
        CreateStep(new FTUEPopupStep(), speech, pose, gift.Button, hint: LocalizationKeys.FTUE_TRY_IT);

    /// <param name="step">Says what else a click does.</param>
    /// <param name="speech">What the coach says.</param>
    /// <param name="pose">How he stands there.</param>
    /// <param name="subject">What he speaks of, when it can be seen.</param>
    /// <param name="hasHand">There is something to click.</param>
    /// <param name="hint">What a click does. Usually it leads on.</param>
    /// <param name="content">Lies over the dark sheet.</param>
    public static SceneNode CreateStep(FTUEPopupStep step, LocalizedKey speech, CoachPose pose, UITag? subject, bool hasHand = true, LocalizedKey? hint = null, params ReadOnlySpan<SceneNode> content)
    {
        var node = CreateBrightStep(step);
        var sheet = node.FindChild("Sheet")!;
        sheet.Add(new Image { Picture = new DarkSheet() });
        sheet.Add(new Spotlight { subject = subject });
        foreach (var part in content)
        {
            node.Add(part);
        }

        node.Add(Coach.Create(speech, pose, subject, hint ?? LocalizationKeys.FTUE_WELCOME_TAP_CONTINUE));
        if (hasHand && subject is { } tag)
        {
            node.Add(UIPointer.Create(tag));
        }

        return node;
    }

    /// <summary>A step over which no dusk lies.</summary>
    public static SceneNode CreateBrightStep(FTUEPopupStep step, params ReadOnlySpan<SceneNode> content)
    {
        // It hears the clicks on all that lies in the step, except on buttons.
        var click = step.fullScreenButton = new NonDrawingButton();
        var node = new SceneNode("Step", Place.Fill()) { step, new CanvasGroup(), click, new SceneNode("Sheet", Place.Fill()) { new NonDrawingGraphic() } };
        foreach (var part in content)
        {
            node.Add(part);
        }

        return node;
    }
}
