/*
 * Opens and closes the in-game menu through its state identifier, in a game with just the services
 * given to Open, and checks which popup is open afterwards. The slides take time, so the tests
 * pass time between the calls.
 */
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Match;

public sealed class InGameMenuTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly StateIdentifier menu;

    public InGameMenuTests()
    {
        game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService(), new PlayerDataService(), new GameplayService());
        LevelVariables.Instance.currentLevel.Value = new();
        menu = StateIdentifier.InGameMenuState;
    }

    private List<Button> Buttons => Popup.GetInstance<InGameMenuPopup>(menu)!.Node.GetComponentsInChildren<Button>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AMenuOpenedWhileItSlidesOutComesBack()
    {
        menu.Enter();
        game.Pass(0.4);
        // The menu is entered again 0.1 seconds into its way out. The interrupted exit must
        // neither close it later nor leave its buttons dead.
        menu.Exit();
        game.Pass(0.1);
        menu.Enter();
        game.Pass(1);
        Assert.True(Popup.IsOpen(menu));
        Assert.True(Buttons.All(button => button.IsOperable));

        menu.Exit();
        game.Pass(1);
        Assert.False(menu.IsOpen());
    }

    [Fact]
    public void TheSettingsTakeItsPlace()
    {
        menu.Enter();
        game.Pass(1);
        Player.Click(Buttons.Single(button => button.Node.name == "ingame_menu_options").Node);
        game.Pass(1);
        Assert.True(Popup.IsOpen(StateIdentifier.SettingsState));
        Assert.False(menu.IsOpen());
    }
}
