namespace Rackmoor;

/// <summary>A player's picture in its ring; the name stands beside it on dark glass.</summary>
public static class Avatar
{
    /// <summary>The player's own.</summary>
    public static SceneNode CreateOwn(RectTransform place)
    {
        var face = new Image();
        var avatar = Create(face, place);
        face.Node.Add(new AvatarImageUpdater());
        return avatar;
    }

    public static SceneNode Create(Picture face, string? name = null, RectTransform? place = null, AvatarRing? ring = null)
    {
        place ??= Place.Centre(96, 96);
        var avatar = Create(new Image { Picture = face }, place, ring);
        if (name is not null)
        {
            var plate = new SceneNode("Name", Place.At(0, 0.5f, 190, 54, place.SizeDelta.X / 2))
            {
                new Image { Picture = new CounterPill() },
                new SceneNode("Text", Place.Fill(left: place.SizeDelta.X / 2)) { new Label { Text = name, Style = TextStyles.Counter } },
            };
            avatar.Add(plate);
            plate.SiblingIndex = 0;
        }

        return avatar;
    }

    /// <param name="face">Shows whoever it is at the moment.</param>
    /// <param name="place">Of the ring.</param>
    /// <param name="ring">The golden one without it.</param>
    public static SceneNode Create(Image face, RectTransform place, AvatarRing? ring = null)
    {
        var size = MathF.Round(place.SizeDelta.Y * 0.69f);
        return new("Avatar", place)
        {
            new SceneNode("Ring", Place.Fill()) { new Image { Picture = ring ?? AvatarRing.Gold } },
            new SceneNode("Face", Place.Centre(size, size)) { face },
        };
    }
}
