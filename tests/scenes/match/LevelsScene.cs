/*
 * Puts twenty level buttons above a practice table, loads the game, then clicks them one by one
 * and waits for the table of each. A button keeps only an index, and Open looks the level up when
 * it is pressed.
 */
using Korvelin.Core;

namespace Rackmoor.Scenes;

/// <summary>All levels of the world, to look at and to try by hand.</summary>
public sealed class LevelsScene : TestScene
{
    private SceneNode? table;

    private static LevelSettings[] Levels =>
        [.. WorldLayoutService.Instance.WorldLayoutData!.Tours.SelectMany(tour => tour.Cities).SelectMany(city => city.Levels)];

    protected override void Build()
    {
        // Above the controls of the table.
        Stage.GetComponent<Canvas>()!.SortingOrder = 1;
        // -703 is half of 19 steps of 74, which centres the row.
        var buttons = Enumerable.Range(0, 20).Select(i => Add(GameButton.Create($"{i + 1}", ButtonColor.Blue, () => Open(i), Place.At(0.5f, 1, 68, 56, -703 + i * 74, -8)))).ToArray();
        LoadGame();
        foreach (var button in buttons)
        {
            Do($"open level {button.name}", () => Player.Click(Player.CentreOf(button)));
            Until("its balls lie on the table", () => table.Exists() && table.name == $"Level {button.name}" && table.GetComponentInChildren<Match>()!.IsReadyToPlay);
        }
    }

    private void Open(int level) => ResumableSurrogate.StartResumable(Levels[level].LoadLayoutRoutine(layout =>
    {
        // The old table goes only once the new layout has been loaded.
        table?.DestroyNow();
        table = PracticeTable.Compose(layout!);
        table.name = $"Level {level + 1}";
        table.Enter();
    }));
}
