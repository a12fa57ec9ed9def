namespace Rackmoor;

/// <summary>Marks a hard level on the map with a flame: a purple one, or a red one if it is very hard.</summary>
public sealed class LevelDifficultyGUI : SceneComponent
{
    private const float Size = 44;

    private readonly Image dot = new() { IsHitTarget = false };
    private SceneNode? badge;

    /// <param name="levelNumber">Counts from 0.</param>
    public void Show(int levelNumber)
    {
        badge ??= new SceneNode("Difficulty", Place.At(1, 0, Size, Size, 24, -8))
        {
            dot,
            new SceneNode("Flame", Place.Centre(Size * 0.72f, Size * 0.72f)) { new Image { Picture = Glyphs.Flame, IsHitTarget = false } },
        }.Enter(Node);
        var difficulty = LevelService.Instance.GetLevelDifficulty(levelNumber);
        dot.Picture = new BadgeDot(difficulty == LevelDifficulty.Hard ? ButtonColor.Purple : ButtonColor.Red);
        badge.IsActive = difficulty != LevelDifficulty.Normal;
    }
}
