namespace Rackmoor;

public sealed class TutorialVariables
{
    private static readonly PerGame<TutorialVariables> instance = new(() => Application.Assets.LoadAll(new TutorialVariables()));

    public static TutorialVariables Instance => instance.Value;

    /// <summary>The player is asked which of two saves is his: lessons wait for the answer.</summary>
    [WrittenByOthers]
    public readonly BoolVariable hasSyncConflict = new();
}
