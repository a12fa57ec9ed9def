namespace Runa;

/// <summary>Hears the signals of timelines: <c>receiver.On("PinLands", Land)</c>.</summary>
public sealed class SignalReceiver : EventReceiver;
