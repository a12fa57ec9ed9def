namespace Rackmoor;

/// <summary>Gives an image one of two colours, as a shared value says.</summary>
public sealed class ChangeImageColorOnBool : SceneComponent
{
    public required Image image;
    public required IReadOnlyVariable<bool> boolTracker;
    public Color activeColor = Color.White;
    public Color inactiveColor = Color.White;

    protected override void OnStart()
    {
        this.FollowChanges(boolTracker, ChangeColor);
        ChangeColor(boolTracker.Value);
    }

    private void ChangeColor(bool isActive) => image.Color = isActive ? activeColor : inactiveColor;
}
