/*
 * Shares a button, registered on waking unless registerOnAwake is off.
 */
namespace Rackmoor;

public class ButtonVariable : Variable<Button?>;

public class RegisterButtonVariable : RegisterComponentVariable<Button, ButtonVariable>;
