namespace Rackmoor;

/// <summary>
/// Gives developers their tools: F2 opens and closes the menu; D or both mouse buttons, held for a while, show and hide all.
/// Until then there are no tools.
/// </summary>
[DebuggableClass("Debug Assets")]
public sealed class InitializeDebugAssets : BootstrapServiceBase<InitializeDebugAssets>, IOnUpdate
{
    public Blueprint[] preloadedBlueprints = [new("Debug Tools", DebugTools.Compose)];
    public BootstrapDataAsset[] bootstrapDataAssets = [];

    /// <summary>In seconds.</summary>
    public float holdTime = 2;

    private readonly List<SceneNode> knowTools = [];
    private bool isDebugToolsVisible;
    private float toggleDebugTimeCount;

    private static bool IsHeld => EventSystem.Current is not { IsTyping: true }
        && (Application.Input.IsHeld(KeyCode.D) || (Application.Input.IsButtonHeld(InputEvent.LeftButton) && Application.Input.IsButtonHeld(InputEvent.RightButton)));

    public override void Initialize()
    {
        Array.ForEach(bootstrapDataAssets, asset => asset.Initialize());
        SceneComponentEvents.Instance?.SubscribeToUpdateLoop(this);
        DebugMenu.RegisterDebuggableObject(this);
    }

    [DebuggableAction("Toggle Debug Tools")]
    public void ToggleDebugTools()
    {
        isDebugToolsVisible = !isDebugToolsVisible;
        if (knowTools.Count == 0)
        {
            CreateTools();
        }

        knowTools.ForEach(tool => tool.IsActive = isDebugToolsVisible);
    }

    void IOnUpdate.OnUpdate()
    {
        if (Application.Input.WentDown(KeyCode.F2))
        {
            OpenOrCloseMenu();
        }

        toggleDebugTimeCount = IsHeld ? toggleDebugTimeCount + Application.Time.DeltaTime : 0;
        if (toggleDebugTimeCount > holdTime)
        {
            toggleDebugTimeCount = 0;
            ToggleDebugTools();
        }
    }

    protected override void OnDestroy()
    {
        DebugMenu.UnregisterDebuggableObject(this);
        if (!ApplicationEvents.IsQuitting)
        {
            SceneComponentEvents.Instance?.UnsubscribeToUpdateLoop(this);
        }
    }

    private void CreateTools()
    {
        foreach (var blueprint in preloadedBlueprints)
        {
            var tool = blueprint.Create();
            tool.KeepAcrossLoads();
            knowTools.Add(tool);
        }
    }

    private void OpenOrCloseMenu()
    {
        var wasVisible = isDebugToolsVisible;
        if (!wasVisible)
        {
            ToggleDebugTools();
        }

        if (DebugMenu.Instance is { } menu)
        {
            menu.SetOpen(!wasVisible || !menu.IsOpen);
        }
    }
}
