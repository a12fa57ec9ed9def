using Korvelin.Core;

namespace Rackmoor.Scenes;

/// <summary>A text and two buttons that know of each other only through one variable, with undo.</summary>
public sealed class SharedValueScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var turns = DataAsset.Load(new IntVariable { name = "Turns", initialValue = 3 });
        var history = turns.GetHistoryElement();
        history.SaveMemento();
        var label = new Label { Style = TextStyles.Headline };
        Add(new SceneNode("Turns", Place.Centre(500, 90, y: 90)) { label, new UIIntVariableLogger { label = label, variable = turns, prefix = "Turns: " } });
        var more = Add(GameButton.Create("+1", ButtonColor.Green, Count, Place.Centre(180, 76, x: -110)));
        var undo = Add(GameButton.Create("Undo", ButtonColor.Orange, history.LoadPreviousMemento, Place.Centre(180, 76, x: 110)));

        Check("the text shows the initial value", () => label.Text == "Turns: 3");
        Do("count twice", () =>
        {
            Player.Click(more);
            Player.Click(more);
        });
        Check("the text follows", () => label.Text == "Turns: 5");
        Do("undo once", () => Player.Click(undo));
        Check("the text goes one back", () => label.Text == "Turns: 4");

        void Count()
        {
            turns.Value++;
            history.SaveMemento();
        }
    }
}
