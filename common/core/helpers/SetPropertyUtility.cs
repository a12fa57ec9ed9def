namespace Korvelin.Core;

/// <summary>Sets a field and tells whether that changed it.</summary>
public static class SetPropertyUtility
{
    public static bool SetClass<T>(ref T? current, T? newValue) where T : class
    {
        var hasChanged = !Equals(current, newValue);
        current = hasChanged ? newValue : current;
        return hasChanged;
    }

    public static bool SetStruct<T>(ref T current, T newValue) where T : struct
    {
        var hasChanged = !EqualityComparer<T>.Default.Equals(current, newValue);
        current = hasChanged ? newValue : current;
        return hasChanged;
    }
}
