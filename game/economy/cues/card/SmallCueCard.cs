using System.Numerics;

namespace Rackmoor;

/// <summary>A cue in a small frame, with its name: as a prize among others.</summary>
public sealed class SmallCueCard : SceneComponent
{
    public static readonly Vector2 Size = CueCardFace.Size;

    private const float TitleHeight = 36;

    private readonly Image picture = new() { IsHitTarget = false };
    private readonly Label title = new() { Style = TextStyles.Speech with { Size = 22 }, MinSize = 11 };

    public static SceneNode Create(RectTransform place)
    {
        var card = new SmallCueCard();
        return new("Cue card", place)
        {
            card,
            card.picture,
            new SceneNode("Title", Place.Bottom(TitleHeight, 6)) { new SceneNode("Text", Place.Fill(12, 0, 12)) { card.title } },
        };
    }

    public static Sprite CreateSprite(CueData cue) => new(new CueCardFace(cue.Colors, cue.Pattern), Size);

    public void SetCue(string productId, bool animate)
    {
        if (!CuesService.TryGetCueDataByProductId(productId, out var cue))
        {
            Application.Log.Error($"Could not find CueData for identifier: {productId}");
            return;
        }

        picture.Sprite = new(new CueCardFace(cue.Colors, cue.Pattern, (TitleHeight + 8) / CueCardFace.Scale), Size);
        title.Text = cue.LocalizedName;
        if (animate)
        {
            Transform.LocalScale = default;
            Transform.ScaleTo(1, 0.45f).WithEase(Ease.OutBack);
        }
    }

    /// <summary>Out of reach, it is dim.</summary>
    public void SetTint(Color tint) => picture.Color = tint;
}
