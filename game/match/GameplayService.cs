namespace Rackmoor;

/// <summary>
/// Through it the rest of the game reaches the match: which one is played, how it stands, and what happens in it.
/// </summary>
public sealed partial class GameplayService : BootstrapServiceBase<GameplayService>
{
    public BallIdentifierIndirectReference virtualBallReference = new(BallIdentifiers.Virtual);

    /// <summary>Shows the table of the match; empty when none is open.</summary>
    public CameraVariable GameplayCamera { get; } = new();

    /// <summary>Null when no match is open.</summary>
    public Match? CurrentMatch { get; private set; }

    public Cue? CurrentCue { get; private set; }

    public BallHighlightSystem? BallHighlightSystem { get; private set; }

    /// <summary>Takes turns back; null when no match is open.</summary>
    public RedoTurnSystem? RedoTurnSystem { get; private set; }

    /// <summary>The player has taken the last shot back. Nobody advises him to do it again at once.</summary>
    public bool HasUsedARedoTurn { get; set; }

    public GameplayControls GameplayControls { get; } = new();

    public TargetPocketSystem TargetPocket { get; } = new();

    /// <summary>The identity of a ball that has none of its own.</summary>
    public BallIdentifierIndirectReference VirtualBallReference => virtualBallReference;

    public override void Initialize()
    {
        TargetPocket.Initialize();
        GameplayControls.Initialize();
    }

    public void OnMatchAwake(Match match)
    {
        CurrentMatch = match;
        OnMatchAwakeEvent?.Invoke();
    }

    public void OnMatchDestroyed()
    {
        CurrentMatch = null;
        OnMatchDestroyedEvent?.Invoke();
    }

    public void RegisterCue(Cue cue) => CurrentCue = cue;

    public void UnregisterCue() => CurrentCue = null;

    /// <param name="system">Null when its scene is left.</param>
    public void RegisterHighlightSystem(BallHighlightSystem? system) => BallHighlightSystem = system;

    public void OnRedoTurnSystemAwake(RedoTurnSystem system)
    {
        RedoTurnSystem = system;
        HasUsedARedoTurn = false;
    }

    public void OnRedoTurnSystemDestroyed() => RedoTurnSystem = null;

    protected override void OnWake() => Application.Assets.LoadAll(this);
}
