/*
 * Writes the layout, number and world of the current match into a label, or an empty text when
 * there is no match. It listens for matches being prepared and destroyed, only while it is
 * enabled.
 */
namespace Rackmoor;

/// <summary>Names the level that is played.</summary>
public sealed class DebugLevelDisplay : SceneComponent
{
    public required Label debugData;

    private static GameplayService Service => GameplayService.Instance;

    protected override void OnEnable()
    {
        Service.OnMatchPreparedEvent += Show;
        Service.OnMatchDestroyedEvent += Show;
        // A match may have been prepared before this was enabled, and no event would tell of it.
        Show();
    }

    protected override void OnDisable()
    {
        Service.OnMatchPreparedEvent -= Show;
        Service.OnMatchDestroyedEvent -= Show;
    }

    private void Show() => debugData.Text = Service.CurrentMatch?.LevelLayout is { } layout
        ? $"<color=#A9A9A9>Level:</color>{layout.name} "
            + $"<color=#A9A9A9>Number:</color>{PlayerDataService.Instance.PlayerData.Profile.DisplayCurrentLevelNumber} "
            + $"<color=#A9A9A9>World:</color>{WorldLayoutService.Instance.WorldLayoutData?.name}"
        : "";
}
