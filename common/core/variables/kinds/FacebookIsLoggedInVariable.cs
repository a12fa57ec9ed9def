/*
 * Shares a flag under a type of its own, with undo taken from BoolVariable.
 */
namespace Rackmoor;

public class FacebookIsLoggedInVariable : BoolVariable;
