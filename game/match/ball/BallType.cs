/*
 * The kinds of ball, which BallIdentifiers derives from the number.
 */
namespace Rackmoor;

public enum BallType
{
    Cue,
    Solid,
    Striped,
    Eight,
}
