/*
 * Builds the blueprints of the rule cards, each from an order index, a name and a function that
 * composes the card. Both Compose overloads lead to the same layout, a picture above a label, with
 * a component beside the label that writes its text. Cards with a fixed text pass only its key;
 * the two that count balls create the label themselves, because their writer takes it as well.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>The cards that show rules, in the order in which a level's rules are listed.</summary>
public static class RuleNodes
{
    public const float TextSize = 25;
    public const float SmallestText = 15;

    private const float Width = 168;
    private const float PictureSize = 84;

    public static RuleNodeBlueprint PotBalls() => new(0, nameof(PotBalls), () =>
    {
        // One label goes both to its writer and to Compose. With two, the one on the card would
        // stay unwritten.
        var label = CreateLabel();
        return Compose(label, new PotXBallsRuleNode(label, RULE_NODE_POT_X_BALL_SINGULAR, RULE_NODE_POT_X_BALLS_PLURAL),
            CreatePicture(Icons.Rack, PictureSize));
    });

    public static RuleNodeBlueprint PotTargetBalls() => new(1, nameof(PotTargetBalls), () =>
    {
        var label = CreateLabel();
        return Compose(label, new PotXTargetBallsRuleNode(label), CreatePicture(new MarkedBall(), 70));
    });

    /// <summary>
    /// Added in the order 3, 2, 1 while the sizes grow from 44 over 52 to 60, and x falls from 46
    /// over 4 to -42, so the ball to pot first is the largest.
    /// </summary>
    public static RuleNodeBlueprint PotInOrder() => new(2, nameof(PotInOrder), () =>
        Compose(RULE_NODE_POT_BALLS_SEQUENTIALLY, CreateBall(3, 44, 46, -6), CreateBall(2, 52, 4), CreateBall(1, 60, -42, 6)));

    public static RuleNodeBlueprint LitPocket() => new(3, nameof(LitPocket), () =>
        Compose(RULE_NODE_POT_ONLY_ON_TARGET_POCKETS, CreatePicture(new LitPocketPicture(), PictureSize)));

    public static RuleNodeBlueprint LateBalls() => new(4, nameof(LateBalls), () =>
        Compose(RULE_DESCRIPTION_BALL_SPAWN, CreateBall(5, 62, -6),
            new SceneNode("Plus", Place.Centre(36, 36, 28, -22)) { new Image { Picture = new BadgeDot(ButtonColor.Green) }, CreatePicture(Glyphs.Plus, 24) }));

    private static SceneNode Compose(LocalizedKey text, params ReadOnlySpan<SceneNode> pictures) =>
        Compose(CreateLabel(), new GTX_LocalizedKey(text), pictures);

    /// <param name="label">Under the picture.</param>
    /// <param name="text">Writes the label.</param>
    /// <param name="pictures">One over another.</param>
    private static SceneNode Compose(Label label, SceneComponent text, params ReadOnlySpan<SceneNode> pictures)
    {
        // Of the card's height of 150 the picture takes 84 and the text 62, which leaves 4 between
        // them.
        var picture = new SceneNode("Picture", Place.Top(PictureSize));
        foreach (var part in pictures)
        {
            picture.Add(part);
        }

        // The text's writer looks for the label beside it.
        return new("Rule", Place.Centre(Width, 150)) { new LayoutElement { MinWidth = 100, PreferredWidth = Width, FlexibleWidth = 1 }, picture, new SceneNode("Text", Place.Bottom(62)) { label, text } };
    }

    private static Label CreateLabel() => new() { Style = TextStyles.Body with { Size = TextSize, LineHeight = 1.15f }, Wraps = true, MinSize = SmallestText };

    private static SceneNode CreatePicture(Picture picture, float size) => new("Picture", Place.Centre(size, size)) { new Image { Picture = picture } };

    /// <summary>
    /// Setup needs the HUDBall component that Create puts on the node; the number leads to its
    /// identifier by way of the name.
    /// </summary>
    private static SceneNode CreateBall(int number, float size, float x, float y = 0)
    {
        var ball = HUDBall.Create("Ball", Place.Centre(size, size, x, y));
        ball.GetComponent<HUDBall>()!.Setup(BallIdentifiers.Instance.Find(BallIdentifiers.NameOf(number)));
        return ball;
    }
}
