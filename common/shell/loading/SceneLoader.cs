/*
 * Keeps track of the scene the game is in and the one before it, and runs the matching transition
 * whenever a known scene has loaded. Initialize indexes the transitions by their "previous->new"
 * key and then starts the first one. After that, OnSceneLoaded moves the two scene values along,
 * and LoadTransition builds the key from them. An unknown pair of scenes ends in GetFallback. The
 * two values must therefore be set before LoadTransition is called.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Sees to it that each change of scene brings its loading with it.</summary>
[DebuggableClass("Scene Loader")]
public sealed class SceneLoader : BootstrapServiceBase<SceneLoader>
{
    /// <summary>Counts as the scene before the first one.</summary>
    public required SceneIdentifier backgroundSceneIdentifier;
    /// <summary>
    /// Half of the key for the next transition. It stays empty until a scene has been taken up, and
    /// OnSceneLoaded treats that empty value as a case of its own.
    /// </summary>
    public StringVariable currentScene = new();
    public StringVariable previousScene = new();
    public required AppSessionOperation appSessionOperation;
    public required SceneLoaderTransition[] transitions;

    /// <summary>For changes that have no transition of their own.</summary>
    public required SceneLoaderTransition defaultTransition;

    /// <summary>Only in these states may the game start afresh.</summary>
    public StateIdentifier[] reloadAppOnStates = [];

    private readonly Dictionary<string, SceneLoaderTransition> transitionByKey = [];
    private readonly HashSet<string> transitionableScenes = [];
    /// <summary>
    /// Holds a transition from its start to its end. A transition keeps its progress and its steps'
    /// state in itself, so two runs of the same one would disturb each other.
    /// </summary>
    private readonly HashSet<SceneLoaderTransition> runningTransitions = [];

    /// <summary>Tells the transition's key.</summary>
    public event Action<string>? OnSceneTransitionStarted;

    /// <summary>
    /// Empty when no scene is active, which IsAutomatedTestScene counts as a test scene:
    /// LoadDefaultTransition then does nothing.
    /// </summary>
    private static string ActiveScene => Application.Scenes.Active?.Name ?? "";

    /// <summary>Tests and test scenes load what they need themselves.</summary>
    public static bool IsAutomatedTestScene(string? sceneName) => sceneName is not null && (sceneName.Length == 0 || sceneName.Contains("InitTestScene", StringComparison.Ordinal));

    public override void Initialize()
    {
        // What a test scene opens is its own business too.
        currentScene.Value = IsAutomatedTestScene(ActiveScene) ? ActiveScene : "";
        previousScene.Value = "";
        foreach (var transition in transitions)
        {
            // When two transitions share a key, the later one in the array replaces the earlier
            // without an error.
            transitionByKey[transition.Key] = transition;
            // Both ends count as known, so returning to a scene starts a loading too, if need be
            // with the fallback.
            transitionableScenes.Add(transition.NewScene.name);
            transitionableScenes.Add(transition.PreviousScene.name);
        }

        Application.Scenes.Loaded += OnSceneLoaded;
        appSessionOperation.OnAppBackgroundIdleTimeExpiredEvent += Reload;
        if (!IsAutomatedTestScene(ActiveScene))
        {
            // Comes after the loop above, because the transition is looked up in the dictionary
            // filled there.
            LoadDefaultTransition();
            DebugMenu.RegisterDebuggableObject(this);
        }
    }

    public void LoadTransition() => ResumableSurrogate.StartResumable(LoadTransition(SceneLoaderTransition.GenerateKey(previousScene.Value, currentScene.Value)));

    /// <summary>Starts the game from its first scene.</summary>
    public void LoadDefaultTransition()
    {
        if (!IsAutomatedTestScene(ActiveScene))
        {
            // Makes the key "background->active", whatever scene the player came from.
            previousScene.Value = backgroundSceneIdentifier.name;
            currentScene.Value = ActiveScene;
            LoadTransition();
        }
    }

    /// <summary>Starts the game from its first scene, unless the player is in the middle of something.</summary>
    [DebuggableAction("Reload")]
    public void Reload()
    {
        if (CanReloadInCurrentState())
        {
            LoadDefaultTransition();
        }
    }

    /// <summary>Not either while the player is on his way elsewhere.</summary>
    public bool CanReloadInCurrentState() => reloadAppOnStates.Any(state => state.IsFocused()) && !BlackOverlayService.Instance.IsBlockingInput;

    protected override void OnWake()
    {
        Load(currentScene);
        Load(previousScene);
        Load(backgroundSceneIdentifier);
        // The default transition has a field of its own, so going through the array alone could
        // miss it.
        foreach (var transition in transitions.Append(defaultTransition))
        {
            Load(transition);
        }
    }

    protected override void OnDestroy()
    {
        Application.Scenes.Loaded -= OnSceneLoaded;
        appSessionOperation.OnAppBackgroundIdleTimeExpiredEvent -= Reload;
        DebugMenu.UnregisterDebuggableObject(this);
    }

    private void OnSceneLoaded(Scene scene, LoadMode mode)
    {
        // The length test comes first because an empty name also counts as a test scene. Without
        // it, the first scene to load while currentScene is still empty would be passed over.
        if (currentScene.Value.Length > 0 && (IsAutomatedTestScene(currentScene.Value) || IsAutomatedTestScene(scene.Name)))
        {
            return;
        }

        if (transitionableScenes.Contains(scene.Name))
        {
            // The old value must be handed on before it is overwritten: going from "Menu" to
            // "Game" gives the key "Menu->Game".
            previousScene.Value = currentScene.Value;
            currentScene.Value = scene.Name;
            LoadTransition();
        }
        else if (!IsAutomatedTestScene(scene.Name))
        {
            // Both scene values stay as they were, so the next known scene counts as coming from
            // the last known one.
            Application.Log.Error($"Can't transition to scene: {scene.Name}", this);
        }
    }

    private IEnumerator LoadTransition(string key)
    {
        var transition = transitionByKey.GetValueOrDefault(key) ?? GetFallback();
        // Add returns false when the transition is already in the set, so the second run ends here
        // and the first goes on.
        if (!runningTransitions.Add(transition))
        {
            var text = $"Trying to start a transition that is already running {transition.Key}";
            Application.Log.Error(text, this);
            Application.Log.Warning(text, this);
            yield break;
        }

        // Listeners get the key of the transition that really runs. After a fallback it can differ
        // from the key asked for.
        OnSceneTransitionStarted?.Invoke(transition.Key);
        yield return ResumableSurrogate.StartResumable(transition.LoadEnumerator());
        runningTransitions.Remove(transition);
    }

    private SceneLoaderTransition GetFallback()
    {
        // With no "Game->Menu" and Menu active, this tries "background->Menu", as if the game had
        // just started there, and only then takes the default.
        var key = SceneLoaderTransition.GenerateKey(backgroundSceneIdentifier.name, ActiveScene);
        return transitionableScenes.Contains(ActiveScene) && transitionByKey.TryGetValue(key, out var found) ? found : defaultTransition;
    }
}
