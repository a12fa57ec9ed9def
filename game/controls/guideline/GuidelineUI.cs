using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>Draws the guide. Each control scheme has its own.</summary>
public abstract class GuidelineUI : SceneComponent
{
    public readonly IntVariable currentAimBoost = CueVariables.Instance.currentAimBoost;

    /// <summary>The guide's, while the player aims better than usual.</summary>
    public Color aimBoostColor = Color.Hex("#9DF8FF");

    public void Hide() => Node.IsActive = false;

    public void Show() => Node.IsActive = true;

    public abstract void UpdateGuideline(GuidelineData data, bool isPointingToBall, bool isAnimatingGuideline);

    public abstract void SetAlpha(float alpha);

    public abstract void OnCurrentAimBoostValueSet(int value);

    protected override void OnWake() => this.Follow(currentAimBoost, OnCurrentAimBoostValueSet);

    protected override void OnEnable() => OnCurrentAimBoostValueSet(currentAimBoost.Value);
}
