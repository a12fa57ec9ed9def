/*
 * Composes the three goal displays as node trees. The blueprints wrap builders that use the
 * match's own variables and register the result as the current display. CreateGeneric and
 * CreateTarget take their variables from the caller and register nothing, so a display made
 * directly through them doesn't replace the one in the match.
 */
namespace Rackmoor;

/// <summary>How the displays of the level's goal are composed. Each fills the plate that it is put on.</summary>
public static class PotCounter
{
    /// <summary>
    /// The table's variables are read inside the lambda, when the display is built, not when the
    /// blueprint is fetched.
    /// </summary>
    public static Blueprint Generic => new(nameof(PotGenericHUD), () => Register(CreateGeneric(Table.pottedTargetBalls, Table.currentBalls)));

    public static Blueprint Target => new(nameof(PotTargetHUD), () => Register(CreateTarget(Table.pottedTargetBalls, Table.currentBalls)));

    public static Blueprint Sequence => new(nameof(PotSequenceHUD), () => Register(PotSequence.Create(Table.pottedTargetBalls, SequenceVariables.Instance.currentBallSequence)));

    private static TableVariables Table => TableVariables.Instance;

    public static SceneNode CreateGeneric(IReadOnlyArrayVariable<Ball> pottedTargets, IReadOnlyArrayVariable<Ball> balls)
    {
        // The same label goes to the component that writes the count and to the node that shows
        // it.
        var label = CreateLabel();
        return new(nameof(PotGenericHUD), Place.Fill())
        {
            new PotGenericHUD { pottedTargets = pottedTargets, balls = balls, hudLabel = label },
            new SceneNode("Rack", Place.Centre(70, 70, -50)) { new Image { Picture = Icons.Rack } },
            CreateText(label),
        };
    }

    public static SceneNode CreateTarget(IReadOnlyArrayVariable<Ball> pottedTargets, IReadOnlyArrayVariable<Ball> balls)
    {
        var label = CreateLabel();
        return new(nameof(PotTargetHUD), Place.Fill())
        {
            new PotTargetHUD { pottedTargets = pottedTargets, balls = balls, hudLabel = label },
            new SceneNode("Ball", Place.Centre(58, 58, -50)) { new Image { Picture = new MarkedBall() } },
            CreateText(label),
        };
    }

    /// <summary>The match finds its display by it.</summary>
    private static SceneNode Register(SceneNode display)
    {
        // Sits on the same node as the PotHUD. GameStats later reaches the display through this
        // variable to destroy it.
        display.Add(new RegisterPotHudVariable { componentVariable = HudVariables.Instance.currentPotHud });
        return display;
    }

    private static Label CreateLabel() => new() { Style = TextStyles.Counter with { Size = 38, HasEvenDigits = true }, MinSize = 24 };

    private static SceneNode CreateText(Label label) => new("Text", Place.Centre(106, 60, 42)) { label };
}
