namespace Rackmoor;

/// <summary>What the map tells the rest of the game.</summary>
public sealed class MapVariables
{
    private static readonly PerGame<MapVariables> instance = new(() => Application.Assets.LoadAll(new MapVariables()));

    public static MapVariables Instance => instance.Value;

    /// <summary>The map lies still. Whatever opens by itself follows, today's gift first.</summary>
    public readonly ScriptableEvent onRest = new();

    /// <summary>The map has shown what the last match brought, and belongs to the player again.</summary>
    public readonly ScriptableEvent onEnterMapAnimationsEnd = new();

    /// <summary>The map has come to rest: offers may open by themselves.</summary>
    public readonly BoolVariable canShowPromoPopup = new();

    /// <summary>The map is about to show. Who sets <see cref="canShowSagaMap"/> false now starts a level in its place.</summary>
    public readonly ScriptableEvent willShowSagaMap = new();

    [WrittenByOthers]
    public readonly BoolVariable canShowSagaMap = new() { initialValue = true };

    /// <summary>The map stays behind the black screen for a moment: perhaps another one takes its place before the player sees it.</summary>
    [WrittenByOthers]
    public readonly BoolVariable staysHidden = new();
}
