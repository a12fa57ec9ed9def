using Korvelin.Localization;
using Korvelin.Persistence;

namespace Rackmoor;

/// <summary>Tells the player what is wrong with his saves: a note at the upper edge of whatever he sees, for a while.</summary>
public sealed class SaveNotes : BootstrapServiceBase<SaveNotes>, IOnUpdate
{
    /// <summary>Above all popups, below the black between two scenes.</summary>
    private const int SortingOrder = 890;
    private const float Height = 76;
    private const float Margin = 44;
    private const float FromEdge = -18;

    public float duration = 8;
    public float motionDuration = 0.3f;

    private SceneNode? note;

    private static bool CanRead => LocalizationService.CurrentLanguage != DefaultLocalizationService.VoidLanguage.Code && BlackOverlayService.Instance is not { IsBlockingInput: true };

    public override void Initialize() => SceneComponentEvents.Instance?.SubscribeToUpdateLoop(this);

    void IOnUpdate.OnUpdate()
    {
        var troubles = PersistenceService.Troubles;
        if (troubles.IsEmpty || note.Exists() || !CanRead || !troubles.TryDequeue(out var trouble))
        {
            return;
        }

        // Several files may have the same fault.
        while (troubles.TryPeek(out var next) && next == trouble)
        {
            troubles.TryDequeue(out _);
        }

        Show(trouble switch
        {
            SaveTrouble.OlderCopy => LocalizationKeys.SAVE_OLDER_COPY,
            SaveTrouble.Unreadable => LocalizationKeys.SAVE_UNREADABLE,
            _ => LocalizationKeys.SAVE_NOT_WRITTEN,
        });
    }

    private void Show(LocalizedKey message)
    {
        var label = new Label { Text = message.Localize(), Style = TextStyles.Counter with { Size = 28 }, MinSize = 20 };
        var place = Place.At(0.5f, 1, 0, Height, y: 2 * Height);
        note = new SceneNode("Save note", Place.Fill())
        {
            new Canvas { SortingOrder = SortingOrder },
            new KVCanvasScaler(),
            new SceneNode("Note", place)
            {
                new SceneNode("Plate", Place.Fill()) { new Image { Picture = new GlassPlate(), IsHitTarget = false } },
                new SceneNode("Text", Place.Fill(Margin, 0, Margin)) { label },
            },
        }.Enter();
        note.KeepAcrossLoads();
        place.SizeDelta = new(Math.Min(label.PreferredWidth + 2 * Margin, note.Rect.Rect.Width - Margin), Height);
        new Sequence()
            .Append(place.AnchoredMoveToY(FromEdge, motionDuration).WithEase(Ease.OutQuad))
            .Wait(duration)
            .Append(place.AnchoredMoveToY(2 * Height, motionDuration).WithEase(Ease.InQuad))
            .IgnoringTimeScale().Then(note.Destroy);
    }
}
