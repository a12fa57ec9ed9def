namespace Rackmoor;

/// <summary>The template of a small card that shows a rule before the level is played: a picture and a few words.</summary>
/// <param name="orderIndex">Its place among the other rules of a level, each of which has another one.</param>
public sealed class RuleNodeBlueprint(byte orderIndex, string name, Func<SceneNode> compose) : Blueprint(name, compose)
{
    public byte OrderIndex => orderIndex;
}
