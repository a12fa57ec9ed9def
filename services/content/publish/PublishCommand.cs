using System.Collections.Immutable;
using System.Diagnostics;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Content;

/// <summary>Sends the content folder of this checkout to the players.</summary>
internal static class PublishCommand
{
    private const string Unchecked = "--unchecked";

    /// <summary>Of faults that are the same but for their numbers, since one slip may spoil each level.</summary>
    private const int MostAlike = 10;

    /// <summary>What a broken table or an earlier fault makes of the checks after it. The first check names each fault of a table itself.</summary>
    private static readonly ImmutableArray<string> followingFaults = ["A game is running already", "The configuration table \""];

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
                var found = said.Contains("Error Message:") ? $"\nUntil then they found:\n{FindFaults(said)}" : "";
                throw new PublishingException($"The checks broke off half way. Try it again; if they do so each time, ./test shows why.{found}");
            }

            throw new PublishingException($"The content has faults:\n{FindFaults(said)}");
        }
    }

    /// <summary>What the tests found, without where they found it.</summary>
    private static string FindFaults(string said)
    {
        var lines = said.Split("Error Message:")[1..].SelectMany(message => message.Split("Stack Trace:")[0].Split('\n'))
            .Select(line => line.Trim())
            .Where(line => line.Length > 0 && !line.StartsWith("at ", StringComparison.Ordinal) && !line.StartsWith("---", StringComparison.Ordinal) && !followingFaults.Any(line.Contains))
            .Distinct()
            .GroupBy(line => string.Concat(line.Where(sign => !char.IsDigit(sign))))
            .SelectMany(same => same.Take(MostAlike).Concat(same.Count() is > MostAlike and var count ? [$"… and {count - MostAlike} more like this"] : []))
            .ToArray();
        return lines.Length > 0 ? string.Join('\n', lines) : said;
    }
}
