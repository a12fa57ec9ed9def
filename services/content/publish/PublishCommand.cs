using System.Diagnostics;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Content;

/// <summary>Sends the content folder of this checkout to the players.</summary>
internal static class PublishCommand
{
    private const string Unchecked = "--unchecked";

    /// <summary>A test that could not begin spoils those after it.</summary>
    private const string FollowingFault = "A game is running already";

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
        using var tests = Process.Start(new ProcessStartInfo("dotnet", ["test", "tests/Tests.csproj", "-c", "Release", "--nologo", "--filter", "Checks=Content"]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        tests.BeginErrorReadLine();
        var said = tests.StandardOutput.ReadToEnd();
        tests.WaitForExit();
        if (tests.ExitCode != 0)
        {
            throw new PublishingException($"The content has faults:\n{FindFaults(said)}");
        }
    }

    /// <summary>What the tests found, without where they found it.</summary>
    private static string FindFaults(string said)
    {
        var lines = said.Split("Error Message:")[1..].SelectMany(message => message.Split("Stack Trace:")[0].Split('\n'))
            .Select(line => line.Trim())
            .Where(line => line.Length > 0 && !line.StartsWith("at ", StringComparison.Ordinal) && !line.StartsWith("---", StringComparison.Ordinal) && !line.Contains(FollowingFault, StringComparison.Ordinal))
            // The same fault may spoil each level.
            .GroupBy(line => string.Concat(line.Where(sign => !char.IsDigit(sign))))
            .Select(same => same.Distinct().Count() is > 1 and var count ? $"{same.First()} ({count - 1} more like this)" : same.First())
            .ToArray();
        return lines.Length > 0 ? string.Join('\n', lines) : said;
    }
}
