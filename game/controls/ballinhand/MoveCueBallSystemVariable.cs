namespace Rackmoor;

/// <summary>Lets a lesson take the cue ball in hand.</summary>
public class MoveCueBallSystemVariable : Variable<MoveCueBallSystem?>;

public class RegisterMoveCueBallSystemVariable : RegisterComponentVariable<MoveCueBallSystem, MoveCueBallSystemVariable>;
