/*
 * Fixes the generic command's types to bool; Execute is inherited.
 */
namespace Rackmoor;

public sealed class ChangeBoolCommand : ChangeVariableCommand<BoolVariable, bool>;
