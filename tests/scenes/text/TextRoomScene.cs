namespace Rackmoor.Scenes;

/// <summary>Texts that wrap, end with dots, shrink or stand at an edge of their rectangle.</summary>
public sealed class TextRoomScene : TestScene
{
    private const string Story = "The cue ball must touch the ball with the lowest number first, or the other player may place it by hand.";
    private const string Thai = "ลูกขาวต้องโดนลูกที่มีหมายเลขน้อยที่สุดก่อน มิฉะนั้นผู้เล่นอีกฝ่ายจะวางลูกได้";
    private const string Japanese = "手球は、まず一番小さい番号の球に当てなければなりません。「ファウル」のときは、相手が好きな場所に置けます。";
    private const string Arabic = "يجب أن تلمس الكرة البيضاء أولاً الكرة ذات الرقم الأصغر (1)، وإلا يضعها اللاعب الآخر بيده.";

    private static readonly TextStyle Style = new() { Size = 26 };

    protected override void Build()
    {
        var story = Show(new() { Text = Story, Wraps = true, Align = TextAlign.Left, VerticalAlign = VerticalAlign.Top }, -530, 300);
        Show(new() { Text = Thai, Wraps = true }, 0, 300);
        Show(new() { Text = Japanese, Wraps = true, Align = TextAlign.Left }, 530, 300);
        Show(new() { Text = Arabic, Wraps = true, Align = TextAlign.Right }, -530, 100);
        var dots = Show(new() { Text = Story + " " + Story, Wraps = true, Overflow = TextOverflow.Ellipsis }, 0, 100);
        Show(new() { Text = Story, Overflow = TextOverflow.Ellipsis, Align = TextAlign.Left }, 530, 100);
        var shrunk = Show(new() { Text = Story + " " + Story, Wraps = true, MinSize = 10 }, -530, -100);
        var grown = Show(new() { Text = "Grown", MinSize = 10, MaxSize = 200 }, 0, -100);
        Show(new() { Text = "Donaudampfschifffahrtsgesellschaftskapitän", Wraps = true, MinSize = 10 }, 530, -100);
        Show(new() { Text = "top left", Align = TextAlign.Left, VerticalAlign = VerticalAlign.Top }, -530, -300);
        Show(new() { Text = "middle\ntwo lines" }, 0, -300);
        Show(new() { Text = "bottom right", Align = TextAlign.Right, VerticalAlign = VerticalAlign.Bottom }, 530, -300);

        Check("a long text takes several lines", () => story.PreferredHeight > 3 * Style.Size);
        Check("what has no room ends with dots", () => dots.CharacterCount < dots.Text.Length);
        Check("a text shrinks until it fits", () => shrunk.FontSize < Style.Size && shrunk.CharacterCount == shrunk.Text.Length);
        Check("a short one may grow", () => grown.FontSize > 100);
    }

    private Label Show(Label label, float x, float y)
    {
        label.Style = Style;
        Add(new SceneNode(label.Text, Place.Centre(480, 160, x, y)) { new Image { Picture = new PlainGround(Color.Hex("#24377F")) }, label });
        return label;
    }
}
