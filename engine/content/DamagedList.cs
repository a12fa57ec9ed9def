using System.Text.Json;
using System.Text.Json.Nodes;

namespace Runa;

/// <summary>Reads a list of records that each matter by themselves: what is broken of one costs none of the others.</summary>
/// <param name="content">Where the file lies.</param>
/// <param name="address">Names the file.</param>
/// <param name="nameProperty">The property that names a record. One without a name is left out.</param>
public sealed class DamagedList(Content content, string address, string nameProperty)
{
    /// <summary>A value that can't be read stays at its default. The log tells of it.</summary>
    public IReadOnlyList<T> Read<T>() where T : class
    {
        try
        {
            return [.. content.ReadJson<JsonArray>(address).OfType<JsonObject>().Where(record => NameOf(record).Length > 0).Select(Read<T>).OfType<T>()];
        }
        catch (ContentException e)
        {
            content.ReportBroken(e);
            return [];
        }
    }

    private T? Read<T>(JsonObject record) where T : class
    {
        while (true)
        {
            try
            {
                return record.Deserialize<T>(ContentJson.Options);
            }
            catch (JsonException e)
            {
                Application.Log.Error($"The content file {address} has a mistake in {NameOf(record)}: {ContentJson.Explain(e)}");

                // The path reads "$.colors.shaft".
                if (e.Path?.Split('.', '[') is not [_, var property, ..] || !record.Remove(property))
                {
                    return null;
                }
            }
        }
    }

    private string NameOf(JsonObject record)
    {
        try
        {
            return record[nameProperty] is JsonValue value && value.TryGetValue(out string? name) ? name : "";
        }
        catch (InvalidOperationException e)
        {
            Application.Log.Error($"The content file {address} has a record whose name can't be read: {e.Message}");
            return "";
        }
    }
}
