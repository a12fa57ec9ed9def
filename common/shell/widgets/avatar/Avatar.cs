namespace Rackmoor;

/// <summary>A player's picture in its ring; the name stands beside it on dark glass.</summary>
public static class Avatar
{
    private const string Face = "Face";

    /// <summary>The player's own.</summary>
    public static SceneNode CreateOwn(RectTransform place)
    {
        var avatar = Create(Icons.Fox, place: place);
        avatar.FindChild(Face)!.Add(new AvatarImageUpdater());
        return avatar;
    }

    public static SceneNode Create(Picture face, string? name = null, RectTransform? place = null, AvatarRing? ring = null)
    {
        place ??= Place.Centre(96, 96);
        var size = MathF.Round(place.SizeDelta.Y * 0.69f);
        var node = new SceneNode("Avatar", place);
        if (name is not null)
        {
            node.Add(new SceneNode("Name", Place.At(0, 0.5f, 190, 54, place.SizeDelta.X / 2))
            {
                new Image { Picture = new CounterPill() },
                new SceneNode("Text", Place.Fill(left: place.SizeDelta.X / 2)) { new Label { Text = name, Style = TextStyles.Counter } },
            });
        }

        node.Add(new SceneNode("Ring", Place.Fill()) { new Image { Picture = ring ?? AvatarRing.Gold } });
        node.Add(new SceneNode(Face, Place.Centre(size, size)) { new Image { Picture = face } });
        return node;
    }
}
