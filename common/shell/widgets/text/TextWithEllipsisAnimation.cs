using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Lets dots come and go behind the text of the label beside it. Align the label to the left, or its text moves with them.</summary>
public sealed class TextWithEllipsisAnimation : SceneComponent
{
    private const int MostPoints = 3;

    /// <summary>Seconds from one dot to the next.</summary>
    public float frequency = 0.5f;

    private Label text = null!;
    private int numOfPoints;
    private double nextTextUpdateTime;
    private string textWithoutEllipsis = "";

    protected override void OnWake()
    {
        text = GetComponent<Label>()!;
        // It lies on the same object and goes with it.
        GetComponent<LocalizedText>()?.OnTextUpdated += newText => textWithoutEllipsis = newText;
    }

    protected override void OnStart()
    {
        textWithoutEllipsis = text.Text;
        nextTextUpdateTime = Application.Time.Now;
    }

    protected override void OnUpdate()
    {
        if (Application.Time.Now > nextTextUpdateTime)
        {
            nextTextUpdateTime = Application.Time.Now + frequency;
            numOfPoints = (numOfPoints + 1) % (MostPoints + 1);
            text.Text = textWithoutEllipsis + new string('.', numOfPoints);
        }
    }
}
