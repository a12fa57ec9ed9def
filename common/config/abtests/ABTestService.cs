namespace Korvelin.ABTest;

/// <summary>Knows in which group of each test the player is. Without a group he is in "Control".</summary>
public interface IABTestService
{
    /// <summary>Those that change a table. Each comes once.</summary>
    IReadOnlyCollection<TestData> AllTests { get; }

    /// <summary>The tests in which the player was given a group.</summary>
    IReadOnlyCollection<string> ActiveTestNames { get; }

    string ActiveSegment { get; }

    /// <summary>From now on tables come with the values that are meant for the player.</summary>
    void RegisterConfigurationABTestPlugin();

    /// <summary>The tables change at once.</summary>
    /// <exception cref="ArgumentNullException">One of them has no name. The others count nevertheless.</exception>
    void SetUserGroups(params (string Test, string Group)[] tests);

    void RemoveUserFromTests(params string[] testNames);

    string GetActiveUserGroup(string testName);
}

/// <inheritdoc cref="IABTestService"/>
public static class ABTestService
{
    public static IABTestService Implementation
    {
        get => ServiceProvider<IABTestService, DefaultABTestServiceImplementation>.Implementation;
        set => ServiceProvider<IABTestService, DefaultABTestServiceImplementation>.Implementation = value;
    }

    public static IReadOnlyCollection<TestData> AllTests => Implementation.AllTests;

    public static IReadOnlyCollection<string> ActiveTestNames => Implementation.ActiveTestNames;

    public static string ActiveSegment => Implementation.ActiveSegment;

    public static void RegisterConfigurationABTestPlugin() => Implementation.RegisterConfigurationABTestPlugin();

    public static void SetUserGroups(params (string Test, string Group)[] tests) => Implementation.SetUserGroups(tests);

    public static void RemoveUserFromTests(params string[] testNames) => Implementation.RemoveUserFromTests(testNames);

    public static string GetActiveUserGroup(string testName) => Implementation.GetActiveUserGroup(testName);
}
