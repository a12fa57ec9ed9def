namespace Korvelin.Core;

/// <summary>An entry that knows its own key.</summary>
public interface IInspectorDictionaryEntry<TKey>
{
    TKey Key { get; }
}
