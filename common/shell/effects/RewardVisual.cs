/*
 * Fills a reward card from its data and switches its content and its particles on and off
 * separately. SetupInformation shows the content, sets title and icon, and places the icon's text
 * last, because SetupIconLabel measures the sprite that shows by then.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>A card that shows one reward.</summary>
public sealed class RewardVisual : SceneComponent
{
    public required Label titleLabel;
    public required Label subTitleLabel;
    public required Image icon;
    public required Label iconLabel;
    public required ParticleSystem iconGlowVFX;
    public required ParticleSystem iconStarsVFX;

    public void SetupInformation(RewardVisualData data)
    {
        ToggleContent(true);
        titleLabel.Text = data.title;
        icon.Sprite = data.sprite;
        iconLabel.Text = data.iconText;
        SetupIconLabel(data.rewardIconLabelPosition);
    }

    public void ToggleContent(bool show)
    {
        // Labels are only disabled, but the icon's whole node is switched off, and with it
        // whatever lies beneath it.
        titleLabel.Enabled = subTitleLabel.Enabled = iconLabel.Enabled = show;
        icon.Node.IsActive = show;
    }

    public void Disable() => ToggleContent(false);

    public void ToggleParticles(bool show) => iconGlowVFX.Node.IsActive = iconStarsVFX.Node.IsActive = show;

    /// <summary>Lays the text on the middle or on a corner of the picture.</summary>
    public void SetupIconLabel(RewardIconLabelPosition position)
    {
        // Half the picture reaches from its middle to a corner. For 100 by 80, BottomRight gives
        // (50, 40) times (1, -1), so (50, -40). Without a sprite each position falls on the
        // middle.
        var corner = (icon.Sprite?.Size ?? Vector2.Zero) / 2;
        var side = position switch
        {
            RewardIconLabelPosition.Center => Vector2.Zero,
            RewardIconLabelPosition.BottomLeft => new(-1, -1),
            RewardIconLabelPosition.BottomRight => new(1, -1),
            RewardIconLabelPosition.TopLeft => new(-1, 1),
            RewardIconLabelPosition.TopRight => Vector2.One,
            _ => throw new ArgumentOutOfRangeException(nameof(position), $"Icon label position {position} does not exist!"),
        };
        iconLabel.Transform.LocalPosition = new(corner * side, 0);
    }
}
