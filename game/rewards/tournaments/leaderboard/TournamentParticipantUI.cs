/*
 * Builds one leaderboard row and fills it from a Standing. Create makes the nodes once, and
 * SetData then writes everything that depends on who lies on the row, so the same row can be given
 * another participant. The popup also keeps one such row for the player and lays it along an edge
 * with PinToTop or PinToBottom. A click on the box is passed on through OnBoxClicked together with
 * the row, so that the listener can read its Standing and Box.
 */
using System.Globalization;

namespace Rackmoor;

/// <summary>A row of the leaderboard: place, face, name, points, league and prize.</summary>
public sealed class TournamentParticipantUI : SceneComponent
{
    public const float Height = 74;

    /// <summary>From there on there are no prizes.</summary>
    private const int BoxRewardableTopPositions = 20;
    private const float GlowDurationIn = 0.15f;
    private const float GlowDurationOut = 0.6f;

    private static readonly Color Ink = Color.Hex("#2E2A7E");
    private static readonly Color OwnInk = Color.Hex("#8A4206");

    private readonly Image background = new() { IsHitTarget = false };
    private readonly Image medalImage = new() { IsHitTarget = false };
    private readonly Label positionText = new() { MinSize = 18 };
    /// <summary>
    /// The player's own face; SetData shows either this or the robot, which lies in nearly the same
    /// spot.
    /// </summary>
    private readonly SceneNode player = Avatar.CreateOwn(Place.At(0, 0.5f, 68, 68, 88, 1));
    private readonly Image robot = new() { IsHitTarget = false };
    private readonly Label nameText = new() { Align = TextAlign.Left, MinSize = 18 };
    private readonly Image tournamentIconImage = new() { IsHitTarget = false };
    private readonly Label scoreText = new() { Align = TextAlign.Left, MinSize = 18 };
    private readonly Image leagueIconImage = new() { IsHitTarget = false };
    /// <summary>
    /// Shares its place with the arrow down. That works because a Standing is not on promotion and
    /// on demotion at once.
    /// </summary>
    private readonly SceneNode leaguePromotingArrow = new("Up", Place.At(1, 0.5f, 34, 34, -140, -14)) { new Image { Picture = Icons.Rise, IsHitTarget = false } };
    private readonly SceneNode leagueDemotingArrow = new("Down", Place.At(1, 0.5f, 34, 34, -140, -14)) { new Image { Picture = Icons.Fall, IsHitTarget = false } };
    private readonly Image boxRewardIconImage = new();
    /// <summary>
    /// Begins with alpha 0 and lies over the whole row, so it must not be a hit target or it would
    /// catch the clicks meant for the box.
    /// </summary>
    private readonly Image glowImage = new() { Picture = new SoftLight(Color.White, 14), Color = Color.White.WithAlpha(0), IsHitTarget = false };

    /// <summary>The player wants to know what is in the box.</summary>
    public event Action<TournamentParticipantUI>? OnBoxClicked;

    /// <summary>Who lies on the row now.</summary>
    public Standing Standing { get; private set; } = null!;

    /// <summary>
    /// The tooltip measures this node to find where it should point.
    /// </summary>
    public SceneNode Box => boxRewardIconImage.Node;

    public static SceneNode Create(RectTransform place)
    {
        var row = new TournamentParticipantUI();
        var box = new Button();
        // The event is read at the moment of the click, so listeners may be added after the row
        // has been created.
        box.Clicked += () => row.OnBoxClicked?.Invoke(row);
        return new("Row", place)
        {
            row,
            row.background,
            new SceneNode("Medal", Place.At(0, 0.5f, 64, 64, 14)) { row.medalImage },
            new SceneNode("Place", Place.At(0, 0.5f, 64, 50, 14, 2)) { row.positionText },
            row.player,
            new SceneNode("Robot", Place.At(0, 0.5f, 64, 64, 90, 1)) { row.robot },
            new SceneNode("Name", Place.At(0, 0.5f, 310, 46, 176)) { row.nameText },
            new SceneNode("Sign", Place.At(0.5f, 0.5f, 52, 52, 66, 1)) { row.tournamentIconImage },
            new SceneNode("Points", Place.At(0.5f, 0.5f, 80, 50, 140)) { row.scoreText },
            new SceneNode("League", Place.At(1, 0.5f, 60, 60, -163)) { row.leagueIconImage },
            row.leaguePromotingArrow,
            row.leagueDemotingArrow,
            new SceneNode("Box", Place.At(1, 0.5f, 72, 72, -25, 1)) { row.boxRewardIconImage, box, new ButtonBase() },
            new SceneNode("Glow", Place.Fill(6, 6, 6, 6)) { row.glowImage },
        };
    }

    /// <summary>
    /// Has to run before anybody reads Standing, which is null until then.
    /// </summary>
    public void SetData(Standing standing)
    {
        Standing = standing;
        var (position, isOwn, type) = (standing.Position, standing.IsOwn, standing.Type);
        var ink = isOwn ? OwnInk : Ink;
        // The player's own row stays gold even among the first three; there the medal alone tells
        // of the place.
        background.Picture = isOwn ? RowFace.Own : RowFace.Of(type.buttonColor, position <= 3);
        medalImage.Node.IsActive = position <= 3;
        // Places from 4 on get bronze here too, but their medal node was switched off just above.
        medalImage.Picture = position switch { 1 => Icons.MedalGold, 2 => Icons.MedalSilver, _ => Icons.MedalBronze };
        positionText.Text = position.ToString(CultureInfo.InvariantCulture);
        // On a medal the number is smaller and brown (28 instead of 37), to fit into the disc.
        positionText.Style = position <= 3 ? TextStyles.Heading(28, Color.White, Color.Hex("#7A3A06").WithAlpha(0.8f)) : TextStyles.Heading(37, Color.White, ink);
        // The number on a medal sits 5 higher than a plain one. This has to be set both ways,
        // since the row may have shown another place before.
        positionText.Node.Rect.AnchoredPosition = new(14, position <= 3 ? 6 : 1);
        player.IsActive = isOwn;
        robot.Node.IsActive = !isOwn;
        // Picked by name, while the player's row drops the picture because its robot is hidden.
        robot.Picture = isOwn ? null : RobotFace.Of(standing.Name);
        nameText.Text = standing.Name;
        nameText.Style = TextStyles.Speech with { Size = 32, Color = ink };
        tournamentIconImage.Picture = type.icon;
        scoreText.Text = standing.Score.ToString(CultureInfo.InvariantCulture);
        scoreText.Style = TextStyles.Heading(38, Color.White, ink);
        // A null League, which means a participant without points in a demotion place after the
        // end, leaves the icon without a picture.
        leagueIconImage.Picture = standing.League?.Icon;
        leaguePromotingArrow.IsActive = standing.IsOnPromotion;
        leagueDemotingArrow.IsActive = standing.IsOnDemotion;
        // Place 20 still asks for a box and place 21 does not. A place within the limit may also
        // get null, and then the box is hidden together with its button.
        var prize = position <= BoxRewardableTopPositions ? TournamentsService.Instance.GetTournamentRewardBoxVisual(position) : null;
        boxRewardIconImage.Sprite = prize;
        boxRewardIconImage.Node.IsActive = prize is not null;
    }

    /// <summary>Lies at the upper edge of the list, which has scrolled on.</summary>
    public void PinToTop() => Pin(1);

    public void PinToBottom() => Pin(0);

    /// <summary>Lights up for a moment.</summary>
    public void Glow()
    {
        // Stops a glow that is still running, whose second half would otherwise dim the new one.
        // The new one rises from the alpha reached so far.
        glowImage.KillTweens();
        // Fading out is chained to the end of fading in, so a full glow takes 0.15 + 0.6 = 0.75
        // seconds.
        glowImage.FadeTo(0.5f, GlowDurationIn).WithEase(Ease.OutQuad).Then(() => glowImage.FadeTo(0, GlowDurationOut).WithEase(Ease.InQuad));
    }

    private void Pin(float edge)
    {
        // Anchors and pivot share the edge, 1 for the top and 0 for the bottom, so the row
        // stretches across the width and lies flush inside its parent. Its height stays as it was.
        var place = Node.Rect;
        (place.AnchorMin, place.AnchorMax, place.Pivot, place.AnchoredPosition) = (new(0, edge), new(1, edge), new(0.5f, edge), default);
    }
}
