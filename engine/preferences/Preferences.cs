using System.Text;
using System.Text.Json;

namespace Runa;

/// <summary>
/// Small settings of this machine, by key: numbers and texts. They are written in the background soon after a change.
/// </summary>
public sealed class Preferences
{
    private readonly string path;
    private readonly Dictionary<string, string> values;
    private Task saving = Task.CompletedTask;
    private bool isWriting;
    private bool isChanged;

    internal Preferences(string folder)
    {
        path = Path.Combine(folder, "preferences.json");
        values = Read();
    }

    public bool Has(string key) => values.ContainsKey(key);

    public string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    public int GetInt(string key, int otherwise = 0) => int.TryParse(values.GetValueOrDefault(key), out var number) ? number : otherwise;

    public void Set(string key, string value)
    {
        if (values.GetValueOrDefault(key) != value)
        {
            values[key] = value;
            Save();
        }
    }

    public void Set(string key, int value) => Set(key, value.ToString());

    /// <summary>Ends when all that was set lies on the disk, or the disk has refused it.</summary>
    public Task WhenSaved() => saving;

    public void Delete(string key)
    {
        if (values.Remove(key))
        {
            Save();
        }
    }

    public void DeleteAll()
    {
        values.Clear();
        Save();
    }

    private Dictionary<string, string> Read()
    {
        try
        {
            var text = File.Exists(path) ? File.ReadAllText(path) : "{}";
            try
            {
                return JsonSerializer.Deserialize<Dictionary<string, string>>(text) ?? [];
            }
            catch (JsonException)
            {
                // Settings can be chosen again; the broken file stays for whoever wants to look.
                File.Move(path, path + ".broken", overwrite: true);
            }
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            // The disk may be gone: the game plays with what it would have at first.
        }

        return [];
    }

    private void Save()
    {
        isChanged = true;
        if (!isWriting)
        {
            saving = SaveChanges();
            saving.ReportErrors("settings");
        }
    }

    private async Task SaveChanges()
    {
        isWriting = true;
        try
        {
            while (isChanged)
            {
                isChanged = false;
                var text = JsonSerializer.Serialize(values);
                await Application.Workers.Run(() => Write(text));
            }
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            Application.Log.Warning($"The settings can't be written to {path}: {e.Message}");
        }
        finally
        {
            isWriting = false;
        }
    }

    private void Write(string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = File.Create(path + ".new"))
        {
            file.Write(Encoding.UTF8.GetBytes(text));
            file.Flush(flushToDisk: true);
        }

        File.Move(path + ".new", path, overwrite: true);
    }
}
