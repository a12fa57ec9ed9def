/*
 * Builds a still picture of a match in two layers: table, balls and aim stand in World, while
 * score and controls are added to the interface. BuildWorld first sizes the camera so that both
 * layers share one unit, then calls the four Add methods. AddTable and AddAim give places as
 * offsets, to which AddLine, AddSprite and AddBall add TableCentre. Depth among sprites and lines
 * comes from sorting orders, from -10 for the floor up to 4 for the cue.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>How a match looks: the table with its balls, the aim, and all that the player reads and uses around it.</summary>
public sealed class MatchScene : WorldScene
{
    private const float BallRadius = 19;

    private static readonly Vector2 TableCentre = new(0, -39);

    /// <summary>
    /// Places count from TableCentre. AddAim repeats the place of ball 1, (105, 0), and sets its
    /// first line and the cue by that of ball 0, so moving either here means changing the numbers
    /// there too.
    /// </summary>
    private static readonly (int Number, float X, float Y)[] Balls =
    [
        (0, -280, 0), (1, 105, 0), (8, 210, 117), (10, 320, -151), (3, 415, 189), (12, -70, -151), (5, -160, 171), (14, 285, -16),
        (6, 455, -71), (15, -380, -166), (9, 38, 189), (2, 380, 69), (11, 160, -121), (4, -400, 169), (7, 260, 221), (13, 490, -201),
    ];

    /// <summary>
    /// The camera gets half the screen height in interface units: 1080 pixels at a scale of 1.5
    /// give 1080 / 1.5 / 2 = 360.
    /// </summary>
    protected override void BuildWorld()
    {
        // A unit of the world is as large as one of the interface.
        Camera.OrthographicSize = Application.Screen.Height / Stage.GetComponent<Canvas>()!.ScaleFactor / 2;
        new SceneNode("Floor", Place.Fill())
        {
            new Canvas { Mode = CanvasMode.Camera, Camera = Camera, SortingOrder = -10 },
            new CanvasScaler(),
            new Image { Picture = DiamondCarpet.Navy },
        }.Enter(World);
        AddTable();
        AddAim();
        AddScore();
        AddControls();
    }

    private void AddTable()
    {
        var shape = SampleTables.Rectangle;
        AddSprite(new TablePicture(shape, TableColors.Teal, "pagoda"), shape.Bounds.Size, shape.Bounds.Centre, -5);
        foreach (var (number, x, y) in Balls)
        {
            AddBall(number, new(x, y), BallRadius);
        }

        // A second ball 0, larger and 166 units to the left of the outline's edge at x = -550.
        AddBall(0, new(-716, 239), 40);
    }

    private void AddBall(int number, Vector2 place, float radius)
    {
        AddSprite(new BallShadow(2 * radius), new(2 * radius), place, -1);
        // The turn comes from the number alone, so a ball looks the same on every run; ball 0 gets
        // only a pitch of 0.5.
        var turn = Quaternion.CreateFromYawPitchRoll(0.4f * MathF.Sin(number * 2.1f), 0.5f * MathF.Cos(number * 1.7f), 0.7f * MathF.Sin(number));
        new SceneNode($"Ball {number}", new() { LocalPosition = new(TableCentre + place, 0), LocalRotation = turn })
        {
            new SphereRenderer { Radius = radius, Skin = BallSkins.Of(number), GroundColor = ClothColors.Teal.Plain },
        }.Enter(World);
    }

    private void AddAim()
    {
        // The centre is √(35.4² + 14²) ≈ 38 from that of ball 1, which is two ball radii, so the
        // ghost just touches it.
        var ghost = new Vector2(69.6f, -14);
        AddLine(new() { StartWidth = 3, EndWidth = 3, Cap = LineCap.Round, DashLength = 14, GapLength = 8 }, new(-253, -1), ghost - new Vector2(21, 0));
        AddSprite(new GhostBall(), new(2 * BallRadius), ghost, 1);
        AddLine(new() { StartWidth = 2.4f, EndWidth = 2.4f, Cap = LineCap.Round, Colors = Color.White.WithAlpha(0.8f) }, ghost - new Vector2(7, 18), ghost - new Vector2(19, 48));

        var way = Vector2.Normalize(new Vector2(105, 0) - ghost);
        // Starts 5 units outside the ball's edge (24 - 19) and ends at 98, under the arrow, which
        // is 14 long around 102 and so begins at 95.
        AddLine(new() { StartWidth = 3.4f, EndWidth = 3.4f, Cap = LineCap.Round, Colors = Color.Hex("#FFE36B") }, new Vector2(105, 0) + way * 24, new Vector2(105, 0) + way * 98);
        AddSprite(AimArrow.Yellow, new(14, 16), new Vector2(105, 0) + way * 102, 2, MathF.Atan2(way.Y, way.X));

        var size = new Vector2(640, 18);
        // Puts the right end of the cue at about (-319, 1): the turn of -0.033 lowers that end by
        // sin(0.033) * 320 ≈ 10.6, so the middle is raised by as much.
        var middle = new Vector2(-319 - size.X / 2, 1 + MathF.Sin(0.033f) * size.X / 2);
        AddSprite(new CueShadow(size.Y), size, middle + CueShadow.Offset * BallRadius, 3, -0.033f);
        AddSprite(new CuePicture(CueColors.Classic), size, middle, 4, -0.033f);
    }

    private void AddLine(LineRenderer line, Vector2 from, Vector2 to)
    {
        line.SetPoints(new(TableCentre + from, 0), new(TableCentre + to, 0));
        // Replaces any order the caller has set, and keeps lines below the arrow at 2.
        line.SortingOrder = 1;
        new SceneNode("Line") { line }.Enter(World);
    }

    private void AddSprite(Picture picture, Vector2 size, Vector2 place, int order, float angle = 0) =>
        new SceneNode(picture.GetType().Name, new() { LocalPosition = new(TableCentre + place, 0), LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle) })
        {
            new SpriteRenderer { Picture = picture, Size = size, SortingOrder = order },
        }.Enter(World);

    private void AddScore()
    {
        Add(Avatar.Create(Icons.Fox, "YOU", Place.At(0, 1, 96, 96, 18, -18)));
        Add(new SceneNode("Score", Place.At(0.5f, 1, 500, 92, 0, -18))
        {
            new Image { Picture = new GlassPlate() },
            new SceneNode("Level", Place.Centre(180, 36, -150, 16)) { new Label { Text = "LEVEL 12", Style = TextStyles.Heading(26, Color.Hex("#BFD8FF"), Color.Hex("#101C52")) } },
            new SceneNode("Points", Place.Centre(180, 50, -150, -18)) { new Label { Text = "4 650", Style = TextStyles.Heading(38, Color.White, Color.Hex("#101C52")) } },
            ProgressBar.Create(0.62f, place: Place.Centre(270, 24, 80, -16), markers: [(0.33f, Icons.Star, 44), (0.64f, Icons.Star, 44), (0.97f, Icons.EmptyStar, 52)]),
        });
    }

    private void AddControls()
    {
        var knob = new SceneNode("Knob", Place.Centre(62, 62))
        {
            new Image { Picture = new ButtonFace(ButtonColor.Orange, IsRound: true) },
            new SceneNode("Grip", Place.Centre(40, 40, 0, 3)) { new Image { Picture = Glyphs.Menu } },
        };
        Add(Slider.Create(0.66f, null, Place.At(1, 0.5f, 46, 330, -62, -15), new PowerFill(320), knob, isStanding: true));
        Add(IconButton.Create(Glyphs.Pause, ButtonColor.Blue, place: Place.At(1, 0, 84, 84, -42, 32)));
        // Begins 196 from the left, about where the coach's picture ends (11 + 186 = 197).
        Add(SpeechBubble.Create("Soft stroke, hit it thin!", Place.At(0, 0, 420, 84, 196, 30)));
        Add(new SceneNode("Coach", Place.At(0, 0, 186, 186, 11, -5)) { new Image { Picture = Icons.CoachTip } });
    }
}
