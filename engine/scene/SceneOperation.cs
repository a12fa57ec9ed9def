namespace Runa;

/// <summary>A scene being loaded or unloaded; a routine can wait for it.</summary>
public sealed class SceneOperation : IWaitInstruction
{
    public event Action? Completed;

    public bool IsDone { get; private set; }

    /// <summary>The scene that was loaded; null before that.</summary>
    public Scene? Scene { get; private set; }

    public bool keepWaiting => !IsDone;

    internal void Finish(Scene? scene)
    {
        Scene = scene;
        IsDone = true;
        Guard.Run(this, static operation => operation.Completed?.Invoke());
    }
}
