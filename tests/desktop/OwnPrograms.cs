/*
 * Points the process's PATH at a fresh temporary folder, so that programs looked up there are only
 * the scripts a test writes. PATH belongs to the whole process, so disposal must put the old value
 * back.
 */
namespace Tests.Desktop;

/// <summary>While it lives, the system has no other programs than these scripts.</summary>
internal sealed class OwnPrograms : IDisposable
{
    private readonly string? path = Environment.GetEnvironmentVariable("PATH");

    /// <summary>
    /// Field and property initialisers run first, so the old PATH is already kept and the folder
    /// exists.
    /// </summary>
    public OwnPrograms() => Environment.SetEnvironmentVariable("PATH", Folder);

    public string Folder { get; } = Directory.CreateTempSubdirectory("programs-").FullName;

    public void Write(string name, string script)
    {
        var file = Path.Combine(Folder, name);
        File.WriteAllText(file, $"#!/bin/sh\n{script}\n");
        if (!OperatingSystem.IsWindows())
        {
            File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserExecute | UnixFileMode.UserWrite);
        }
    }

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("PATH", path);
        Directory.Delete(Folder, recursive: true);
    }
}
