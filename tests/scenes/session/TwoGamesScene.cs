/*
 * Offers the player two saved games and follows his choice through a second question. He first
 * picks the online game and takes it back with Esc, then picks the one on this device and confirms
 * it. The task in choice ties the steps together: it must stay open after the first attempt and
 * hold the answer after the second. At the end, a separate popup about a login is opened.
 */
using Korvelin.Holdry;

namespace Rackmoor.Scenes;

/// <summary>The player has two games, here and online, and chooses one.</summary>
public sealed class TwoGamesScene : TestScene
{
    private static StateIdentifier Question => StateIdentifier.SyncPopupState;

    private static StateIdentifier Confirmation => StateIdentifier.SyncConfirmationPopupState;

    /// <summary>
    /// Null until the popup has opened and handed out its task, which is why the first wait asks
    /// for it too.
    /// </summary>
    private Task<ResolveConflictResult>? choice;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("ask him", Ask);
        Until("both games are there", () => choice is not null && CanClick(Question));
        // Esc must not close this question: the next step clicks on a button in it.
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Do("choose the online game", () => Choose(1));
        Until("he is asked again", () => CanClick(Confirmation));
        Do("press Esc, which means no", () => Player.Tap(KeyCode.Escape));
        Until("the question still stands", () => !Confirmation.IsOpen() && CanClick(Question));
        // Taking back the confirmation must not count as an answer.
        Check("nothing is decided", () => choice is { IsCompleted: false });
        Do("choose this device's game", () => Choose(0));
        Until("he is asked again", () => CanClick(Confirmation));
        // The yes is the last button of the confirmation.
        Do("say yes", () => Player.Click(Confirmation.StateSceneNode!.GetComponentsInChildren<Button>()[^1].Node));
        Until("all is closed", () => !Question.IsOpen() && !Confirmation.IsOpen());
        // The result must come from the second choice, with no trace of the online game picked
        // before.
        Check("the answer is there", () => choice is { Result: ResolveConflictResult.KeepLocal });
        Do("add a login that is one too many", () => StateIdentifier.AccountAlreadyAssociatedState.Enter());
        Until("it says so", StateIdentifier.AccountAlreadyAssociatedState.IsFocused);
    }

    /// <summary>
    /// Relies on the order of the buttons: 0 is this device's game, 1 the online one.
    /// </summary>
    private static void Choose(int side) => Player.Click(Question.StateSceneNode!.GetComponentsInChildren<Button>()[side].Node);

    private static bool CanClick(StateIdentifier state) => state.IsFocused() && state.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true };

    /// <summary>
    /// Mind the order: levels come first here, but ProfileSummary takes the stars before them. The
    /// coins go in separately, as wallet data.
    /// </summary>
    private static ProfileSummary Summarize(int levels, int stars, int coins, int cues)
    {
        var summary = new ProfileSummary(stars, levels, cues, "", "", 3, []);
        summary.SetWalletData(new Dictionary<string, long> { ["coin"] = coins });
        return summary;
    }

    /// <summary>
    /// Neither game is ahead in everything: the first has more levels (34 to 31) and coins, the
    /// second more stars (90 to 87).
    /// </summary>
    private void Ask() =>
        Popup.Open<SyncPopup>(Question, popup => choice = popup.ShowAndDecide(Summarize(34, 87, 12450, 4), Summarize(31, 90, 9870, 4)));
}
