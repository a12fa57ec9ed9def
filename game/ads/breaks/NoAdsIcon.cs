/*
 * Builds and paints the sign on an offer that promises no more breaks. Two conditions govern it.
 * DisableADBreakByPayingGUI decides once, on waking, whether the sign's node is active at all, by
 * asking the ads service; NoAdsIcon then turns the image on or off with the player's paying
 * status. NoBreaksSign only paints.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Says on an offer that whoever buys has no more breaks. Whoever has bought something knows it.</summary>
public sealed class NoAdsIcon : SceneComponent
{
    private Image noAdsIcon = null!;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public static SceneNode Create(RectTransform place)
    {
        var sign = new SceneNode("Sign", Place.Fill()) { new Image { Picture = new NoBreaksSign(), IsHitTarget = false }, new NoAdsIcon() };
        // The component sits on the outer node, so it is not switched off together with the sign
        // it governs.
        return new("No more breaks", place) { new DisableADBreakByPayingGUI { root = sign }, sign };
    }

    protected override void OnWake()
    {
        noAdsIcon = GetComponent<Image>()!;
        Profile.OnPayingUserStatusChangedEvent += Show;
        // Without this the profile would go on calling Show on a sign that has ended.
        AtEnd(() => Profile.OnPayingUserStatusChangedEvent -= Show);
    }

    /// <summary>
    /// The event tells only of changes, so the present status is read at each enabling.
    /// </summary>
    protected override void OnEnable() => Show(Profile.IsPayingUser);

    private void Show(bool isPaying) => noAdsIcon.Enabled = !isPaying;
}

/// <summary>Shows what speaks of breaks only to players who could have some.</summary>
public sealed class DisableADBreakByPayingGUI : SceneComponent
{
    public required SceneNode root;

    protected override void OnWake() => root.IsActive = AdsService.Instance.CanDisplayInterstitial();
}

/// <summary>A film, crossed out.</summary>
internal sealed record NoBreaksSign : Picture
{
    public override float Bleed => 6;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, radius) = (size / 2, size.X / 2);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.4f), 2))
        {
            canvas.DrawCircle(middle.X, middle.Y + 2, radius, shadow);
        }

        using (var face = Brush.Fill(Color.White))
        {
            canvas.DrawCircle(middle.X, middle.Y, radius, face);
        }

        using (var dark = Brush.Fill(Color.Hex("#22408F")))
        using (var play = Shapes.Rounded(radius * 0.1f, middle + new Vector2(-0.3f, -0.45f) * radius, middle + new Vector2(0.5f, 0) * radius, middle + new Vector2(-0.3f, 0.45f) * radius))
        {
            canvas.DrawPath(play, dark);
        }

        // For a size of 100 the radius is 50, the ring lies at 42 and its line is 11 wide, so it
        // ends at 47.5, within the white disc.
        var away = radius * 0.84f;
        using var red = Brush.Line(ButtonColor.Red, radius * 0.22f);
        canvas.DrawCircle(middle.X, middle.Y, away, red);
        // From lower left to upper right, since y grows downwards. 0.7 is close to the sine of 45
        // degrees, so both ends meet the ring.
        canvas.DrawLine(middle.X - away * 0.7f, middle.Y + away * 0.7f, middle.X + away * 0.7f, middle.Y - away * 0.7f, red);
    }
}
