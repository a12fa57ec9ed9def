/*
 * Loads the layout of the intended level, or else of the current one, and from the callback writes
 * the count of balls in singular or plural words. Disabling stops the load and detaches the text
 * from the label.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Says how many balls the player has to pot in the level that is looked at, or played.</summary>
public class PotXBallsRuleNode(Label label, LocalizedKey singular, LocalizedKey plural) : SceneComponent
{
    private Routine? loading;
    private LocalizedKey text;

    protected override void OnEnable()
    {
        // The label stays blank while the layout loads, and also when there is no level or no
        // layout.
        label.Text = "";
        if ((LevelVariables.Instance.intendedLevel.Value ?? LevelVariables.Instance.currentLevel.Value) is { } level)
        {
            ResumableSurrogate.StopAndStart(ref loading, level.LoadLayoutRoutine(layout => Show(level, layout)), this);
        }
    }

    protected override void OnDisable()
    {
        ResumableSurrogate.StopAndClear(ref loading);
        text.SetTextComponent(null);
    }

    private void Show(LevelSettings level, LevelLayout? layout)
    {
        if (layout is not null)
        {
            var count = level.GetBallsToPot(layout);
            // A count of 0 takes the singular, as 1 does.
            text = count > 1 ? plural : singular;
            text.Setup(label, () => count);
        }
    }
}
