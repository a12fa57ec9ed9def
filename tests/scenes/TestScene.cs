using System.Numerics;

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

/// <summary>Moves the mouse and the keys as a player does, so that tests cover hit testing too.</summary>
public static class Player
{
    public static void Click(SceneNode target) => Click(CentreOf(target));

    public static void Click(Vector2 pixel)
    {
        Press(pixel);
        Release(pixel);
    }

    public static void Press(Vector2 pixel)
    {
        Move(pixel);
        Application.Input.Feed(new(InputKind.PointerDown, pixel));
    }

    public static void Move(Vector2 pixel) => Application.Input.Feed(new(InputKind.PointerMove, pixel));

    public static void Release(Vector2 pixel) => Application.Input.Feed(new(InputKind.PointerUp, pixel));

    public static void Scroll(Vector2 pixel, float notches)
    {
        Move(pixel);
        Application.Input.Feed(new(InputKind.Wheel, new(0, notches)));
    }

    public static void Tap(KeyCode key)
    {
        Application.Input.Feed(new(InputKind.KeyDown, Key: key));
        Application.Input.Feed(new(InputKind.KeyUp, Key: key));
    }

    public static void Type(string text)
    {
        foreach (var character in text)
        {
            Application.Input.Feed(new(InputKind.Text, Character: character));
        }
    }

    /// <summary>Where the middle of an interface element lies in the window.</summary>
    public static Vector2 CentreOf(SceneNode target)
    {
        var centre = target.Transform.ToWorld(new(target.Rect.Rect.Centre, 0));
        var pixels = target.GetComponentInParent<Canvas>()!.WorldToPixels;
        return Vector2.Transform(new(centre.X, centre.Y), pixels);
    }
}
