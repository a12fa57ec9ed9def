namespace Rackmoor;

/// <summary>What a level's button wears when the player has its crown: a golden ring behind it, and the crown over its lower edge.</summary>
public sealed class CrownGUI : SceneComponent
{
    public const float CrownSize = 52;

    private const float RingSize = 108;
    private const float EarnedTime = 0.7f;

    private readonly Image ring = new() { IsHitTarget = false };
    private readonly Image flash = new() { Picture = Sunburst.Gold, IsHitTarget = false };
    private Tween? earning;

    private static CrownsService Crowns => CrownsService.Instance;

    public CrownGUI()
    {
        Flash = new("Crown's flash", Place.Centre(260, 260)) { flash };
        Back = new("Crown's ring", Place.Centre(RingSize, RingSize)) { ring };
        Front = new("Crown", Place.Centre(CrownSize, CrownSize, 0, -45)) { new Image { Picture = Icons.Crown, IsHitTarget = false } };
        Show(false);
    }

    /// <summary>These two belong behind the button.</summary>
    internal SceneNode Flash { get; }

    internal SceneNode Back { get; }

    internal SceneNode Front { get; }

    /// <summary>The crown has just come down: the ring closes round the level, with a flash.</summary>
    public void PlayPiecesEarnedAnimation()
    {
        Show(true);
        Flash.IsActive = true;
        earning = Tween.To(() => 0, MoveTo, 1, EarnedTime).WithEase(Ease.Linear).Then(() => Flash.IsActive = false).LinkedTo(this);
    }

    /// <summary>The crown is on its way: the player sees it arrive.</summary>
    public void PlayPiecesHideAnimation() => Show(false);

    protected override void OnWake()
    {
        GetComponent<LevelLauncher>()!.OnInitializedEvent += Show;
        Crowns.OnCrownsGivenEvent += Show;
        AtEnd(() => Crowns.OnCrownsGivenEvent -= Show);
    }

    private void Show() => Show(Crowns.HasCrown(GetComponent<LevelLauncher>()!.LevelNumber));

    private void Show(bool hasCrown)
    {
        earning?.Kill();
        ring.Picture = new CrownRing();
        Front.Transform.LocalScale = new(1);
        Back.IsActive = Front.IsActive = hasCrown;
        Flash.IsActive = false;
    }

    /// <param name="age">From 0 to 1.</param>
    private void MoveTo(float age)
    {
        ring.Picture = new CrownRing(Math.Min(1, 2 * age));
        Front.Transform.LocalScale = new(1 + 0.3f * (1 - age) * MathF.Cos(age * 9));
        Flash.Transform.LocalScale = new(0.6f + 0.6f * age);
        flash.Color = Color.White.WithAlpha(1 - age * age);
    }
}
