namespace Rackmoor.Scenes;

/// <summary>
/// A small stage that shows one thing, and the steps that try it out. In a window a person clicks through the steps; the
/// tests run the same ones without a window, as fast as they can.
/// </summary>
public abstract class TestScene
{
    private readonly List<TestStep> steps = [];
    private SceneNode? stage;

    /// <summary>What the list of scenes calls it.</summary>
    public virtual string Title => string.Concat(GetType().Name.Replace("Scene", "").Select((c, i) => i > 0 && char.IsUpper(c) ? " " + char.ToLowerInvariant(c) : c.ToString()));

    public IReadOnlyList<TestStep> Steps => steps;

    /// <summary>An interface of 1600 x 900 units and more, on which the scene builds.</summary>
    protected SceneNode Stage => stage ?? throw new InvalidOperationException("The scene is not open yet.");

    /// <summary>Composes the scene's objects and lists its steps.</summary>
    protected abstract void Build();

    public void Open()
    {
        steps.Clear();
        stage = new SceneNode("Stage", Place.Fill()) { new Canvas(), new CanvasScaler() };
        stage.Enter();
        if (EventSystem.Current is null)
        {
            stage.Add(new EventSystem());
        }

        Build();
    }

    /// <summary>Waits until all texts and levels are there.</summary>
    protected void LoadGame()
    {
        TestWallet.Fill();
        var loading = StartUp.Instance.Load();
        Until("texts and levels are loaded", () => loading.IsCompleted);
    }

    /// <summary>Puts a composed tree on the stage and returns it.</summary>
    protected SceneNode Add(SceneNode node) => node.Enter(Stage);

    protected void Do(string text, Action action) => steps.Add(new(text, StepKind.Do, () =>
    {
        action();
        return true;
    }));

    /// <summary>Waits for a condition. There is no waiting for a time: say what must have happened.</summary>
    protected void Until(string text, Func<bool> condition) => steps.Add(new(text, StepKind.Until, condition));

    protected void Check(string text, Func<bool> condition) => steps.Add(new(text, StepKind.Check, condition));
}

public enum StepKind
{
    Do,
    Until,
    Check,
}

public sealed record TestStep(string Text, StepKind Kind, Func<bool> Run);
