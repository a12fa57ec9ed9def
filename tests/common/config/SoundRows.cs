using Korvelin.Configuration;
using Korvelin.Core;

namespace Tests.Common.Config;

/// <summary>The game's tables without what it couldn't read, so that the rest can be checked, too.</summary>
internal sealed class SoundRows : IFileReader
{
    private readonly FetchablesReader files = new();

    public string ReadFileAsText(string fileName)
    {
        var text = files.ReadFileAsText(fileName);
        // Where a quote is missing no row is sure. Left out, all of them would be missed by other tables.
        if (ConfigurationCheck.FindSlip(fileName, text) is not null || TableRuntimeInfo.AllTablesRuntimeInfo.FirstOrDefault(info => info.IsCompatible && info.FileName == fileName) is not { } table || !ConfigurationCheck.FindFaults(table, text).Any())
        {
            return text;
        }

        var mended = Json.Serialize(ConfigurationCheck.ReadRows(text).Select(row => row.Where(cell => cell.Value is string or bool).ToDictionary()).ToList<object?>());
        return ConfigurationCheck.FindFaults(table, mended).Any() ? "[]" : mended;
    }
}
