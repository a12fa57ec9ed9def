namespace Korvelin.Core;

/// <summary>A shared value that not only its own field of the game writes.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class WrittenByOthersAttribute : Attribute;
