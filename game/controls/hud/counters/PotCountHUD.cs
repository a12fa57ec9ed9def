namespace Rackmoor;

/// <summary>Says how many of the balls that count have been potted.</summary>
public abstract class PotCountHUD : PotHUD
{
    public required Label hudLabel;
    public required IReadOnlyArrayVariable<Ball> balls;

    protected int Total
    {
        get;
        set
        {
            field = value;
            UpdateLabel(pottedTargets.Values);
        }
    }

    protected override void OnStart() => this.Follow(pottedTargets, UpdateLabel);

    private void UpdateLabel(Ball[] potted) => hudLabel.Text = $"{potted.Length}/{Total}";
}
