namespace Rackmoor;

/// <summary>How every popup is built: on a screen of its own, which darkens and blocks what lies behind.</summary>
public static class PopupScreen
{
    public static SceneNode Create(Popup popup, params ReadOnlySpan<SceneNode> content)
    {
        var sheet = new SceneNode("Content", Place.Fill());
        foreach (var node in content)
        {
            sheet.Add(node);
        }

        sheet.Add(new GivesWayToPopups(onlyToFullScreens: true));
        popup.content = sheet.Transform;
        var dimmer = Dimmer.Create();
        dimmer.Add(new PopupDimmer());
        return new SceneNode(popup.GetType().Name, Place.Fill()) { new Canvas(), new KVCanvasScaler(), new CanvasGroup(), popup, dimmer, sheet };
    }
}
