namespace Korvelin.Core;

/// <summary>Tells plain objects what happens to the whole game: each frame, focus, pause and its end.</summary>
public sealed class ApplicationEvents : SingletonSceneComponent<ApplicationEvents>
{
    private static readonly PerGame<bool> isQuitting = new(() => false);

    private bool? previousPauseState;

    public event Action? Updated;

    public event Action<bool>? Focused;

    public event Action<bool>? Paused;

    public event Action? Quitting;

    public static bool IsQuitting => isQuitting.Value;

    protected override void OnUpdate() => Updated?.Invoke();

    protected override void OnApplicationFocus(bool hasFocus) => Focused?.Invoke(hasFocus);

    protected override void OnApplicationPause(bool paused)
    {
        if (previousPauseState != paused)
        {
            Paused?.Invoke(paused);
            previousPauseState = paused;
        }
    }

    protected override void OnApplicationQuit()
    {
        isQuitting.Value = true;
        base.OnApplicationQuit();
        Quitting?.Invoke();
    }
}
