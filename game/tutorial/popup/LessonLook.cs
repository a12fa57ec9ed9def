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
    public static SceneNode CreateStep(LocalizedKey speech, CoachPose pose, UITag? subject = null, params ReadOnlySpan<SceneNode> content)
    {
        var click = new NonDrawingButton();
        var sheet = new SceneNode("Sheet", Place.Fill()) { new Image { Picture = new DarkSheet(default) }, new Spotlight { subject = subject }, click };
        var step = new SceneNode("Step", Place.Fill()) { new FTUEPopupStep { fullScreenButton = click }, new CanvasGroup(), sheet };
        foreach (var node in content)
        {
            step.Add(node);
        }

        step.Add(Coach.Create(speech, pose, subject, hasHint: true));
        if (subject is { } tag)
        {
            step.Add(UIPointer.Create(tag));
        }

        return step;
    }
}
