/*
 * Builds a row of buttons that each report a fixed StoreAnswer to the given callback. The
 * component checks the debug menu on waking and at each update, and shows or hides the row
 * accordingly.
 */
namespace Rackmoor;

/// <summary>Lets testers choose how a purchase goes on. Players never see it: it is there only while the debug tools are.</summary>
internal sealed class TesterChoices(SceneNode row) : SceneComponent
{
    /// <param name="canPay">Off: it can only fail.</param>
    /// <param name="choose">Hears what was chosen.</param>
    public static SceneNode Create(bool canPay, Action<StoreAnswer> choose)
    {
        var row = new SceneNode("Row", Place.Fill())
        {
            new RawImage { Color = DebugLook.Sheet },
            CreateChoice("Fail", StoreAnswer.Fail, 0),
            CreateChoice("Pay later", StoreAnswer.PayLater, 1),
            CreateChoice("Deliver twice", StoreAnswer.DeliverTwice, 2),
            CreateChoice("No answer until the next start", StoreAnswer.Silence, 3),
        };
        // The component sits on the outer node and switches only the row inside. Its own node thus
        // stays active, and it can bring the row back.
        return new("Testers", Place.At(0.5f, 0, 1000, 52, 0, 44)) { new TesterChoices(row), row };

        SceneNode CreateChoice(string text, StoreAnswer answer, int place)
        {
            // Without enough money just the failure can be chosen, since the other answers all
            // need a payment.
            var button = new Button { Interactable = canPay || answer == StoreAnswer.Fail };
            button.Clicked += () => choose(answer);
            var style = DebugLook.Text with { Color = button.Interactable ? DebugLook.Page : DebugLook.Hint };
            // The first three take 22% of the width each, and the last runs from 66% to the end,
            // as its text is the longest: 220 and 340 of 1000.
            return new(text, new RectTransform { AnchorMin = new(place * 0.22f, 0), AnchorMax = new(place < 3 ? (place + 1) * 0.22f : 1, 1) })
            {
                new RawImage(),
                button,
                new DebugRowLook(),
                new SceneNode("Text", Place.Fill(10, 0, 10, 0)) { new Label { Text = text, Style = style, MinSize = 14 } },
            };
        }
    }

    /// <summary>
    /// Sets the row's state at once, rather than leaving it visible until the first update.
    /// </summary>
    protected override void OnWake() => OnUpdate();

    /// <summary>
    /// No menu at all counts as off, because the pattern doesn't match null.
    /// </summary>
    protected override void OnUpdate() => row.IsActive = DebugMenu.Instance is { IsActiveAndEnabled: true };
}
