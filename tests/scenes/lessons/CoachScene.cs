/*
 * Puts the coach on a dark sheet and takes his bubble from a short text to a long one and back,
 * then goes through the CoachPose values. The step "one line" creates him and keeps him in a field
 * that the later steps use, so it has to stay ahead of them.
 */
using Korvelin.Localization;

namespace Rackmoor.Scenes;

/// <summary>The coach with one line and with three, on the left and on the right, in all his poses.</summary>
public sealed class CoachScene : TestScene
{
    private static readonly LocalizedKey Short = LocalizationKeys.FTUE_TUTORIAL_STEP3_LABEL;
    private static readonly LocalizedKey Long = LocalizationKeys.FTUE_TUTORIAL_STEP2_LABEL_MISS;

    private Coach coach = null!;

    protected override void Build()
    {
        LoadGame();
        Do("one line", () =>
        {
            Add(new("Sheet", Place.Fill()) { new Image { Picture = new DarkSheet() } });
            coach = Add(Coach.Create(Short, CoachPose.Tip, hint: LocalizationKeys.FTUE_WELCOME_TAP_CONTINUE)).GetComponent<Coach>()!;
        });
        Do("some more", () => coach.bubble.SetSpeech(Long));
        Until("there is room for it", () => coach.bubble.text.HasRoom);
        // The long text may shrink the font to find room, but not below 34.
        Check("the text keeps its size", () => coach.bubble.text.FontSize >= 34);
        Do("on the right", () => coach.IsAtRight = true);
        Do("one line again", () => coach.bubble.SetSpeech(Short));
        foreach (var pose in Enum.GetValues<CoachPose>())
        {
            Do($"{pose}", () => coach.man.ChangePose(pose));
        }
    }
}
