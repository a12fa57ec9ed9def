namespace Rackmoor;

/// <summary>The cue at the table, as the match knows it.</summary>
public abstract class Cue : SceneComponent
{
    /// <summary>Goes to the cue ball, ready to aim.</summary>
    public abstract void Prepare();

    public abstract void Fade(bool fadeOut);
}

public class CueVariable : Variable<Cue?>;

public class RegisterCueVariable : RegisterComponentVariable<Cue, CueVariable>;
