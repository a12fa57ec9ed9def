using Korvelin.PromoSystem;
using Korvelin.Rackmoor;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Rackmoor.Scenes;

/// <summary>Displays for which the game has no place yet: a table of deals to turn through, and one offer by itself beside it.</summary>
public sealed class OfferTableScene : TestScene
{
    private readonly CyclicTable table = new() { displayTypes = [ShopDeals], promotionComponentName = "Table", showsAutoDisplays = false };

    private readonly SingleDisplayComponent single = new() { displayTypes = [ShopCoins], promotionComponentName = "Single", exitButtonBlueprint = Button(Glyphs.Close, ButtonColor.Red, 56) };

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("win levels", () =>
        {
            foreach (var level in new[] { 9, 13, 23 })
            {
                PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(level - 1);
                PromoManager.Publish("ON_LEVEL_WON_EVENT");
            }

            AddTable();
            var place = new SceneNode("Single", Place.Centre(290, 262, 300)) { single };
            single.displayPlaceholderTransform = place;
            Add(place);
        });
        Do("look at the deals", () => table.ShowOffer(table.OffersOfType[0]));
        Until("the first one is there", () => table.IsShowingDisplay);
        Do("turn back", () => Player.Click(Application.Scenes.FindNode("Back")!));
        Until("it is the last one", () => table.CurrentOfferIndex == table.OffersOfType.Count - 1 && table.IsShowingDisplay);
        Do("ask for coins", () => single.ShowOffer(PromoSystem.Instance.GetOffer("23_coins_pile")!));
        Check("they wait until the table has closed", () => !single.IsShowingDisplay);
        Do("close it", table.CloseDisplay);
        Until("they are there", () => single.IsShowingDisplay);
    }

    private static Blueprint Button(Picture sign, Color color, float size) => new("Button", () => IconButton.Create(sign, color, null, Place.At(1, 1, size, size, size / 3, size / 3)));

    private static Blueprint Dot(float size, Color color) => new("Dot", () => new("Dot", Place.Centre(size, size)) { new Image { Picture = new SoftLight(color, 3) } });

    private void AddTable()
    {
        var (dots, back, next) = (
            new SceneNode("Dots", Place.Centre(0, 0, 0, -310)),
            IconButton.Create(Glyphs.Back, ButtonColor.Orange, table.ShowPreviousOffer, Place.Centre(80, 80, -220)),
            IconButton.Create(Glyphs.Forward, ButtonColor.Orange, table.ShowNextOffer, Place.Centre(80, 80, 220)));
        back.name = "Back";
        var place = new SceneNode("Cards", Place.Centre(330, 580)) { new RectMask() };
        table.displayPlaceholderTransform = place;
        Add(new SceneNode("Table", Place.Centre(330, 580, -300))
        {
            new DefaultCyclicTableManager { dotsParentTransform = dots, arrows = [back, next], dotBlueprint = Dot(12, Color.White), selectedDotBlueprint = Dot(20, SoftLight.Gold) },
            table,
            place,
            dots,
            back,
            next,
        });
    }
}
