/*
 * Turns queued save troubles into short notes, at most one per update. Initialize joins the update
 * loop; from then on OnUpdate polls the queue.
 */
using Korvelin.Localization;
using Korvelin.Persistence;

namespace Rackmoor;

/// <summary>Tells the player what is wrong with his saves.</summary>
public sealed class SaveNotes : BootstrapServiceBase<SaveNotes>, IOnUpdate
{
    public float duration = 8;

    private static bool CanRead => LocalizationService.CurrentLanguage != DefaultLocalizationService.VoidLanguage.Code && BlackOverlayService.Instance is not { IsBlockingInput: true };

    public override void Initialize() => SceneComponentEvents.Instance?.SubscribeToUpdateLoop(this);

    void IOnUpdate.OnUpdate()
    {
        var troubles = PersistenceService.Troubles;
        // Dequeuing comes last, so a trouble stays queued until its note can be shown and doesn't
        // replace one still on screen.
        if (troubles.IsEmpty || ShortNote.IsShown || !CanRead || !troubles.TryDequeue(out var trouble))
        {
            return;
        }

        // Several files may have the same fault.
        while (troubles.TryPeek(out var next) && next == trouble)
        {
            // Only neighbours are merged: A, A, B, A still gives three notes.
            troubles.TryDequeue(out _);
        }

        var message = trouble switch
        {
            SaveTrouble.OlderCopy => LocalizationKeys.SAVE_OLDER_COPY,
            SaveTrouble.Unreadable => LocalizationKeys.SAVE_UNREADABLE,
            _ => LocalizationKeys.SAVE_NOT_WRITTEN,
        };
        ShortNote.Show(message.Localize(), duration);
    }
}
