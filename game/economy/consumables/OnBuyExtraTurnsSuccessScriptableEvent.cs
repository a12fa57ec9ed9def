namespace Rackmoor;

/// <summary>The player has paid for extra turns and has them.</summary>
public sealed class OnBuyExtraTurnsSuccessScriptableEvent : ScriptableEvent;
