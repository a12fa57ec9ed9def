namespace Runa;

/// <summary>
/// Marks a tool that lies over the game: what the pointer does on it never reaches the game, nor does Esc while it is open
/// and answers that.
/// </summary>
public sealed class ToolLayer : SceneComponent
{
    private static readonly PerGame<List<ToolLayer>> Open = new(static () => []);

    /// <summary>The player pressed Esc, and no tool that answers it was opened later.</summary>
    public event Action? WentBack;

    internal static ToolLayer? Top => Open.Value.FindLast(static tool => tool.WentBack is not null);

    internal static bool Holds(SceneNode? node) => Open.Value.Count > 0 && node?.GetComponentInParent<ToolLayer>() is not null;

    internal void GoBack() => Guard.Run(this, static tool => tool.WentBack?.Invoke());

    protected internal override void OnEnable() => Open.Value.Add(this);

    protected internal override void OnDisable() => Open.Value.Remove(this);
}
