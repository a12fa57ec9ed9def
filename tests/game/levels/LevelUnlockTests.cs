/*
 * Checks that a node shows or hides itself by the level the player has reached. The level is set
 * before the node enters the scene, and one step later its active state is read.
 */
using Rackmoor;

namespace Tests.Game.Levels;

public sealed class LevelUnlockTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>The table counts levels as the player reads them: "undo" comes with level 6.</summary>
    [Theory]
    [InlineData(4, true, false)]
    [InlineData(5, true, true)]
    [InlineData(4, false, true)]
    [InlineData(5, false, false)]
    public void AnObjectShowsFromItsLevelOnOrUntilThen(int reachedIndex, bool showOnCondition, bool isShown)
    {
        // Indices start at 0, so index 5 is level 6 and unlocks "undo", while index 4 doesn't.
        // With showOnCondition false the answer is reversed: the node shows until then.
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(reachedIndex);
        var thing = new SceneNode("Thing")
        {
            new ChangeStateOnLevelUnlock { unlockablesEntityObserver = DataAsset.Load(new LevelUnlockablesEntityObserver { entityKey = "undo" }), showOnCondition = showOnCondition },
        }.Enter();
        game.Step();
        Assert.Equal(isShown, thing.IsActive);
    }
}
