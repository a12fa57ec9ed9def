/*
 * Shows one league's badge with its name and a burst of sparks for the moment it is reached.
 * LeaguesPopup slides the row of badges and scales them with the three tween methods. From the
 * resulting position and scale, OnLateUpdate works out how visible the badge and its name are, so
 * nobody has to animate the fading.
 */
namespace Rackmoor;

/// <summary>A league's badge in the row of all leagues. One that the player has never reached is dark, and has no name yet.</summary>
public sealed class LeagueBadgeUI : SceneComponent
{
    /// <summary>From one badge to the next.</summary>
    public const float BadgeWidth = 318;

    private const float Size = 296;

    private static readonly Color Dark = Color.Hex("#5D55A0");

    public float highlightPlusScale = 1;
    public float highlightScale = 0.9f;
    public float normalScale = 0.58f;

    private readonly Image leagueImage = new() { IsHitTarget = false };
    private readonly Label leagueText = new() { MinSize = 24 };
    private readonly ParticleSystem sparks = new() { Effect = FlyingRewards.Burst with { Burst = 40, Speed = new(260, 900), Size = new(20, 60) }, PlaysAtOnce = false };
    private readonly CanvasGroup group = new() { BlocksInput = false };
    private readonly SceneNode content;

    private LeagueBadgeUI()
    {
        // Scaling is done on this inner node, while the outer one keeps the badge's position in
        // the row.
        content = new("Content", Place.Centre(Size, Size))
        {
            leagueImage,
            new SceneNode("Name", Place.At(0.5f, 0, 500, 64, 0, -80)) { leagueText },
            new SceneNode("Sparks", Place.Centre(0, 0)) { sparks, new ParticleGraphic() },
        };
        content.Transform.LocalScale = new(normalScale);
    }

    public static LeagueBadgeUI Create(LeagueData league, float x)
    {
        var badge = new LeagueBadgeUI();
        // The new node is reached through the returned badge. The caller must put it into a row,
        // since OnLateUpdate reads the parent's position.
        _ = new SceneNode("Badge", Place.Centre(0, 0, x)) { badge, badge.group, badge.content };
        badge.leagueImage.Picture = league.Icon;
        badge.leagueText.Style = TextStyles.Heading(52, Color.White, league.ribbonColor.Shade(0, 1, 0.42f));
        badge.leagueText.Text = league.nameLocalizedKey.Localize();
        return badge;
    }

    public void SetRibbonVisible(bool isVisible)
    {
        // Switches the name itself off, apart from its alpha, which OnLateUpdate overwrites.
        leagueText.Enabled = isVisible;
        leagueImage.Color = isVisible ? Color.White : Dark;
    }

    /// <summary>The player has reached it.</summary>
    public void PlayUnlockAnimation()
    {
        // Comes first, so that the badge already has its full colour when the sparks fly.
        SetRibbonVisible(true);
        sparks.Play();
        leagueImage.Transform.PunchScale(0.14f, 0.45f, vibrato: 6);
    }

    public Tween DOHighlightPlusScale(float duration) => content.Transform.ScaleTo(highlightPlusScale, duration);

    public Tween DOHighlightScale(float duration) => content.Transform.ScaleTo(highlightScale, duration);

    public Tween DONormalScale(float duration) => content.Transform.ScaleTo(normalScale, duration);

    /// <summary>In the middle the podium bears the name, and far from there stand other things.</summary>
    protected override void OnLateUpdate()
    {
        // The badge's place in the row plus the row's own shift gives its distance from the
        // middle, counted in badges.
        var aside = Math.Abs(Node.Rect.AnchoredPosition.X + Node.Parent!.Rect.AnchoredPosition.X) / BadgeWidth;
        // Fully visible up to one badge from the middle, half at 7/6 and gone from 4/3 on.
        group.Alpha = Math.Clamp(4 - 3 * aside, 0, 1);
        // At scale 0.58 the name is full, at 0.74 it is already gone, and larger scales stay at 0.
        // The two scales must differ, as their difference is the divisor.
        leagueText.SetAlpha(Math.Clamp((highlightScale - content.Transform.LocalScale.X) / (highlightScale - normalScale) * 2 - 1, 0, 1));
    }
}
