namespace Rackmoor;

/// <summary>The template of a popup.</summary>
/// <param name="stateIdentifier">The popup opens by entering this state, and closes when the state exits.</param>
/// <param name="compose">Makes a scene object with the popup on it.</param>
public abstract class PopupBlueprint(string name, StateIdentifier stateIdentifier, Func<SceneNode> compose) : Blueprint(name, compose)
{
    public StateIdentifier StateIdentifier { get; } = stateIdentifier;

    /// <summary>A closed popup is kept for the next opening.</summary>
    public bool UseCacheSystem { get; init; }

    public void Open() => ResumableSurrogate.StartResumable(PopupOpening.Run(this));

    public override SceneNode Compose()
    {
        var node = base.Compose();
        node.GetComponent<Popup>()!.Blueprint = this;
        return node;
    }
}

/// <summary>The template of one kind of popup.</summary>
public sealed class PopupBlueprint<T>(StateIdentifier stateIdentifier, Func<SceneNode> compose) : PopupBlueprint(typeof(T).Name, stateIdentifier, compose)
    where T : Popup;
