namespace Rackmoor;

/// <summary>
/// A question that doesn't come from the game: the store asks, or who signs the player in. It lies over all screens, which
/// stay as they are.
/// </summary>
public sealed class OuterDialog : SceneComponent
{
    /// <summary>Also over the black of a scene change.</summary>
    private const int SortingOrder = 950;

    private readonly CanvasGroup group = new();
    private readonly SceneNode sheet = new("Content", Place.Fill());

    /// <summary>Off once the player has answered.</summary>
    private bool isOpen = true;

    /// <param name="name">Of its node.</param>
    /// <param name="wentBack">What Esc does.</param>
    /// <param name="compose">Makes what the player sees.</param>
    public static void Open(string name, Action<OuterDialog> wentBack, Func<OuterDialog, IEnumerable<SceneNode>> compose)
    {
        var dialog = new OuterDialog();
        var layer = new ToolLayer();
        layer.WentBack += () => wentBack(dialog);
        foreach (var node in compose(dialog))
        {
            dialog.sheet.Add(node);
        }

        new SceneNode(name, Place.Fill())
        {
            new Canvas { SortingOrder = SortingOrder },
            new KVCanvasScaler(),
            dialog.group,
            layer,
            dialog,
            Dimmer.Create(),
            dialog.sheet,
        }.KeepAcrossLoads();
    }

    /// <returns>False when the player has answered already.</returns>
    public bool Close()
    {
        if (!isOpen)
        {
            return false;
        }

        isOpen = false;
        AudioEvents.PopupOut.Trigger(1);
        group.Interactable = false;
        group.FadeTo(0, Popup.FadeDuration).IgnoringTimeScale().Then(Node.Destroy);
        return true;
    }

    protected override void OnWake()
    {
        EventSystem.Current?.CancelPresses();
        AudioEvents.PopupIn.Trigger(1);
        group.Alpha = 0;
        group.FadeTo(1, Popup.FadeDuration).IgnoringTimeScale();
        sheet.Transform.LocalScale = new(0.9f);
        sheet.Transform.ScaleTo(1, 2 * Popup.FadeDuration).WithEase(Ease.OutBack).IgnoringTimeScale();
    }
}
