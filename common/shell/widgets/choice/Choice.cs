/*
 * Builds a row of toggles in one group and keeps a thumb under the one that is on. Create adds the
 * options in order, so an index means the same in toggles, labels and Changed. A toggle that goes
 * on runs OnToggled, which slides the thumb and raises Changed; Show sets the toggle silently and
 * slides the thumb itself. While the component is inactive no slide starts, and OnEnable puts the
 * thumb in place.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A few options side by side, of which one is chosen: a thumb lies under it.</summary>
public sealed class Choice : SceneComponent
{
    private const float SlideTime = 0.14f;

    private readonly ToggleGroup group = new();
    private readonly List<Toggle> toggles = [];
    private readonly List<Label> labels = [];
    private readonly SceneNode thumb = new("Thumb", Place.Fill(3, 3, 3, 3))
    {
        new Image { Picture = new ButtonFace(ButtonColor.Blue, IsRound: true), IsHitTarget = false },
    };

    /// <summary>Where the thumb lies: 1.5 is half way from the second option to the third.</summary>
    private float thumbPlace;

    /// <summary>Another option was chosen; they are counted from 0.</summary>
    public event Action<int>? Changed;

    public int Selected
    {
        // Gives -1 while no toggle is on.
        get => toggles.FindIndex(static toggle => toggle.IsOn);
        set => toggles[value].IsOn = true;
    }

    public IReadOnlyList<Toggle> Toggles => toggles;

    /// <summary>Chooses an option without telling anyone.</summary>
    public void Show(int index)
    {
        if (index != Selected)
        {
            toggles[index].SetWithoutNotify(true);
            SlideThumb(index);
        }
    }

    public static SceneNode Create(RectTransform place, params ReadOnlySpan<LocalizedKey> options)
    {
        var choice = new Choice();
        var node = new SceneNode("Choice", place) { new Image { Picture = new Groove(Color.Hex("#B4C8E8")) }, choice.group, choice, choice.thumb };
        for (var i = 0; i < options.Length; i++)
        {
            node.Add(choice.CreateOption(options[i], i, options.Length));
        }

        return node;
    }

    protected override void OnEnable() => MoveThumb(Selected);

    protected override void OnDisable() => Application.Tweens.Kill(this);

    private SceneNode CreateOption(LocalizedKey text, int index, int count)
    {
        // The first option is switched on before the handler is attached, so building the row
        // raises no Changed.
        var toggle = new Toggle { IsOn = index == 0, Group = group };
        toggle.Changed += isOn => OnToggled(index, isOn);
        toggles.Add(toggle);
        var label = new Label { MinSize = 14 };
        labels.Add(label);
        // Options share the width equally: the second of four spans 0.25 to 0.5.
        var place = Place.Fill();
        (place.AnchorMin, place.AnchorMax) = (new((float)index / count, 0), new((index + 1f) / count, 1));
        return new SceneNode(text.Key, place)
        {
            new NonDrawingGraphic(),
            toggle,
            new ClickSound(),
            new SceneNode("Text", Place.Fill(13, 3, 13)) { label, new GTX_LocalizedKey(text) },
        };
    }

    private void OnToggled(int index, bool isOn)
    {
        // The toggle that goes off reports too; ignoring it keeps a change to one slide and one
        // event.
        if (isOn)
        {
            SlideThumb(index);
            Changed?.Invoke(index);
        }
    }

    private void SlideThumb(int to)
    {
        if (IsActiveAndEnabled)
        {
            Application.Tweens.Kill(this);
            // Starts from thumbPlace, so a choice made during a slide goes on from where the thumb
            // is.
            Tween.To(() => thumbPlace, MoveThumb, to, SlideTime).IgnoringTimeScale().WithTarget(this);
        }
    }

    private void MoveThumb(float to)
    {
        thumbPlace = to;
        // With three options, a place of 1.5 gives anchors from 0.5 to 0.83.
        thumb.Rect.AnchorMin = new(to / labels.Count, 0);
        thumb.Rect.AnchorMax = new((to + 1) / labels.Count, 1);
        for (var i = 0; i < labels.Count; i++)
        {
            // The style changes as the thumb passes: at 1.4 the second label is the chosen one, at
            // 1.6 the third.
            labels[i].Style = MathF.Abs(to - i) < 0.5f ? TextStyles.Chosen : TextStyles.NotChosen;
        }
    }
}
