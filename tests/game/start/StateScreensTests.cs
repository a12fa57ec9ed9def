using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Start;

public sealed class StateScreensTests
{
    /// <summary>
    /// Every state that has something to see. The sign that the game asks the store goes by itself, as the notice of a break
    /// and the darkness behind the boxes do; a box opens before it goes, one lesson opens another screen, and the question which
    /// game to keep wants an answer.
    /// </summary>
    public static TheoryData<string> States
    {
        get
        {
            using var game = new HeadlessGame();
            game.Open();
            StateIdentifier[] others =
            [
                StateIdentifier.TryShopConnectionState, StateIdentifier.InterstitialAdBreakPopupState, StateIdentifier.BoxRewardFadeOverlay,
                StateIdentifier.OpenBoxState, StateIdentifier.FtuePickYourNameState, StateIdentifier.SyncPopupState,
            ];
            return [.. StateIdentifier.Values.Items.Where(state => state is { PopupBlueprint: not null } or { FetchableAsset: not null }).Except(others).Select(state => state.name)];
        }
    }

    [Theory]
    [MemberData(nameof(States))]
    public void EnteringAStateOpensItsScreenAndEscLeadsAway(string name)
    {
        using var game = new HeadlessGame();
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        LevelVariables.Instance.currentLevel.Value = new();
        var state = StateIdentifier.Values[name];
        // What ends a match leads to another scene.
        LevelCommands.Instance.leave = new LoadSceneCommand { scene = "Test" };

        EnterBelow(state);
        new EnterState(state).Execute();
        game.Pass(1);
        Assert.True(state.IsFocused());
        Assert.True(state.StateSceneNode!.GetComponentsInChildren<Button>().Exists(button => button.IsOperable)
            || state.StateSceneNode.GetComponentsInChildren<NonDrawingButton>().Count > 0);
        Assert.Equal(1, state.StateSceneNode.GetComponent<CanvasGroup>()!.Alpha);

        Player.Tap(KeyCode.Escape);
        game.StepUntil(() => !state.IsFocused());
    }

    private static void EnterBelow(StateIdentifier state)
    {
        if (state.requirements is { parentStatesCheck: ParentStatesRequirements.IsLastOpenStateEqualsToAny, parentStates: [var below, ..] })
        {
            EnterBelow(StateIdentifier.Values[below.name]);
            StateIdentifier.Values[below.name].Enter();
        }
    }
}
