/*
 * Subscribes to the given variables when constructed, and joins their texts into DisplayLogString
 * whenever one of them is set. Values set earlier appear only after a call of Refresh, and Dispose
 * ends the subscriptions.
 */
using System.Text;

namespace Rackmoor;

/// <summary>Puts the texts of several variables together, each below its name.</summary>
public sealed class DebugDisplayLogger : IDisposable
{
    private readonly StringVariable[] logContent;
    private readonly StringBuilder stringBuilder = new();

    public DebugDisplayLogger(StringVariable[] logContent)
    {
        this.logContent = logContent;
        Array.ForEach(logContent, variable => variable.OnValueSet += OnLogStringChange);
    }

    public StringVariable DisplayLogString { get; } = new() { name = "Display Log" };

    public void Dispose() => Array.ForEach(logContent, variable => variable.OnValueSet -= OnLogStringChange);

    public void Refresh()
    {
        stringBuilder.Clear();
        // Empty variables are left out with their names, so the result is an empty text when none
        // has anything to say.
        foreach (var variable in logContent.Where(variable => variable.Value.Length > 0))
        {
            stringBuilder.Append($"[{variable.name}]\n{variable.Value}\n\n");
        }

        DisplayLogString.Value = stringBuilder.ToString();
    }

    private void OnLogStringChange(string text) => Refresh();
}
