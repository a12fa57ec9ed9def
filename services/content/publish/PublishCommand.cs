using System.Diagnostics;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Content;

/// <summary>Sends the content folder of this checkout to the players.</summary>
internal static class PublishCommand
{
    private const string Unchecked = "--unchecked";

    public static int Run(string[] args)
    {
        try
        {
            var options = ServeOptions.Parse([.. args.Where(arg => arg != Unchecked)]);
            if (!args.Contains(Unchecked))
            {
                Check();
            }

            options.CreateDataFolder();
            var publisher = new Publisher(Path.GetFullPath("content"), ContentService.GetFolder(options));
            Console.WriteLine(publisher.Publish());
            Console.WriteLine($"To take it back, write an older number into {publisher.LatestFile}");
            return 0;
        }
        catch (FormatException error)
        {
            return Usage.Show(error.Message);
        }
        catch (Exception error) when (error is PublishingException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"Nothing was published. {error.Message}");
            return 1;
        }
    }

    /// <summary>The same checks as in ./test. They build nothing of a game that may be running.</summary>
    private static void Check()
    {
        Console.WriteLine("Checking the content");
        using var tests = Process.Start(new ProcessStartInfo("dotnet", ["test", "tests/Tests.csproj", "-c", "Release", "--nologo", "--filter", "Checks=Content"]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        var hasBrokenOff = false;
        tests.ErrorDataReceived += (_, line) => hasBrokenOff |= line.Data?.Contains("Test Run Aborted") ?? false;
        tests.BeginErrorReadLine();
        var said = tests.StandardOutput.ReadToEnd();
        tests.WaitForExit();
        if (tests.ExitCode != 0)
        {
            if (hasBrokenOff)
            {
                var found = said.Contains("Error Message:") ? $"\nUntil then they found:\n{FoundFaults.Read(said)}" : "";
                throw new PublishingException($"The checks broke off half way. Try it again; if they do so each time, ./test shows why.{found}");
            }

            throw new PublishingException($"The content has faults:\n{FoundFaults.Read(said)}");
        }
    }
}
