using Korvelin.Localization;

namespace Rackmoor;

/// <param name="Speech">What he says.</param>
/// <param name="Pose">How he stands there.</param>
/// <param name="Subject">What he speaks of.</param>
public sealed record CoachWords(LocalizedKey Speech, CoachPose Pose, UITag? Subject = null);
