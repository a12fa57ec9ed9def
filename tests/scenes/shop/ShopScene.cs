/*
 * Opens the shop at a given level, visits its sections by their tabs, scrolls back by wheel and
 * then keeps the list moving. The steps judge the place by the lit tab and by whether the list
 * still travels. A derived scene repeats the same steps at another level by overriding Level.
 */
using Korvelin.Rackmoor;
using Korvelin.Rackmoor.Shop;
using Korvelin.Shop;

namespace Rackmoor.Scenes;

/// <summary>The shop as it opens in the first city: its sections, and a purchase.</summary>
public class ShopScene : TestScene
{
    private static StateIdentifier Shop => StateIdentifier.ShopPopupState;

    /// <summary>
    /// Searches on each call and throws unless exactly one list is there, so it is for steps that
    /// run while the shop is open.
    /// </summary>
    private static ShopDisplayComponent List => Application.Scenes.FindAll<ShopDisplayComponent>().Single();

    /// <summary>The level that the player has reached. Counts from 0.</summary>
    protected virtual int Level => 1;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.MainMenuState.Enter();
        LoadGame();
        Do("open the shop", () =>
        {
            // Set before the shop opens, so that it is built for this level.
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(Level);
            new OpenShop().Execute();
        });
        Until("it shows the coins", () => Shop.IsOpen() && Shop.StateSceneNode?.GetComponent<CanvasGroup>() is { Alpha: 1 } && GetLitTab() == "shop_name_coins");
        LookAt("shop_name_packs", 1);
        LookAt("lives_wallet_popup_title", 2);
        LookAt("cuesroom_mainmenu_button_title", 3);
        Do("turn the wheel back", () => Player.Scroll(Player.CentreOf(List.Node), 12));
        Until("the first tab is lit again", () => !List.IsTravelling && GetLitTab() == "shop_name_coins");
        Do("scroll on", () => Stage.Add(new Travel()));
    }

    /// <summary>
    /// No lit tab gives null, and the waiting goes on; two lit tabs throw.
    /// </summary>
    private static string? GetLitTab() => Application.Scenes.FindAll<ShopTab>().SingleOrDefault(tab => tab.Node.GetComponent<Toggle>()!.IsOn)?.SectionNameTag;

    private void LookAt(string section, int tab)
    {
        // The tab is found by its section's tag; the number serves the step's name alone, where 1
        // reads as "click tab 2".
        Do($"click tab {tab + 1}", () => Player.Click(Application.Scenes.FindAll<ShopTab>().Single(found => found.SectionNameTag == section).Node));
        Until("the list has come there", () => !List.IsTravelling && GetLitTab() == section);
    }

    /// <summary>To and fro between the list's ends.</summary>
    private sealed class Travel : SceneComponent
    {
        protected override void OnUpdate()
        {
            // Waits for the end of a journey, or each update would start a new one.
            if (!List.IsTravelling)
            {
                // From the top it goes to the last item, Count - 1; from anywhere else it goes
                // back to 0.
                List.ScrollToItem(List.FirstVisibleItem == 0 ? List.Data.Count - 1 : 0, 3);
            }
        }
    }
}

/// <summary>Each city has a shop of its own.</summary>
/// <param name="level">As the player reads it.</param>
public sealed class ShopAtLevelScene(int level = 13) : ShopScene
{
    /// <summary>
    /// Turns the level as read into one counted from 0: 13 becomes 12.
    /// </summary>
    protected override int Level => level - 1;
}
