using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Korvelin.Persistence;

/// <summary>The few steps of which a safe write consists. Each is done or not, whenever the power fails.</summary>
internal partial class Disk
{
    public virtual void Create(string path)
    {
        CreateFolder(Path.GetDirectoryName(path)!);
        File.OpenHandle(path, FileMode.Create, FileAccess.Write).Dispose();
    }

    /// <summary>Returns when the bytes lie on the disk.</summary>
    public virtual void Fill(string path, byte[] bytes)
    {
        using var file = File.OpenHandle(path, FileMode.Open, FileAccess.Write);
        RandomAccess.Write(file, bytes, 0);
        RandomAccess.FlushToDisk(file);
    }

    public virtual void Rename(string from, string to) => File.Move(from, to, overwrite: true);

    public virtual void Delete(string path) => File.Delete(path);

    /// <summary>A file has these bytes or those that it had before, whatever happens meanwhile.</summary>
    public void Replace(string path, byte[] bytes)
    {
        Create(path + ".new");
        Fill(path + ".new", bytes);
        Rename(path + ".new", path);
        FlushFolder(Path.GetDirectoryName(path)!);
    }

    /// <summary>In bytes.</summary>
    public virtual long GetFreeSpace(string folder) => new DriveInfo(folder).AvailableFreeSpace;

    /// <summary>Until then the disk may not know the names of the files.</summary>
    public virtual void FlushFolder(string folder)
    {
        // Windows has no such step.
        if (OperatingSystem.IsWindows())
        {
            return;
        }

        using var handle = new SafeFileHandle(OpenFolder(folder, 0), ownsHandle: true);
        if (handle.IsInvalid || Flush(handle) != 0)
        {
            throw new IOException($"The folder {folder} can't be flushed to the disk: {Marshal.GetLastPInvokeErrorMessage()}");
        }
    }

    /// <summary>Nobody else who uses the machine may read the saves.</summary>
    private static void CreateFolder(string folder)
    {
        if (OperatingSystem.IsWindows())
        {
            Directory.CreateDirectory(folder);
        }
        else if (!Directory.Exists(folder))
        {
            // One by one: the system gives the rights to the last folder alone.
            CreateFolder(Path.GetDirectoryName(folder)!);
            Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
    }

    [LibraryImport("libc", EntryPoint = "open", SetLastError = true, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint OpenFolder(string path, int flags);

    [LibraryImport("libc", EntryPoint = "fsync", SetLastError = true)]
    private static partial int Flush(SafeFileHandle handle);
}
