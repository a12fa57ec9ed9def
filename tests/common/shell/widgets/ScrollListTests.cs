/*
 * Checks when a VerticalScrollList can be pulled and that a drag reaches it through a row that
 * handles drags itself. The constructor opens the game with the event system, which the simulated
 * pointer needs, and Show puts the list on a canvas.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Shell;

public sealed class ScrollListTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public ScrollListTests() => game.Open(new EventSystemBootstrap());

    public void Dispose() => game.Dispose();

    [Fact]
    public void AListCanBePulledOnceItIsFull()
    {
        var node = VerticalScrollList.Create(Place.Centre(200, 300));
        Show(node);
        var list = node.GetComponent<VerticalScrollList>()!;
        // Three rows of 100 just fill the height of 300, so the list stays clamped; the fourth
        // makes 400 and turns it elastic.
        Assert.Equal(ScrollMovement.Clamped, MovementWith(3));
        Assert.Equal(ScrollMovement.Elastic, MovementWith(4));
        list.Clear();
        Assert.Equal(ScrollMovement.Clamped, MovementWith(1));

        ScrollMovement MovementWith(int rows)
        {
            // Rows are added to those already there, so a smaller number than before needs a Clear
            // first.
            while (list.ChildrenCount < rows)
            {
                list.AddObject(new("Row", Place.Centre(200, 100)));
            }

            game.Step(2);
            return node.GetComponent<ScrollView>()!.Movement;
        }
    }

    [Fact]
    public void AListIsPulledAlsoByWhatTakesTheDragItself()
    {
        var list = VerticalScrollList.Create(Place.Centre(200, 300));
        Show(list);
        // Draggable takes the drag and does nothing with it, so the movement can reach the list
        // only through ScrollRectDragger. The row is 700 taller than the list, which leaves room
        // for a pull of 100.
        var row = new SceneNode("Row", Place.Centre(200, 1000)) { new NonDrawingGraphic(), new Draggable(), new ScrollRectDragger() };
        list.GetComponent<VerticalScrollList>()!.AddObject(row);
        game.Step(2);
        var middle = Player.CentreOf(list);
        Player.Press(middle);
        game.Step();
        Player.Move(middle + new Vector2(0, 100));
        game.Step();
        Assert.Equal(100, list.GetComponent<ScrollView>()!.ContentPosition.Y, 0.5f);
    }

    private static void Show(SceneNode list) => new SceneNode("Screen", Place.Fill()) { new Canvas(), list }.Enter();

    private sealed class Draggable : SceneComponent, IDrag
    {
        public void OnDrag(PointerEvent pointer)
        {
        }
    }
}
