using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Shell;

public sealed class InGameMenuTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public InGameMenuTests() => game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService(), new PlayerDataService());

    public void Dispose() => game.Dispose();

    [Fact]
    public void AMenuOpenedWhileItSlidesOutComesBack()
    {
        var menu = InGameMenuPopup.CreateBlueprint(new TestCommand());
        menu.Open();
        game.Pass(0.4);
        Popup.Close(menu);
        game.Pass(0.1);
        menu.Open();
        game.Pass(1);
        Assert.True(Popup.IsOpen(menu));
        Assert.True(FindButtons(menu).All(button => button.IsOperable));

        Popup.Close(menu);
        game.Pass(1);
        Assert.False(menu.StateIdentifier.IsOpen());
    }

    [Fact]
    public void ItOffersOnlyWhatThereIs()
    {
        Assert.Equal(["ingame_menu_close", "ingame_menu_restart"], Offers(InGameMenuPopup.CreateBlueprint(new TestCommand())));
        var settings = new PopupBlueprint<Popup>(StateIdentifier.SettingsState, () => PopupScreen.Create(new Popup()));
        var menu = InGameMenuPopup.CreateBlueprint(new TestCommand(), settings, new TestCommand());
        Assert.Equal(["ingame_menu_close", "ingame_menu_restart", "ingame_menu_options", "ingame_menu_leave"], Offers(menu));

        Player.Click(FindButtons(menu).Single(button => button.Node.name == "ingame_menu_options").Node);
        game.Pass(1);
        Assert.True(Popup.IsOpen(settings));
        Assert.False(menu.StateIdentifier.IsOpen());
    }

    private string[] Offers(PopupBlueprint<InGameMenuPopup> menu)
    {
        StateIdentifier.InGameMenuState.Exit(ignoreCustomExitCallback: true);
        game.Pass(1);
        menu.Open();
        game.Pass(1);
        return [.. FindButtons(menu).Select(button => button.Node.name).Where(name => name != "Button")];
    }

    private static List<Button> FindButtons(PopupBlueprint<InGameMenuPopup> menu) => Popup.GetInstance(menu)!.Node.GetComponentsInChildren<Button>();
}
