using Korvelin.Configuration;
using Korvelin.Core;

namespace Tests.Common.Config;

/// <summary>The game's tables without the rows that it couldn't read, so that the rest can be checked, too.</summary>
internal sealed class SoundRows : IFileReader
{
    private readonly FetchablesReader files = new();

    public string ReadFileAsText(string fileName)
    {
        var text = files.ReadFileAsText(fileName);
        if (TableRuntimeInfo.AllTablesRuntimeInfo.FirstOrDefault(info => info.IsCompatible && info.FileName == fileName) is not { } table || !ConfigurationCheck.FindFaults(table, text).Any())
        {
            return text;
        }

        var sound = new List<object?>();
        foreach (var row in (List<object?>)Json.Deserialize(text)!)
        {
            sound.Add(row);
            if (ConfigurationCheck.FindFaults(table, Json.Serialize(sound)).Any())
            {
                sound.Remove(row);
            }
        }

        return Json.Serialize(sound);
    }
}
