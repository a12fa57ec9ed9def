using Rackmoor.Scenes;
using Runa;

namespace Rackmoor.Start;

/// <summary>Names the scene's next step at the lower edge of the window. A click on it, or the page down key, does the step.</summary>
internal sealed class StepBar(TestScene scene, Label label) : SceneComponent
{
    private int next;
    private string result = "";

    public static SceneNode Compose(TestScene scene)
    {
        var label = new Label { Style = TextStyles.Counter with { Size = 22 }, MinSize = 12 };
        var bar = new StepBar(scene, label);
        var button = new Button();
        button.Clicked += bar.DoNext;
        return new SceneNode("Steps", Place.Fill())
        {
            new Canvas { SortingOrder = 1000 },
            new CanvasScaler(),
            new SceneNode("Next step", Place.At(0.5f, 0, 1000, 44, 0, 6))
            {
                new Image { Picture = new GlassPlate() },
                button,
                bar,
                new SceneNode("Text", Place.Fill(24, 0, 24, 0)) { label },
            },
        };
    }

    protected override void OnUpdate()
    {
        // Esc is the scene's own as long as it has anything open.
        if (Application.Input.WentDown(KeyCode.F1) || (Application.Input.WentBack && StateMachine.Instance.OpenStates.Count == 0))
        {
            SceneBook.Open(SceneBook.List);
        }
        else if (Application.Input.WentDown(KeyCode.PageDown))
        {
            DoNext();
        }

        var step = next < scene.Steps.Count ? $"next: {scene.Steps[next].Text}" : "no more steps";
        label.Text = $"{scene.Title}   {result}   {step}";
    }

    private void DoNext()
    {
        if (next == scene.Steps.Count)
        {
            return;
        }

        var step = scene.Steps[next];
        var holds = step.Run();
        result = holds ? $"done: {step.Text}" : $"not so yet: {step.Text}";
        next += holds || step.Kind == StepKind.Check ? 1 : 0;
    }
}
