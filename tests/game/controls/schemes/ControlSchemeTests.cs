/*
 * Checks the switch between the classic controls (bar and guide) and the new ones (slider, wheel
 * and guide), and who gets which. The scheme turns a stored or dealt group name into one of the
 * two sets, while the player's own switch stores the name of the set he chose. The tests look up
 * scene nodes by name to see which set is there, and measure their areas on the screen for room
 * and overlap.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

public sealed class ControlSchemeTests : IDisposable
{
    private readonly PlayedTable table = new(new(-40, 0), new LevelBall { Number = 1, At = new(40, 0) });

    private static GameplayControls Scheme => GameplayService.Instance.GameplayControls;

    public void Dispose() => table.Dispose();

    [Fact]
    public void ASwitchWorksInTheMiddleOfATurnAndIsRemembered()
    {
        // An angle other than the starting one, so that the check below can tell whether the
        // switches kept the aim.
        table.Cue.SetRotation(30, 0);
        AssertSees("Power bar", "Classic guide");
        table.UseNewControls();
        AssertSees("Power slider", "Aim wheel", "New guide");
        Assert.Equal(GameplayControls.NewABTestControlsGroup, table.Options.PLayerControlsGroupName);
        table.UseNewControls(false);
        AssertSees("Power bar", "Classic guide");
        Assert.Equal(GameplayControls.ClassicABTestControlsGroup, table.Options.PLayerControlsGroupName);
        Assert.Equal(30, table.Cue.CurrentCueAngle, 0.001f);

        table.WaitForTurn();
        // The bar that came back must also work, not merely be there.
        table.Release(table.Pull(0.3f));
        Assert.True(table.HasShot);
    }

    /// <summary>The guide fades out when the cue ball is potted, and in again for the next turn.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASwitchWhileTheGuideIsAwayLosesNoneOfBoth(bool isNewFirst)
    {
        table.UseNewControls(isNewFirst);
        table.WaitForTurn();
        // The cue ball is put close to the corner at (127, 63.5) and played straight at it, so
        // that it falls and the guide fades.
        TableVariables.Instance.currentTable.Value!.RespotBall(TableVariables.Instance.cueBall.Value!, new(100, 40), RespotRule.FindBestFit);
        table.Cue.Prepare();
        table.Cue.LookAt(new(127, 63.5f));
        table.Cue.SetSwingForceMultiplier(0.4f);
        table.Cue.Swing(false);
        table.Game.StepUntil(() => TurnVariables.Instance.hasPottedCueBall.Value);
        // One switch comes while the guide is away and the other after it should have returned, so
        // the first guide is left and met again around a fade.
        table.UseNewControls(!isNewFirst);
        table.WaitForTurn();
        table.UseNewControls(isNewFirst);
        table.Game.Step();
        var shown = Application.Scenes.FindNode(isNewFirst ? "New guide" : "Classic guide")!;
        // Full alpha shows that the guide was not left at the faded value it had when it was
        // switched away.
        Assert.Equal(1, shown.FindChild("Ghost ball")!.GetComponent<SpriteRenderer>()!.Color.A);
    }

    [Fact]
    public void ControlsThatGoInTheMiddleOfAMatchAreReported()
    {
        var log = new List<string>();
        Application.Log.Written += entry => log.Add(entry.Text);
        Application.Scenes.FindNode("Power bar")!.Destroy();
        table.Game.Step();
        // Single also demands that nothing else was logged.
        Assert.Equal("controls_destroy: controls_type is Classic Controls", Assert.Single(log));
    }

    /// <summary>Wherever the player wants them, the controls are on the screen at once, clear of the table, the display and each other.</summary>
    [Theory]
    [InlineData(true, 1600, 900)]
    [InlineData(true, 1024, 768)]
    [InlineData(true, 2560, 1080)]
    [InlineData(false, 1600, 900)]
    [InlineData(false, 1024, 768)]
    [InlineData(false, 2560, 1080)]
    public void TheControlsHaveRoomAtEveryEdge(bool isNew, int width, int height)
    {
        // The size is set before the display is composed, so its parts are laid out for this
        // window.
        Application.Screen.Resize(width, height);
        var display = MatchHud.Compose().Enter();
        SceneNode[] fixedParts =
        [
            Application.Scenes.FindNode("Spin")!.FindChild("Ball")!,
            display.GetComponent<MenuGameplay>()!.menuButton.Node,
            .. Application.Scenes.FindNode("Readings")!.Children,
            .. display.GetComponentsInChildren<ConsumableCommandButton>().Select(button => button.Node),
        ];
        table.UseNewControls(isNew);
        table.WaitForTurn();
        for (var place = 0; place < 4; place++)
        {
            // The four places combine two settings: 0 and 1 are left and right with orientation 0,
            // 2 and 3 the same with orientation 1.
            table.Options.SetPowerBarLocation(place % 2);
            table.Options.SetPowerBarOrientation(place / 2);
            table.Game.Step(2);
            table.WaitForTurn();
            Rect[] controls = isNew ? [Player.AreaOf(table.Slider.Node), Player.AreaOf(table.Wheel.Node)] : [Player.AreaOf(table.PowerBar.Node.FindChild("Groove")!), Player.AreaOf(table.PowerBar.cueVisuals.Node)];
            // An area equals its overlap with the screen only if it lies wholly inside.
            Assert.All(controls, control => Assert.Equal(control, control.Intersect(new(0, 0, width, height))));
            // This holds for slider and wheel alone; the classic pair is a groove and the knob
            // that runs in it.
            Assert.False(isNew && controls[0].Overlaps(controls[1]));
            Assert.All([TableArea(), .. fixedParts.Select(Player.AreaOf)], part => Assert.False(controls.Any(part.Overlaps), $"{part} is covered at place {place}."));
        }
    }

    /// <summary>
    /// A dealt group counts only when none is stored: groupA then gives new, groupB classic. A
    /// stored name stays, even one that is not known or when another test answers. Tap-to-aim is
    /// expected only where the new group has just been dealt.
    /// </summary>
    [Theory]
    [InlineData(null, "GameplayControls", "groupA", "new", true)]
    [InlineData(null, "GameplayControls", "groupB", "classic", false)]
    [InlineData("classic", "GameplayControls", "groupA", "classic", false)]
    [InlineData("new", "GameplayControls", "groupB", "new", false)]
    [InlineData("gone from the table", "GameplayControls", "groupA", "gone from the table", false)]
    [InlineData("new", "another test", "groupB", "new", false)]
    public void WhoHasNotChosenKeepsTheFirstGroupThatHeWasGiven(string? stored, string test, string dealt, string group, bool tapsToAim)
    {
        table.Options.SetControlsTypeSetByUser(false);
        table.Options.SetPlayerControlsGroupName(stored);
        Scheme.OnClientInitEventFailedResponse();
        // Stored again so that the successful answer starts from the given name, whatever the
        // failed one did to it.
        table.Options.SetPlayerControlsGroupName(stored);
        Scheme.OnClientInitEventSucceededResponse(test, dealt);
        Assert.Equal((group, group == "new", tapsToAim), (table.Options.PLayerControlsGroupName, Scheme.NewControlsEnabled, table.Options.TapToAim));

        // The player's own choice must work from any of these groups, an unknown one included.
        table.UseNewControls(group != "new");
        Assert.Equal(group != "new", Scheme.NewControlsEnabled);
    }

    /// <summary>Without an answer he is in no group, which leaves the way open for a later one.</summary>
    [Fact]
    public void ANewPlayerHasTheNewControlsAndAimsWithClicks()
    {
        PlayerDataService.Instance.ResetLocalPlayer();
        Scheme.Initialize();
        Assert.Equal((null, true, true), (table.Options.PLayerControlsGroupName, Scheme.NewControlsEnabled, table.Options.TapToAim));
        // No group was stored before, so this late answer still decides and replaces the new
        // controls.
        Scheme.OnClientInitEventSucceededResponse("GameplayControls", "groupB");
        Assert.Equal(("classic", false), (table.Options.PLayerControlsGroupName, Scheme.NewControlsEnabled));
    }

    private Rect TableArea()
    {
        // The playing area reaches 127 by 63.5 from the centre; 12 more on each side takes in the
        // wood, which gives 139 by 75.5.
        var wood = new Vector2(127, 63.5f) + new Vector2(12);
        return Rect.Between(Player.PixelOf(-wood), Player.PixelOf(wood));
    }

    private static void AssertSees(params string[] names)
    {
        string[] all = ["Power bar", "Power slider", "Aim wheel", "Classic guide", "New guide"];
        // Both sides follow the order of the full list, so the caller's order is free, and what he
        // leaves out must be missing from the scene. A further control must be added to that list
        // to be checked.
        Assert.Equal(all.Where(names.Contains), all.Where(name => Application.Scenes.FindNode(name) is not null));
    }
}
