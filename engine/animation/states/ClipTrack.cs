/*
 * Ties a curve to the number it drives and the path down to its object.
 */
namespace Runa;

internal readonly record struct ClipTrack(string Path, Animated Number, AnimationCurve Curve);
