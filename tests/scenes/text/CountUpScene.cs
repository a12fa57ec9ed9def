using System.Globalization;

namespace Rackmoor.Scenes;

/// <summary>A score that counts up, a little in each frame.</summary>
public sealed class CountUpScene : TestScene
{
    protected override void Build()
    {
        var label = new Label { Style = new() { Font = "heading", Size = 90, Outline = Color.Hex("#17326B"), HasEvenDigits = true } };
        var score = new Score(label);
        Add(new SceneNode("Score", Place.Centre(800, 120)) { label, score });
        Until("the score has reached 12,450", () => label.Text == "12,450");
        Do("let it count again", score.Begin);
        Until("it is there again", () => label.Text == "12,450");
    }

    private sealed class Score(Label label) : SceneComponent
    {
        private const float Goal = 12450;
        private const float Seconds = 2;

        private float shown;

        public void Begin() => shown = 0;

        protected override void OnUpdate()
        {
            shown = Math.Min(Goal, shown + Goal * Application.Time.DeltaTime / Seconds);
            label.Text = ((int)shown).ToString("N0", CultureInfo.InvariantCulture);
        }
    }
}
