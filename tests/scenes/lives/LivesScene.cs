/*
 * Takes the player's lives through spending, endless lives, passing time and a purchase, and
 * watches the bar and two popups follow. Build changes the service or clicks, then waits until
 * labels or states show the result. The steps build on each other: each starts from the lives, the
 * modifier and the clock that the earlier ones left.
 */
using Korvelin.Economy.Lives;

namespace Rackmoor.Scenes;

/// <summary>The hearts in the bar, and the two popups that bring more of them.</summary>
public sealed class LivesScene : TestScene
{
    private static LivesService Service => LivesService.Instance;

    protected override void Build()
    {
        var (wallet, empty) = (StateIdentifier.LivesWalletPopupState, StateIdentifier.OutOfLivesPopupState);
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.MainMenuState.Enter();

        LoadGame();
        Do("show the bar", () => Add(ShopButtonsGUI.Create(Place.At(0, 1, 382, 46, 50, -38))));
        Do("spend two lives", () => Spend(2));
        Until("the hearts tell so", () => Shown().Contains("3"));
        Do("click the heart", () => Player.Click(Application.Scenes.FindAll<LivesGUI>().First().Node));
        Until("it leads to more", () => Popup.IsOpen(wallet) && IsReady(wallet));
        Do("take endless lives", () => Service.AddInfiniteLives(360));
        // 360 minutes are six hours, so the clock soon reads 05:59:59; leaving out the last digit
        // gives the wait ten seconds to see it.
        Until("all show it", () => Shown().Contains("05:59:5"));
        Do("close it", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => !wallet.IsOpen());
        // Seven hours outlast the six endless ones.
        Do("let seven hours pass", () => Application.Clock.Shift += TimeSpan.FromHours(7));
        Until("all lives are back, and can run out", () => Service is { HasInfiniteLivesModifier: false, IsFull: true });
        Do("lose all lives", () =>
        {
            Spend(5);
            Service.TryOpenOutOfLivesPopup();
        });
        Until("he is offered more", () => Popup.IsOpen(empty) && IsReady(empty));
        Do("buy them", () => Player.Click(Application.Scenes.FindAll<RefillLivesConsumableButton>().Single().Node));
        Until("he has all again", () => !empty.IsOpen() && Service.IsFull && TestWallet.GetAmount(ProductIds.Coins) == 700);
    }

    private static void Spend(int lives) => Service.SubtractLives(lives, allowBellowZero: false, forceResetTimer: false);

    /// <summary>
    /// The popup must have its node already, which is why callers ask IsOpen first.
    /// </summary>
    private static bool IsReady(StateIdentifier popup) => popup.StateSceneNode!.GetComponent<CanvasGroup>() is { Alpha: 1 };

    /// <summary>
    /// Joins the label texts of all hearts in the scene, so Contains finds a text in any of them.
    /// </summary>
    private static string Shown() => string.Join(' ', Application.Scenes.FindAll<LivesGUI>().SelectMany(gui => gui.Node.GetComponentsInChildren<Label>()).Select(label => label.Text));
}
