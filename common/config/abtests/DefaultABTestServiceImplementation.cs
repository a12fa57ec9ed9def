/*
 * Remembers the player's group in each test and his segment, and tells the plugin of changes so
 * that loaded tables follow. Groups live in a dictionary, the segment in the preferences. Before
 * RegisterConfigurationABTestPlugin has run, changes are only stored; the plugin asks for them
 * through ABTestService when it processes a table.
 */
using System.Text;
using Korvelin.Configuration;

namespace Korvelin.ABTest;

/// <summary>Keeps the player's groups until the game ends, and his segment on this machine.</summary>
public sealed class DefaultABTestServiceImplementation : DataAsset, IABTestService, IServiceImplementation
{
    private const string ControlGroup = "Control";
    private const string defaultSegmentId = "default";
    private const string activeSegmentPrefsKey = "activeSegmentPrefsKey";

    private readonly Dictionary<string, string> activeTests = [];
    private ABTestConfigurationPlugin? plugin;

    /// <summary>
    /// Empty until the plugin is registered and has processed a table with tests.
    /// </summary>
    public IReadOnlyCollection<TestData> AllTests => plugin?.GetAllTests() ?? [];

    /// <summary>
    /// A copy, so a caller can walk through it while groups are set or removed.
    /// </summary>
    public IReadOnlyCollection<string> ActiveTestNames => [.. activeTests.Keys];

    public string ActiveSegment
    {
        get => Application.Preferences.GetText(activeSegmentPrefsKey, defaultSegmentId);
        set
        {
            // Stored before the plugin is told, so whoever reads ActiveSegment during the change
            // gets the new one.
            Application.Preferences.Set(activeSegmentPrefsKey, value);
            plugin?.OnSegmentIdChanged(value);
        }
    }

    public void RegisterConfigurationABTestPlugin()
    {
        if (plugin is null)
        {
            plugin = new();
            ConfigurationService.AddPlugin(plugin);
        }
    }

    public void SetUserGroups(params (string Test, string Group)[] tests)
    {
        var nameless = new StringBuilder();
        foreach (var (test, group) in tests)
        {
            if (string.IsNullOrEmpty(test) || string.IsNullOrEmpty(group))
            {
                // Collected instead of thrown here, so one bad pair doesn't stop those after it.
                // From ("speed", "B") and ("", "C") the first is stored and applied, then the
                // exception lists "Test name: Group:C ".
                nameless.Append($"Test name:{test ?? "null"} Group:{group ?? "null"} ");
                continue;
            }

            // Stored before the tables change: a listener to the event that ReplaceValuesForTest
            // triggers can already ask for the new group. If a test comes twice, the last group
            // wins.
            activeTests[test] = group;
            plugin?.ReplaceValuesForTest(test, group);
        }

        if (nameless.Length > 0)
        {
            throw new ArgumentNullException($"ABTest user groups cannot contain null!: {nameless}");
        }
    }

    public void RemoveUserFromTests(params string[] testNames)
    {
        foreach (var name in testNames)
        {
            activeTests.Remove(name);
            // Runs even if the player had no group in this test; the key is the one
            // GetActiveUserGroup now returns.
            plugin?.ReplaceValuesForTest(name, ControlGroup);
        }
    }

    public string GetActiveUserGroup(string testName) => activeTests.GetValueOrDefault(testName, ControlGroup);

    public void SetSelfAsImplementation() => ABTestService.Implementation = this;

    public void OnSetAsImplementation(object? previousImplementation)
    {
    }

    public void OnRemovedAsImplementation()
    {
        if (plugin is not null)
        {
            ConfigurationService.Remove(plugin);
        }
    }
}
