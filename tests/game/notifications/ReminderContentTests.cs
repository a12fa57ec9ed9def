using Korvelin.Configuration;
using Rackmoor;
using Tests.Common.Config;

namespace Tests.Game.Notifications;

/// <summary>Every reminder says something that the game knows.</summary>
public sealed class ReminderContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public ReminderContentTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }

    public static TheoryData<string, NotificationDefinition> Faults => new()
    {
        { "table_notificationDefinitions.json, row old: there is no text no_text, which \"text\" names.", new() { Key = "old", Text = "no_text", GroupName = "reminders", ChannelId = "reminders" } },
        { "table_notificationDefinitions.json, row old: there is no row in table_notificationGroups.json for nobody, which \"groupName\" names.", new() { Key = "old", GroupName = "nobody", ChannelId = "reminders" } },
        { "table_notificationDefinitions.json, row old: there is no row in table_notificationChannels.json for nobody, which \"channelId\" names.", new() { Key = "old", GroupName = "reminders", ChannelId = "nobody" } },
    };

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void RemindersAreSound() => Tests.Faults.ExpectNone(FindFaults());

    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void AFaultIsNamed(string fault, NotificationDefinition reminder)
    {
        ConfigurationService.Get<NotificationDefinitions>()[reminder.Key] = reminder;
        Assert.Equal([fault], FindFaults());
    }

    private static IEnumerable<string> FindFaults() =>
    [
        .. ConfigurationCheck.FindLost(typeof(NotificationDefinitions)),
        .. ConfigurationService.Get<NotificationGroups>().Keys.Where(group => !File.Exists(NotificationGroup.FindIcon(group))).Select(group => $"table_notificationGroups.json, row {group}: its icon is missing."),
    ];
}
