/*
 * Shares a duration, which starts at zero unless initialValue is set.
 */
namespace Korvelin.Core;

public class TimeSpanVariable : Variable<TimeSpan>;
