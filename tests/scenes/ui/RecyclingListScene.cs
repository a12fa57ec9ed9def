namespace Rackmoor.Scenes;

/// <summary>Ten thousand rows with a dozen views.</summary>
public sealed class RecyclingListScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var list = new Ranking { Spacing = 10, Padding = Padding.All(12) };
        Add(Panel.Create("RANKING", null, Place.Centre(620, 700), new SceneNode("List", Place.Fill(8, 8, 8, 40)) { list, new RectMask() }));
        list.ResetItems(10_000);

        Do("turn the wheel", () => Player.Scroll(Application.Screen.Size / 2, -3));
        Until("the list rests", () => !list.IsTravelling);
        Check("three rows are out of sight", () => list.FirstVisibleItem == 3);
        Do("scroll to row 5,000", () => list.ScrollToItem(4_999, 0.6f, 0.5f, 0.5f));
        Until("it is in sight", () => !list.IsTravelling && list.FindVisible(4_999) is not null);
        Check("few views were made", () => list.Content!.Node.Children.Count < 15);
    }

    private sealed class Ranking : RecyclingList
    {
        protected override ViewsHolder CreateViewsHolder(int itemIndex) => new Row(Content!.Node);

        protected override bool IsRecyclable(ViewsHolder holder, int itemIndex) => true;

        protected override void UpdateViewsHolder(ViewsHolder holder) => ((Row)holder).Show();

        /// <summary>Every hundredth place has a higher row.</summary>
        protected override void CollectItemsSizes(int firstIndex, Span<float> sizes)
        {
            for (var i = 0; i < sizes.Length; i++)
            {
                sizes[i] = (firstIndex + i) % 100 == 0 ? 120 : 84;
            }
        }
    }

    private sealed class Row : ViewsHolder
    {
        private readonly Image card = new();
        private readonly Label name = new() { Align = TextAlign.Left, Style = TextStyles.Body };

        public Row(SceneNode content)
            : base(new SceneNode("Row", Place.Fill()))
        {
            Root.Add(card);
            Root.Add(new SceneNode("Name", Place.Fill(30, 0, 20, 0)) { name });
            Root.Enter(content);
        }

        public void Show()
        {
            name.Text = $"{ItemIndex + 1}. Player {(ItemIndex * 7919L + 13) % 100_000}";
            card.Picture = ItemIndex % 100 == 0 ? CardFace.Gold : ItemIndex % 2 == 0 ? CardFace.White : CardFace.Blue;
        }
    }
}
