namespace Rackmoor;

/// <summary>True while the match must ignore what the player does.</summary>
public class BlockGameplayInputVariable : Variable<bool>;
