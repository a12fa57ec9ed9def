/*
 * Pairs a name with the clip time, in seconds, from which a ClipRun hands it out.
 */
namespace Runa;

internal readonly record struct ClipEvent(float Time, string Name);
