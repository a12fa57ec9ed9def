namespace Rackmoor;

/// <summary>A cue's card: the cue on its stage, its name and its ratings.</summary>
public class BaseCueUIFrame : SceneComponent
{
    /// <summary>Below the stage: name, ratings and the frame.</summary>
    protected const float PaperHeight = 166;

    private static readonly TextStyle NameStyle = new() { Font = "heading", Size = 27, Color = Color.Hex("#22408F") };

    public Image? stageImage;
    public Image? cueImage;
    public Label? cueName;
    public CueVisualStatistics? cueVisualStatistics;

    /// <summary>It stands for itself, not in a row.</summary>
    protected bool isLarge;

    public CueData? Data { get; private set; }

    /// <summary>A card without anything to press.</summary>
    public static SceneNode Create(RectTransform place) => new BaseCueUIFrame { isLarge = true }.Compose(place, 0, CreateFrame(CueCardFrame.Blue));

    /// <param name="cue">Lies on the card.</param>
    /// <param name="isLarge">The card stands for itself, not in a row.</param>
    protected static LeaningCue CreatePicture(CueData cue, bool isLarge) => new(cue.Colors, cue.Pattern, isLarge ? 132 : 112);

    public void SetCue(string productId)
    {
        if (CuesService.TryGetCueDataByProductId(productId, out var cue))
        {
            SetData(cue);
        }
        else
        {
            Application.Log.Error($"Could not find CueData for identifier: {productId}");
        }
    }

    public virtual void SetData(CueData? cue)
    {
        if (cue is null)
        {
            return;
        }

        Data = cue;
        cueVisualStatistics?.SetData(cue, willAnimate: false);
        stageImage?.Picture = CreateStage(cue, isLarge);
        ShowPicture(CreatePicture(cue, isLarge));
        cueName?.Text = cue.LocalizedName;
    }

    /// <param name="place">Where it lies.</param>
    /// <param name="foot">Height that stays free at the lower edge.</param>
    /// <param name="frames">One lies over the other.</param>
    protected SceneNode Compose(RectTransform place, float foot, params ReadOnlySpan<SceneNode> frames)
    {
        const float Border = CueCardFrame.Border;
        const float Margin = 18;
        const float NameHeight = 38;
        var paperTop = PaperHeight + foot;
        (stageImage, cueImage, cueName) = (new() { IsHitTarget = false }, new() { IsHitTarget = false }, new() { Style = NameStyle, MinSize = 15 });
        var statistics = CueVisualStatistics.Create(Place.Bottom(CueVisualStatistics.Height, paperTop - 52 - CueVisualStatistics.Height));
        statistics.Rect.SizeDelta = new(-2 * Margin, CueVisualStatistics.Height);
        cueVisualStatistics = statistics.GetComponent<CueVisualStatistics>();
        var name = new SceneNode("Name", Place.Bottom(NameHeight, paperTop - 7 - NameHeight)) { cueName };
        name.Rect.SizeDelta = new(-2 * Margin, NameHeight);
        var card = new SceneNode("Cue card", place) { this };
        foreach (var frame in frames)
        {
            card.Add(frame);
        }

        card.Add(new SceneNode("Stage", Place.Fill(Border, paperTop, Border, Border)) { stageImage, new SceneNode("Cue", Place.Fill()) { cueImage } });
        card.Add(new SceneNode("Content", Place.Fill()) { new CanvasGroup(), name, statistics });
        return card;
    }

    /// <summary>The ground on which the cue lies.</summary>
    protected static CueStage CreateStage(CueData cue, bool isLarge) => new(CueStage.GetHue(cue.Colors), isLarge);

    protected static SceneNode CreateFrame(CueCardFrame face, float foot = 0) =>
        new("Frame", Place.Fill()) { new Image { Picture = face with { PaperHeight = PaperHeight + foot } } };

    /// <summary>A card that showed another cue must not show it under the new name.</summary>
    private void ShowPicture(LeaningCue picture)
    {
        if (cueImage is { } image && !picture.Equals(image.Picture))
        {
            image.Clear();
            image.Picture = picture;
        }
    }
}
