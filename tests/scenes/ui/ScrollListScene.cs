using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A list of buttons by wheel, drag and click.</summary>
public sealed class ScrollListScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var clicked = "";
        var view = new ScrollView();
        var rows = new SceneNode("Rows", Place.Top(0)) { new VerticalLayout { Spacing = 14, Padding = Padding.All(14), FillWidth = true }, new ContentSizeFitter { FitHeight = true } };
        for (var i = 1; i <= 20; i++)
        {
            var name = $"LEVEL {i}";
            rows.Add(GameButton.Create(name, i % 5 == 0 ? ButtonColor.Orange : ButtonColor.Blue, () => clicked = name, Place.Centre(300, 84)));
        }

        Add(Panel.Create("LEVELS", null, Place.Centre(520, 620), new SceneNode("List", Place.Fill(10, 10, 10, 40)) { view, new RectMask(), rows }));

        var middle = Application.Screen.Size / 2;
        Do("turn the wheel", () => Player.Scroll(middle, -2));
        Until("the list has moved by two steps", () => !view.IsTravelling && Math.Abs(view.ContentPosition.Y - 2 * view.WheelStep) < 1);
        Do("press a button", () => Player.Press(middle));
        Do("pull it down", () => Player.Move(middle - new Vector2(0, 60)));
        Do("let it go", () => Player.Release(middle - new Vector2(0, 60)));
        Check("the list followed, and nothing was clicked", () => view.ContentPosition.Y < 2 * view.WheelStep - 50 && clicked.Length == 0);
        Until("the list rests", () => view.Velocity == default);
        Do("scroll to the end", () => view.ScrollTo(new(0, 9999), 0.4f));
        Until("the last button is in sight", () => !view.IsTravelling);
        Do("click it", () => Player.Click(rows.Children[^1]));
        Check("it was clicked", () => clicked == "LEVEL 20");
    }
}
