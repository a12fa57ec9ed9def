/*
 * Shares a double; asking it for an undo element logs an error and gives null.
 */
namespace Korvelin.Core;

public class DoubleVariable : Variable<double>;
