namespace Rackmoor;

/// <summary>How every popup is built: on a screen of its own, which darkens and blocks what lies behind.</summary>
public static class PopupScreen
{
    public static SceneNode Create(Popup popup, params ReadOnlySpan<SceneNode> content)
    {
        var screen = new SceneNode(popup.GetType().Name, Place.Fill()) { new Canvas(), new KVCanvasScaler(), new CanvasGroup(), popup, Dimmer.Create() };
        foreach (var node in content)
        {
            screen.Add(node);
        }

        return screen;
    }
}
