using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The sheet that popups lie on.</summary>
public static class Panel
{
    /// <param name="title">On a ribbon over the upper edge.</param>
    /// <param name="close">What the red cross does; there is none without it.</param>
    /// <param name="place">Where the panel lies.</param>
    /// <param name="content">Lies on the paper, and is placed by it.</param>
    public static SceneNode Create(string title, Action? close, RectTransform place, params ReadOnlySpan<SceneNode> content)
    {
        var paper = new SceneNode("Paper", Place.Fill(PanelFrame.Border, PanelFrame.Border, PanelFrame.Border, PanelFrame.Border + 8));
        foreach (var node in content)
        {
            paper.Add(node);
        }

        var ribbon = Ribbon.Create(title, Place.At(0.5f, 1, 330, 78, 0, 33));
        ribbon.Add(new GivesWayToPopups());
        var panel = new SceneNode("Panel", place) { new Image { Picture = PanelFrame.Blue }, paper, ribbon };
        if (close is not null)
        {
            var cross = IconButton.Create(Glyphs.Close, ButtonColor.Red, close, Place.At(1, 1, 70, 70, 21, 15));
            cross.Add(new GivesWayToPopups());
            panel.Add(cross);
        }

        return panel;
    }

    /// <summary>One whose title follows the player's language.</summary>
    public static SceneNode Create(LocalizedKey title, Action? close, RectTransform place, params ReadOnlySpan<SceneNode> content)
    {
        var panel = Create("", close, place, content);
        GetTitle(panel).Node.Add(new GTX_LocalizedKey(title));
        return panel;
    }

    public static Label GetTitle(SceneNode panel) => panel.FindChild("Ribbon")!.FindChild("Title")!.GetComponent<Label>()!;
}
