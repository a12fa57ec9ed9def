using Korvelin.ABTest;
using Korvelin.Configuration;

namespace Tests.Common.Config;

/// <summary>Every table is empty but those that are written.</summary>
internal sealed class TableTexts : IFileReader
{
    private readonly Dictionary<string, Queue<string>> written = [];

    /// <param name="texts">One for each time it is read; the last one stays.</param>
    public void Write<T>(params string[] texts) => written[TableRuntimeInfo.Of(typeof(T)).FileName] = new(texts);

    public void WriteOverrides<T>(string text) => written[TableOverrides.GetFileName(TableRuntimeInfo.Of(typeof(T)))] = new([text]);

    public string ReadFileAsText(string fileName) =>
        !written.TryGetValue(fileName, out var texts) ? "[]" : texts.Count > 1 ? texts.Dequeue() : texts.Peek();
}
