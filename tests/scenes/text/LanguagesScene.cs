namespace Rackmoor.Scenes;

/// <summary>A sentence in each of the game's scripts, as a heading and as a text.</summary>
public sealed class LanguagesScene : TestScene
{
    private static readonly string[] Sentences =
    [
        "Level 12: great shot!",
        "المستوى 12: ضربة رائعة!",
        "स्तर 12: बढ़िया शॉट!",
        "ด่านที่ 12: ยิงได้ดีมาก!",
        "レベル12：ナイスショット！",
        "레벨 12: 멋진 샷!",
        "第12关：好球，继续加油！",
        "Уровень 12: отличный удар!",
        "Επίπεδο 12: τέλεια βολή!",
        "שלב 12: מכה מצוינת!",
        "Cấp độ 12: cú đánh tuyệt vời!",
        "Poziom 12: świetne uderzenie, żółć!",
    ];

    protected override void Build()
    {
        var heading = new TextStyle { Font = "heading", Size = 40, Outline = Color.Hex("#17326B") };
        var text = new TextStyle { Size = 32, Color = Color.Hex("#DCE8FF") };
        var labels = new List<Label>();
        for (var i = 0; i < Sentences.Length; i++)
        {
            var y = 385 - i * 70;
            labels.Add(Show(Sentences[i], heading, -390, y));
            labels.Add(Show(Sentences[i], text, 390, y));
        }

        Check("every text has a width", () => labels.All(label => label.PreferredWidth > 200));
    }

    private Label Show(string text, TextStyle style, float x, float y)
    {
        var label = new Label { Text = text, Style = style };
        Add(new SceneNode(text, Place.Centre(760, 60, x, y)) { label });
        return label;
    }
}
