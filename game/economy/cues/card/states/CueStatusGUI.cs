/*
 * Base of the parts that fill a card's foot, one class for each state. The public Compose builds
 * the node and lets the subclass add its content, mostly through the Create methods here; SetData
 * then hands over the cue. PointOut animates the pill, so it does something only for a state that
 * has made one.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What a cue's card offers while the cue is in one state.</summary>
public abstract class CueStatusGUI : SceneComponent
{
    protected const float PillTextSize = 21;

    protected static readonly TextStyle Hint = new() { Font = "text", Size = 19, Color = Color.Hex("#C2570A") };

    /// <summary>Shines behind the few words of a pill.</summary>
    private readonly CanvasGroup light = new() { Alpha = 0 };

    /// <summary>
    /// Null until SetData has run; the buttons' actions rely on it being set by the time of a
    /// click.
    /// </summary>
    protected CueData? cueData;

    public abstract CueState CueState { get; }

    /// <param name="place">The card's lower part.</param>
    public SceneNode Compose(RectTransform place)
    {
        // The component itself goes into the node before the subclass adds its content.
        var node = new SceneNode($"{CueState}", place) { this };
        Compose(node);
        return node;
    }

    public virtual void SetData(CueData cue) => cueData = cue;

    /// <summary>The player has clicked a cue that he can't have yet: its line tells him how he gets it.</summary>
    public void PointOut()
    {
        // The light gets its place in a node only through CreatePill; states with a button have
        // none to show.
        if (light.Exists())
        {
            // A second click stops the running tweens and starts from full light again: 0.8
            // seconds lit, then 0.8 seconds fading.
            light.KillTweens();
            light.Alpha = 1;
            light.FadeTo(0, 0.8f).WithDelay(0.8f);
            // Relies on the light's node lying directly in the pill: another node between them
            // would be scaled instead.
            var pill = light.Node.Parent!.Transform;
            pill.KillTweens();
            pill.LocalScale = new(1.16f);
            pill.ScaleTo(1, 0.5f).WithEase(Ease.OutBack);
        }
    }

    protected abstract void Compose(SceneNode node);

    protected static SceneNode CreateButton(LocalizedKey text, Color color, Action clicked) => GameButton.Create(text, color, clicked, PlaceInFoot(66));

    /// <summary>Says that the player plays with this cue.</summary>
    protected static SceneNode CreateInUse() => new("In use", PlaceInFoot(58))
    {
        new Image { Picture = CardFace.Gold, IsHitTarget = false },
        new SceneNode("Tick", Place.At(0, 0.5f, 34, 34, 22, 1)) { new Image { Picture = Glyphs.Tick, Color = Color.Hex("#B86B08"), IsHitTarget = false } },
        new SceneNode("Text", Place.Fill(58, 0, 12)) { new Label { Style = new() { Font = "heading", Size = 27, Color = Color.Hex("#9A5606") }, MinSize = 13 }, new GTX_LocalizedKey(LocalizationKeys.CUE_FRAME_USING) },
    };

    /// <summary>A few words on dark glass.</summary>
    protected SceneNode CreatePill(Label text, Picture? icon = null)
    {
        text.Style = TextStyles.Counter with { Size = PillTextSize };
        text.MinSize = 12;
        // The light comes before the back, so that it lies behind it. There is one light for each
        // component, so a subclass can make only one pill.
        var pill = new SceneNode("Pill", PlaceInFoot(50))
        {
            new SceneNode("Light", Place.Fill(-10, -10, -10, -10)) { light, new Image { Picture = new SoftLight(Color.Hex("#FFB400"), 36), IsHitTarget = false } },
            new SceneNode("Back", Place.Fill()) { new Image { Picture = new CounterPill(), IsHitTarget = false } },
            new SceneNode("Text", Place.Fill(icon is null ? 12 : 46, 0, 10)) { text },
        };
        if (icon is not null)
        {
            pill.Add(new SceneNode("Icon", Place.At(0, 0.5f, 56, 56, -8, 2)) { new Image { Picture = icon, IsHitTarget = false } });
        }

        return pill;
    }

    private static RectTransform PlaceInFoot(float height)
    {
        const float Margin = 24;
        // Keeps the middle at 49 for each height: a button of 66 begins at 16, a pill of 50 at 24.
        var place = Place.Bottom(height, 49 - height / 2);
        place.SizeDelta = new(-2 * Margin, height);
        return place;
    }
}
