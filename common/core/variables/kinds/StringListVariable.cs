/*
 * Shares a list of strings; a reset copies initialValue, so later additions leave that array
 * alone.
 */
namespace Korvelin.Core;

public class StringListVariable : ListVariable<string>;
