/*
 * Shares a vector; it counts as changed when either coordinate differs.
 */
using System.Numerics;

namespace Korvelin.Core;

public class Vector2Variable : Variable<Vector2>;
