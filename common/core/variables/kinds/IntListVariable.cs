/*
 * Shares a list of ints; Remove announces the list even when the number was not in it.
 */
namespace Korvelin.Core;

public class IntListVariable : ListVariable<int>;
