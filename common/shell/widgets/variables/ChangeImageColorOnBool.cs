namespace Rackmoor;

/// <summary>Gives an image one of two colours, as a shared value says.</summary>
public sealed class ChangeImageColorOnBool : SceneComponent
{
    public required Image image;
    public required BoolVariable boolTracker;
    public Color activeColor = Color.White;
    public Color inactiveColor = Color.White;

    protected override void OnStart()
    {
        boolTracker.OnValueChanged += ChangeColor;
        ChangeColor(boolTracker.Value);
    }

    protected override void OnDestroy() => boolTracker.OnValueChanged -= ChangeColor;

    private void ChangeColor(bool isActive) => image.Color = isActive ? activeColor : inactiveColor;
}
