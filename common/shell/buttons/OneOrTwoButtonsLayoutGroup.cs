namespace Rackmoor;

public enum ButtonLayout
{
    One = 0,
    Two = 1,
}

/// <summary>Lays out a popup's action buttons: two side by side, or the first one alone in the middle.</summary>
public class OneOrTwoButtonsLayoutGroup : SceneComponent
{
    public ButtonLayout defaultButtonLayout;

    /// <summary>Where the first button stands when it is alone.</summary>
    public required RectTransform horizontalPositionGuide;
    public required HorizontalLayout horizontalLayoutGroup;
    public required RectTransform primaryButton;
    public required RectTransform secondaryButton;

    private ButtonLayout buttonLayout;

    public void Toggle() => SetButtonLayout(buttonLayout == ButtonLayout.One ? ButtonLayout.Two : ButtonLayout.One);

    public void SetButtonLayout(ButtonLayout newLayout)
    {
        buttonLayout = newLayout;
        horizontalLayoutGroup.Enabled = newLayout == ButtonLayout.Two;
        secondaryButton.Node.IsActive = newLayout == ButtonLayout.Two;
        if (newLayout == ButtonLayout.One)
        {
            primaryButton.SetX(horizontalPositionGuide.Position.X);
        }
    }

    protected override void OnWake() => SetButtonLayout(defaultButtonLayout);
}
