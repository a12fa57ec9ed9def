namespace Rackmoor;

/// <summary>Popups that are made ahead while a root state is open, so that they open without a hitch.</summary>
public readonly record struct StateIdentifierToPopupPrewarm(StateIdentifier rootStateIdentifier, params PopupBlueprint[] popupsBlueprints);

/// <summary>Makes popups from their templates, and keeps those that are opened often.</summary>
public sealed class PopupCacheService : BootstrapServiceBase<PopupCacheService>
{
    public readonly List<StateIdentifierToPopupPrewarm> prewarmSettings = [];

    private readonly Dictionary<PopupBlueprint, Popup> blueprintToInstance = [];
    private SceneNode popupCachedContainer = null!;

    public override void Initialize()
    {
        popupCachedContainer = SceneNode.Create("PopupCachedContainer");
        popupCachedContainer.KeepAcrossLoads();
        StateMachine.SubscribeToAnyStateEnter(OnStateEnter);
        StateMachine.SubscribeToAnyStateExit(OnStateExit);
    }

    /// <summary>An active popup that stands for its open state.</summary>
    public Popup GetPopupInstanceFromCache(PopupBlueprint popupBlueprint)
    {
        var popup = popupBlueprint.UseCacheSystem ? GetCached(popupBlueprint, null) : Create(popupBlueprint, null);
        popup.Node.IsActive = true;
        popup.Bind();
        return popup;
    }

    /// <summary>Takes a popup that has closed.</summary>
    public void ReturnPopupInstance(Popup popupInstance)
    {
        if (popupInstance.Blueprint.UseCacheSystem)
        {
            popupInstance.Unbind();
            popupInstance.Node.IsActive = false;
        }
        else
        {
            popupInstance.Node.Destroy();
        }
    }

    private static Popup Create(PopupBlueprint popupBlueprint, SceneNode? parent) => popupBlueprint.Create(parent).GetComponent<Popup>()!;

    private Popup GetCached(PopupBlueprint popupBlueprint, SceneNode? parent)
    {
        // Scenes take their popups along when they go.
        foreach (var blueprint in blueprintToInstance.Where(entry => !entry.Value.Exists()).Select(entry => entry.Key))
        {
            blueprintToInstance.Remove(blueprint);
        }

        return blueprintToInstance.TryGetValue(popupBlueprint, out var cached) ? cached : blueprintToInstance[popupBlueprint] = Create(popupBlueprint, parent);
    }

    private PopupBlueprint[] GetPrewarmed(StateIdentifier state) =>
        prewarmSettings.Find(entry => entry.rootStateIdentifier.Equals(state)).popupsBlueprints ?? [];

    private void OnStateEnter(StateIdentifier state)
    {
        state.PopupBlueprint?.Show();
        foreach (var blueprint in GetPrewarmed(state))
        {
            var popup = GetCached(blueprint, popupCachedContainer);
            popup.Node.IsActive = Popup.GetInstance<Popup>(blueprint.StateIdentifier) == popup;
        }
    }

    private void OnStateExit(StateIdentifier state)
    {
        // Closing may only have begun.
        foreach (var blueprint in state.IsOpen() ? [] : GetPrewarmed(state))
        {
            if (blueprintToInstance.Remove(blueprint, out var popup) && popup.Exists())
            {
                popup.Node.Destroy();
            }
        }
    }
}
