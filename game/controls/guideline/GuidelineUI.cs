using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>Draws the guide. Each control scheme has its own.</summary>
public abstract class GuidelineUI : SceneComponent
{
    public readonly IntVariable currentAimBoost = MatchVariables.Instance.currentAimBoost;

    public abstract void Hide();

    public abstract void Show();

    public abstract void UpdateGuideline(GuidelineData data, bool isPointingToBall, bool isAnimatingGuideline);

    public abstract void SetAlpha(float alpha);

    public abstract void OnCurrentAimBoostValueSet(int value);

    protected override void OnWake() => currentAimBoost.OnValueSet += OnCurrentAimBoostValueSet;

    protected override void OnEnable() => OnCurrentAimBoostValueSet(currentAimBoost.Value);

    protected override void OnDestroy() => currentAimBoost.OnValueSet -= OnCurrentAimBoostValueSet;
}
