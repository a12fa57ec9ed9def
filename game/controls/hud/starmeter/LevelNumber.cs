/*
 * Writes the localized level name into its node's label, again whenever the level or the language
 * changes, and leaves it empty without a level.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Names the level that is played. Belongs on its text.</summary>
public sealed class LevelNumber(IReadOnlyVariable<LevelSettings?> level) : SceneComponent
{
    protected override void OnEnable()
    {
        this.Follow(level, Show);
        LocalizationService.LanguageUpdated += ShowAgain;
        // Otherwise the static event would go on holding and calling this component.
        AtEnd(() => LocalizationService.LanguageUpdated -= ShowAgain);
        Show(level.Value);
    }

    private void ShowAgain(string language) => Show(level.Value);

    private void Show(LevelSettings? now) =>
        GetComponent<Label>()!.Text = now is null ? "" : LocalizationKeys.SAGAMAP_LEVEL_NAME.FormatLocalized(now.Name);
}
