using System.Collections;

namespace Rackmoor;

/// <summary>The table on which a level is played. All tables of a city may look alike.</summary>
public static class LevelTable
{
    public static TableTemplate Get(LevelSettings level, LevelLayout layout) =>
        TableTemplate.Get(layout.Table, WorldLayoutService.Instance.WorldLayoutData?.FindCity(level)?.TableLook);

    /// <summary>Has the table painted while the player still reads about the level.</summary>
    public static IEnumerator Prepare(LevelSettings level) => level.LoadLayoutRoutine(layout =>
    {
        if (layout is not null)
        {
            Get(level, layout).Prepare();
        }
    });
}
