namespace Rackmoor;

/// <summary>Marks a hard level on the way through its city with a flame: a purple one, or a red one if it is very hard.</summary>
public sealed class LevelDifficultyGUI(LevelSettings level) : SceneComponent
{
    private const float Size = 42;

    protected override void OnWake()
    {
        var difficulty = LevelService.Instance.GetLevelDifficulty(level.LevelNumber);
        if (difficulty != LevelDifficulty.Normal)
        {
            new SceneNode("Difficulty", Place.At(1, 1, Size, Size, 16, 14))
            {
                new Image { Picture = new BadgeDot(difficulty == LevelDifficulty.Hard ? ButtonColor.Purple : ButtonColor.Red), IsHitTarget = false },
                new SceneNode("Flame", Place.Centre(Size * 0.72f, Size * 0.72f)) { new Image { Picture = Glyphs.Flame, IsHitTarget = false } },
            }.Enter(Node);
        }
    }
}
