namespace Rackmoor;

/// <summary>One thing that lies in a box, and how much of it.</summary>
public sealed class TournamentRewardPreviewItemUI : SceneComponent
{
    private readonly Label label = new() { Style = TextStyles.Counter with { Size = 27 }, Align = TextAlign.Left, MinSize = 14 };
    private readonly Image icon = new() { IsHitTarget = false };

    public static SceneNode Create(Sprite? sprite, string text)
    {
        var item = new TournamentRewardPreviewItemUI();
        item.SetRewardItem(sprite, text);
        return new("Prize", Place.Fill())
        {
            item,
            new SceneNode("Icon", Place.At(0, 0.5f, 48, 48)) { item.icon },
            new SceneNode("Text", Place.Fill(52)) { item.label },
        };
    }

    public void SetRewardItem(Sprite? sprite, string text) => (icon.Sprite, label.Text) = (sprite, text);
}
