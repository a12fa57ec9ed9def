namespace Rackmoor.Scenes;

/// <summary>Rows, columns, grids and a bubble that grows with its text.</summary>
public sealed class LayoutsScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var column = Add(new SceneNode("Column", Place.Centre(240, 600, -640)) { Sheet(), new VerticalLayout { Spacing = 12, Padding = Padding.All(16), FillWidth = true } });
        Fill(column, 5);
        var row = Add(new SceneNode("Row", Place.Centre(560, 130, -190, 235)) { Sheet(), new HorizontalLayout { Spacing = 12, Padding = Padding.All(16), Alignment = new(0.5f, 0.5f) } });
        Fill(row, 3);
        var grid = Add(new SceneNode("Grid", Place.Centre(560, 400, -190, -100)) { Sheet(), new GridLayout { CellSize = new(120, 84), Spacing = new(12), Padding = Padding.All(16) } });
        Fill(grid, 10);

        var text = new Label { Text = "Hello!", Style = TextStyles.Body, Wraps = true };
        var bubble = Add(new SceneNode("Bubble", Place.Centre(440, 100, 420, 150))
        {
            Sheet(), new VerticalLayout { Padding = Padding.All(24), FillWidth = true }, new ContentSizeFitter { FitHeight = true },
            new SceneNode("Text", Place.Fill()) { text, new ContentSizeFitter { FitHeight = true } },
        });
        var height = bubble.Rect.Rect.Height;

        Do("say more", () => text.Text = "The bubble is as high as its text needs, and it keeps its width.");
        Check("the bubble grew", () => bubble.Rect.Rect.Height > height);
        Do("hide the first child of each", () => column.Children[0].IsActive = row.Children[0].IsActive = grid.Children[0].IsActive = false);
        Check("the others moved up", () => Math.Abs(grid.Children[1].Rect.AnchoredPosition.X - 76) < 0.01f);
    }

    private static Image Sheet() => new() { Picture = CardFace.Blue };

    private static void Fill(SceneNode group, int count)
    {
        for (var i = 1; i <= count; i++)
        {
            group.Add(new SceneNode("Card", Place.Centre(110, 84))
            {
                new Image { Picture = CardFace.White },
                new SceneNode("Number", Place.Fill()) { new Label { Text = i.ToString(), Style = TextStyles.Body } },
            });
        }
    }
}
