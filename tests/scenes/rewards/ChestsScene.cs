/*
 * Sets out six chests in a row, each closed above and as an OpeningChest below, to be looked at
 * side by side.
 */
namespace Rackmoor.Scenes;

/// <summary>Every chest, closed and open.</summary>
public sealed class ChestsScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        Chest[] chests = [Chest.Wood, Chest.Blue, Chest.Purple, Chest.Red, Chest.Green, Chest.White];
        for (var i = 0; i < chests.Length; i++)
        {
            // Centres the row: six chests stand from -650 to 650. The 2f keeps the half that a
            // division of integers would drop.
            var x = (i - (chests.Length - 1) / 2f) * 260;
            Add(new SceneNode("Closed", Place.Centre(230, 230, x, 200)) { new Image { Picture = chests[i] } });
            Add(OpeningChest.Create(chests[i], 230, new(x, -270)));
        }
    }
}
