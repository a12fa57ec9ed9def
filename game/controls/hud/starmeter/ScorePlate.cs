namespace Rackmoor;

/// <summary>How the plate with level, score and star bar is composed.</summary>
public static class ScorePlate
{
    public static SceneNode Create(RectTransform place)
    {
        var score = new Label { Style = TextStyles.Heading(37, Color.White, Color.Hex("#101C52")) with { HasEvenDigits = true }, MinSize = 20 };
        var bar = StarBar.Create(Place.At(1, 0.5f, 320, 0, -46, -14), ScoreVariables.Instance.currentScore, LevelVariables.Instance.currentLevel, HudVariables.Instance.isStarMeterAnimating);
        bar.Add(new RegisterTransformVariable { componentVariable = HudVariables.Instance.starMeter });
        return new("Score", place)
        {
            new Image { Picture = new GlassPlate() },
            new SceneNode("Level", Place.At(0, 0.5f, 150, 34, 26, 20))
            {
                new Label { Style = TextStyles.Heading(24, Color.Hex("#BFD8FF"), Color.Hex("#101C52")) with { HasCapitals = true }, MinSize = 16 },
                new LevelNumber(LevelVariables.Instance.currentLevel),
            },
            new SceneNode("Points", Place.At(0, 0.5f, 150, 48, 26, -17)) { score, new ScrollingNumberAnimation { textComponent = score }, new ScoreCounter(ScoreVariables.Instance.currentScore) },
            bar,
        };
    }
}
