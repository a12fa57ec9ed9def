using System.Numerics;

namespace Rackmoor;

/// <summary>A level on the way through its city. It opens the level's card, once the level is unlocked.</summary>
public static class LevelStop
{
    private const float Size = 82;

    public static SceneNode Create(LevelSettings level, int stars, Vector2 at, Action open)
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        var isLocked = WorldLayoutService.Instance.IsLevelLocked(level.LevelNumber);
        var isNewest = level.LevelNumber == profile.MaximumUnlockedLevelIndex;
        var color = isNewest ? ButtonColor.Orange : ButtonColor.Blue;
        var size = isNewest ? Size * 1.2f : Size;
        var face = isLocked
            ? new SceneNode("Lock", Place.Centre(46, 46)) { new Image { Picture = Glyphs.Lock } }
            : new SceneNode("Number", Place.Fill(8, 0, 8)) { new Label { Text = level.Name, Style = TextStyles.OnButton(color, size * 0.46f) } };
        var button = GameButton.Create(level.Name, face, color, isRound: true, open, Place.Centre(size, size));
        button.GetComponent<Button>()!.Interactable = !isLocked;
        button.Add(new LevelDifficultyGUI(level));
        if (isNewest)
        {
            button.Add(new KVShinyMaterialManipulator { animation = new() { ShouldLoop = true, LoopDelay = 1.5f } });
        }

        var stop = new SceneNode($"Level {level.Name}", Place.At(0, 0, 1, 1, at.X, at.Y)) { button };
        for (var i = 0; i < 3 && !isLocked && !isNewest; i++)
        {
            stop.Add(new SceneNode("Star", Place.Centre(34, 34, (i - 1) * 31, -Size / 2 - (i == 1 ? 8 : 2))) { new Image { Picture = i < stars ? Icons.Star : Icons.EmptyStar, IsHitTarget = false } });
        }

        return stop;
    }
}
