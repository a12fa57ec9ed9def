/*
 * Flips a flag on each run; with savePreference set, the flag is also stored as 1 or 0 and read
 * back when the command is enabled.
 */
namespace Rackmoor;

/// <summary>Is on or off. It may remember that on this machine.</summary>
public class ToggleCommand : Command
{
    public bool savePreference;
    public string preferenceKey = "";

    public bool Active { get; private set; }

    public override void Execute()
    {
        Active = !Active;
        if (savePreference)
        {
            Application.Preferences.Set(preferenceKey, Active ? 1 : 0);
        }
    }

    protected override void OnEnable()
    {
        if (savePreference)
        {
            // The present value serves as the default for a key without a stored number.
            Active = Application.Preferences.GetInt(preferenceKey, Active ? 1 : 0) == 1;
        }
    }
}
