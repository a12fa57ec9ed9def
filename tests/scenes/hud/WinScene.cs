namespace Rackmoor.Scenes;

/// <summary>A won match with three stars: they arrive, the score is counted, and a button leads on.</summary>
public sealed class WinThreeStarsScene : WinScene
{
    protected override int Stars => 3;
}

public sealed class WinTwoStarsScene : WinScene
{
    protected override int Stars => 2;
}

public sealed class WinOneStarScene : WinScene
{
    protected override int Stars => 1;
}

/// <summary>Won with so few points that not even the first star is lit.</summary>
public sealed class WinNoStarScene : WinScene
{
    protected override int Stars => 0;
}

public abstract class WinScene : TestScene
{
    protected abstract int Stars { get; }

    protected override void Build()
    {
        var ways = new List<string>();
        LevelCommands.Instance.leave = new TestCommand(() => ways.Add("next"));
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        LoadGame();
        Do("win", () =>
        {
            LevelVariables.Instance.currentLevel.Value = new();
            LevelService.Instance.LastLevelPlayedResult.Stars = Stars;
            // Gives 450, 4550, 8650 and 12750 points for 0 to 3 stars. Result and score are set
            // before the state is entered, so the popup opens on finished values.
            ScoreVariables.Instance.currentScore.Value = 450 + 4100 * Stars;
            StateIdentifier.WinState.Enter();
        });
        Until("the score is counted", () => FindPopup() is { } popup && popup.scoreLabel.Text == Counter.Write(450 + 4100 * Stars));
        Check("as many stars are there", () => CountStars(FindPopup()!) == Stars);
        // The buttons grow in by the scale of their parents, and a click has to wait until that
        // has reached 1.
        Until("the buttons have come", () => FindButtons().TrueForAll(button => button.Node.Parent!.Transform.LocalScale.X == 1));
        Do("click next", () => Player.Click(FindButtons()[1].Node));
        Check("it leads there", () => ways.SequenceEqual(["next"]));
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        // The list keeps the click's entry, so Esc must add exactly one more.
        Check("it leads there too", () => ways.SequenceEqual(["next", "next"]));
    }

    /// <summary>
    /// A star counts when its group is fully opaque. The prefix match relies on the popup's node
    /// names, so another CanvasGroup whose name starts with "Star" would be counted too.
    /// </summary>
    private static int CountStars(Popup popup) =>
        popup.Node.GetComponentsInChildren<CanvasGroup>().Count(group => group.Node.name.StartsWith("Star", StringComparison.Ordinal) && group.Alpha == 1);

    private static WinPopup? FindPopup() => Popup.GetInstance<WinPopup>(StateIdentifier.WinState);

    private static List<Button> FindButtons() => FindPopup()!.Node.GetComponentsInChildren<Button>();
}
