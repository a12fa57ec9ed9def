/*
 * Checks which items a recycling list shows, where they lie and how few views it makes for them.
 * The constructor puts a list into a 400 by 300 view, and each test then changes its items or its
 * place and reads back what is in sight. The nested list class provides the evidence: it counts
 * the views it creates and logs updates and clicks. With 90 per item, 10 between them and 50 of
 * padding, item i begins at 50 + 100 * i, and the expected numbers follow from that.
 */
using System.Numerics;
using Rackmoor.Scenes;

namespace Tests.Engine.Ui;

public sealed class RecyclingListTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly Numbers list = new() { DefaultItemSize = 90, Spacing = 10, Padding = new(Top: 50, Bottom: 50) };

    public RecyclingListTests() => Show(list);

    public void Dispose() => game.Dispose();

    [Fact]
    public void TenThousandItemsNeedOnlyTheViewsInSight()
    {
        list.ResetItems(10_000);
        // Items 0, 1 and 2 begin at 50, 150 and 250, within the 300 of the view; item 3 would
        // begin at 350.
        Assert.Equal([0, 1, 2], list.Shown);

        // Steps of 37 don't divide the 100 from item to item, so the view also stops where four
        // items are partly in sight. The limit of five leaves one view to spare.
        for (var place = 0; place < 500_000; place += 37)
        {
            list.JumpTo(new(0, place));
        }

        Assert.True(list.Made <= 5, $"{list.Made} views were made.");
        list.JumpToItem(9_999);
        // The content is 1,000,090 long, so the furthest place is 999,790. Item 9,999 can't come
        // up to the upper edge, and the list stops at its end instead.
        Assert.Equal([9_997, 9_998, 9_999], list.Shown);
        Assert.Equal(0, list.InsetFromEnd, 0.1f);
        // Listening starts only after the jump, so a correction in the three frames that follow
        // makes the test fail.
        list.Scrolled += () => Assert.Fail("The list does not rest at its end.");
        game.Step(3);
    }

    [Fact]
    public void AnItemIsBroughtToAPointOfTheView()
    {
        list.ResetItems(100);
        list.JumpToItem(20);
        Assert.Equal((20, 0f), (list.FirstVisibleItem, list.TopOf(20)));

        // The item's lower edge (pivot 1) comes to the middle of the view, at 150, so its top lies
        // 90 higher, at 60.
        list.JumpToItem(20, viewportOffset: 0.5f, itemPivot: 1);
        Assert.Equal(150 - 90, list.TopOf(20), 0.01f);

        var done = false;
        list.ScrollToItem(70, 0.5f, done: () => done = true);
        game.StepUntil(() => done);
        Assert.Equal(0, list.TopOf(70), 0.01f);
        Assert.Null(list.FindVisible(20));

        // Items that come in before the goal meanwhile don't lead it astray.
        list.ScrollToItem(30, 0.5f);
        game.Pass(0.2);
        list.InsertItems(0, 10);
        game.StepUntil(() => !list.IsTravelling);
        // Ten items came in at the front, so the goal, item 30, is now item 40.
        Assert.Equal(0, list.TopOf(40), 0.01f);
    }

    [Fact]
    public void WhatIsInSightStaysWhenItemsBeforeItChange()
    {
        list.ResetItems(100);
        // Item 20 spans 2050 to 2140, so it is the first in sight and its top lies 25 above the
        // view's edge.
        list.JumpTo(new(0, 2075));
        var (item, top) = (list.FirstVisibleItem, list.TopOf(list.FirstVisibleItem));
        var view = list.FindVisible(item)!.Root;
        list.Updates.Clear();

        list.InsertItems(5, 10);
        Assert.Equal((top, view), (list.TopOf(item + 10), list.FindVisible(item + 10)!.Root));
        list.ResizeItem(0, 300);
        Assert.Equal((top, view), (list.TopOf(item + 10), list.FindVisible(item + 10)!.Root));
        list.RemoveItems(0, 4);
        // The index went from 20 to 30 with the insertion and to 26 with the removal, while the
        // place and even the view object stay the same.
        Assert.Equal((top, view), (list.TopOf(item + 6), list.FindVisible(item + 6)!.Root));
        Assert.Empty(list.Updates);

        list.RemoveItems(item + 7, 1);
        Assert.Equal(top, list.TopOf(item + 6));
        // Items 26 to 29 were in sight. Without 27 the later two move up with their views, and
        // only the new item 29 has to be filled in.
        Assert.Equal([item + 9], list.Updates);
    }

    [Fact]
    public void AFreshCountKeepsThePlaceAndOnRequestTheSpeed()
    {
        list.ResetItems(100);
        list.JumpTo(new(0, 1000));
        list.Velocity = new(0, 500);
        list.ResetItems(120, keepVelocity: true);
        Assert.Equal((new(0, 1000), new(0, 500)), (list.ContentPosition, list.Velocity));

        list.ResetItems(4);
        // Four items make 490 of content, so 1000 is cut to 190, the furthest place in a view of
        // 300, and the speed is dropped.
        Assert.Equal((new(0, 4 * 100 - 10 + 100 - 300), default), (list.ContentPosition, list.Velocity));
        list.ResetItems(0);
        Assert.Empty(list.Shown);
    }

    [Fact]
    public void AViewIsUsedAgainOnlyForItemsThatItSuits()
    {
        list.Kind = index => index % 10 == 0 ? "heading" : "row";
        list.ResetItems(1000);
        // Steps of 7 go through every remainder of 10, so headings turn up in changing positions
        // among the rows.
        for (var item = 0; item < 900; item += 7)
        {
            list.JumpToItem(item);
            Assert.All(list.VisibleItems, holder => Assert.Equal(list.Kind(holder.ItemIndex), holder.Root.name));
        }
    }

    [Fact]
    public void APressDoesNotClickTheItemThatTookThePlaceOfThePressedOne()
    {
        list.ResetItems(1000);
        game.Step();
        // This point lies 160 below the view's upper edge. That is in item 1 (150 to 240) before
        // the jump, and in item 501 (100 to 190) after it.
        Player.Press(new(800, 440));
        game.Step();
        list.JumpToItem(500);
        Player.Release(new(800, 440));
        game.Step();
        Assert.Empty(list.Clicked);

        Player.Click(new Vector2(800, 440));
        game.Step();
        Assert.Equal([501], list.Clicked);
    }

    [Fact]
    public void AGridLiesSideBySideAndAHorizontalListToTheRight()
    {
        var grid = new Numbers { ItemsPerLine = 3, Spacing = 20, DefaultItemSize = 80 };
        Show(grid);
        grid.ResetItems(100);
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7, 8], grid.Shown);
        var cell = grid.FindVisible(5)!.Root.Rect;
        // Two gaps of 20 leave 360 for three cells, 120 each. Item 5 is in the third column and
        // second line: its centre is at 2 * 140 + 60 = 340 across and 100 + 40 = 140 down.
        Assert.Equal((new Vector2(120, 80), new Vector2(340, -140)), (cell.Rect.Size, cell.AnchoredPosition));
        grid.JumpToItem(50);
        // The jump goes to the whole line, and item 50 shares its line with 48 and 49.
        Assert.Equal(48, grid.FirstVisibleItem);

        var row = new Numbers { Horizontal = true, DefaultItemSize = 200 };
        Show(row);
        row.ResetItems(10);
        row.JumpToItem(4);
        Assert.Equal([4, 5], row.Shown);
        Assert.Equal(-800, row.ContentPosition.X);
    }

    private void Show(Numbers shown)
    {
        game.Show(new SceneNode("screen", Place.Fill()) { new Canvas(), new EventSystem(), new SceneNode("list", Place.Centre(400, 300)) { shown } });
    }

    private sealed class Numbers : RecyclingList
    {
        public int Made { get; private set; }

        public List<int> Updates { get; } = [];

        public List<int> Clicked { get; } = [];

        public Func<int, string> Kind { get; set; } = _ => "row";

        public int[] Shown => [.. VisibleItems.Where(holder => holder.Root.IsActiveInScene).Select(holder => holder.ItemIndex)];

        /// <summary>How far the item's upper edge lies below that of the view.</summary>
        public float TopOf(int index)
        {
            var rect = FindVisible(index)!.Root.Rect;
            return Viewport.Rect.Top - Viewport.ToLocal(rect.ToWorld(new(0, rect.Rect.Top, 0))).Y;
        }

        protected override ViewsHolder CreateViewsHolder(int itemIndex)
        {
            Made++;
            var button = new Button();
            var holder = new ViewsHolder(new SceneNode(Kind(itemIndex), Place.Fill()) { button, new NonDrawingGraphic() }.Enter(Content!.Node));
            // The index is read at the click and not when the view is made, since the holder may
            // serve another item by then.
            button.Clicked += () => Clicked.Add(holder.ItemIndex);
            return holder;
        }

        protected override void UpdateViewsHolder(ViewsHolder holder) => Updates.Add(holder.ItemIndex);

        /// <summary>
        /// The root got its name from Kind when it was created, so comparing names tells whether
        /// the view suits the new item.
        /// </summary>
        protected override bool IsRecyclable(ViewsHolder holder, int itemIndex) => holder.Root.name == Kind(itemIndex);
    }
}
