namespace Rackmoor;

/// <summary>The template of a popup. A state that has one opens it whenever it is entered.</summary>
/// <param name="compose">Makes a scene object with the popup on it.</param>
public sealed class PopupBlueprint(Func<SceneNode> compose) : Blueprint("Popup", compose)
{
    /// <summary>The popup closes when this state exits.</summary>
    public StateIdentifier StateIdentifier { get; internal set; } = null!;

    /// <summary>A closed popup is kept for the next opening.</summary>
    public bool UseCacheSystem { get; init; }

    /// <summary>A popup was made from this template and begins to show.</summary>
    internal event Action<Popup>? Created;

    public override SceneNode Compose()
    {
        var node = base.Compose();
        node.GetComponent<Popup>()!.Blueprint = this;
        return node;
    }

    /// <summary>Has its pictures painted in the background: the first opening would halt the game.</summary>
    /// <param name="screen">Shows the interface now, at the same scale.</param>
    public void PaintAhead(SceneNode screen) => PaintingAhead.Begin(Compose(), screen);

    /// <summary>The state has entered. One without a picture would take all clicks and keys, so it exits when the popup fails.</summary>
    internal void Show()
    {
        Popup? popup = null;
        try
        {
            popup = PopupCacheService.Instance.GetPopupInstanceFromCache(this);
            popup.ShowPopup();
            var created = Created;
            Created = null;
            created?.Invoke(popup);
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, StateIdentifier);
            popup?.Unbind();
            popup?.Node.Destroy();
            StateIdentifier.Exit(ignoreCustomExitCallback: true);
        }
    }
}
