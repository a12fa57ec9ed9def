namespace Rackmoor;

/// <summary>The turns that are left after a win, for the animation that rewards them.</summary>
public class TurnsLeftAnimationDataVariable : Variable<TurnsLeftAnimationData?>;

public sealed record TurnsLeftAnimationData(int TurnsLeft, Action OnFinished);
