namespace Rackmoor;

public class CueVariable : Variable<Cue?>;

public class RegisterCueVariable : RegisterComponentVariable<Cue, CueVariable>;
