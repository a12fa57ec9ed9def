namespace Rackmoor.Scenes;

/// <summary>An aim boost lets the guide grow further, and the cue glow.</summary>
public sealed class AimBoostScene : TestScene
{
    protected override void Build()
    {
        AimedTable.Enter(hasNewControls: true);
        Until("the turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Do("aim", AimedTable.AimAtFirst);
        var guide = new Lazy<Korvelin.Rackmoor.InGame.Guideline>(() => AimedTable.Cue.guideline);
        var length = 0f;
        Do("boost the aim", () =>
        {
            length = guide.Value.HitBallDirectionGuidelineSize;
            CueVariables.Instance.currentAimBoost.Value = new AimBoostEntityObserver { entityKey = "default" }.Entity.BoostAmount;
        });
        Until("the guide has grown", () => guide.Value.HitBallDirectionGuidelineSize > length * 1.5f);
    }
}
