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

            Console.WriteLine(new Publisher(Path.GetFullPath("content"), ContentService.GetFolder(options)).Publish());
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
        using var tests = Process.Start(new ProcessStartInfo("dotnet", ["test", "tests/Tests.csproj", "-c", "Release", "--nologo", "-v", "q", "--filter", "Checks=Content"]) { RedirectStandardOutput = true })!;
        var said = tests.StandardOutput.ReadToEnd();
        tests.WaitForExit();
        if (tests.ExitCode != 0)
        {
            throw new PublishingException($"The content has faults:\n{said}");
        }
    }
}
