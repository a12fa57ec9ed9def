/*
 * Feeds clicks, wheel turns and text into the input and shows on a label what came through. Notes
 * walks through the list of events in each update and adds them up, instead of asking for the
 * state at the end of the frame. That is what lets two clicks within one frame count as two.
 */
namespace Rackmoor.Scenes;

/// <summary>Writes down what the player does, so that nothing gets lost between two frames.</summary>
public sealed class InputScene : TestScene
{
    protected override void Build()
    {
        var notes = new Notes();
        Add(new SceneNode("Notes", Place.Fill(40, 60, 40, 40)) { new Label { Style = new() { Size = 32 } }, notes });

        Do("click twice within one frame", () =>
        {
            Player.Click(Application.Screen.Size / 2);
            Player.Click(Application.Screen.Size / 2);
        });
        Check("both clicks count", () => notes.Clicks == 2);
        Do("turn the wheel and type", () =>
        {
            Player.Scroll(Application.Screen.Size / 2, -2);
            Player.Type("Ōtsu 8");
        });
        Check("the wheel turned down by two and the text is there", () => notes is { Wheel: -2, Text: "Ōtsu 8" });
    }

    private sealed class Notes : SceneComponent
    {
        /// <summary>
        /// Counts moves with the left button held, not the distance.
        /// </summary>
        private float dragged;
        private string lastKey = "none";
        private string focus = "in focus";

        public int Clicks { get; private set; }

        public float Wheel { get; private set; }

        public string Text { get; private set; } = "";

        protected override void OnApplicationFocus(bool hasFocus) => focus = hasFocus ? "in focus again" : "out of focus";

        protected override void OnUpdate()
        {
            var pointer = Application.Input.PointerPosition;
            foreach (var happened in Application.Input.Events)
            {
                switch (happened.Kind)
                {
                    case InputKind.PointerUp:
                        // A click is counted on release, without asking where it was pressed or
                        // with which button.
                        Clicks++;
                        break;
                    case InputKind.PointerMove when Application.Input.IsButtonHeld(InputEvent.LeftButton):
                        dragged++;
                        break;
                    case InputKind.Wheel:
                        // For the wheel, the event's Position carries the turn: a scroll of -2
                        // arrives as Y and leaves Wheel at -2.
                        Wheel += happened.Position.Y;
                        break;
                    case InputKind.Text:
                        // Text comes one character per event, so appending in the order of the
                        // list rebuilds "Ōtsu 8".
                        Text += happened.Character;
                        break;
                    case InputKind.KeyDown:
                        // With several keys in one frame, the last one stays.
                        lastKey = happened.Key.ToString();
                        break;
                }
            }

            var size = Application.Screen.Size;
            // The label is looked up on the component's own node, so Notes has to be added beside
            // a Label.
            GetComponent<Label>()!.Text =
                $"Clicks: {Clicks}\nDrag steps: {dragged}\nWheel: {Wheel}\nTyped: {Text}\nLast key: {lastKey}\nPointer: {pointer.X} {pointer.Y}\nWindow: {size.X} x {size.Y}, {focus}";
        }
    }
}
