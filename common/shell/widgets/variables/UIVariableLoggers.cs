/*
 * Binds the generic UIVariableLogger to one variable type and its value type per class; the
 * classes have no bodies, so what they do comes from that base.
 */
namespace Rackmoor;

public sealed class UIIntVariableLogger : UIVariableLogger<IntVariable, int>;

public sealed class UILongVariableLogger : UIVariableLogger<LongVariable, long>;

public sealed class UIFloatVariableLogger : UIVariableLogger<FloatVariable, float>;

public sealed class UIStringVariableLogger : UIVariableLogger<StringVariable, string>;

public sealed class UIEncryptedIntVariableLogger : UIVariableLogger<EncryptedIntVariable, EncryptedInt>;

public sealed class UIEncryptedLongVariableLogger : UIVariableLogger<EncryptedLongVariable, EncryptedLong>;
