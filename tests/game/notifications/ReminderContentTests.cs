using Korvelin.Configuration;
using Korvelin.Localization;
using Rackmoor;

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
        { "old has an unknown text: no_text", new() { Key = "old", Text = "no_text", GroupName = "reminders", ChannelId = "reminders" } },
        { "old has an unknown group: nobody", new() { Key = "old", GroupName = "nobody", ChannelId = "reminders" } },
        { "old has an unknown channel: nobody", new() { Key = "old", GroupName = "reminders", ChannelId = "nobody" } },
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

    private static IEnumerable<string> FindFaults()
    {
        var reminders = ConfigurationService.Get<NotificationDefinitions>().Values;
        return
        [
            .. reminders.Where(reminder => reminder.Text.Length > 0 && LocalizationService.GetLocalizedText(reminder.Text) == reminder.Text).Select(reminder => $"{reminder.Key} has an unknown text: {reminder.Text}"),
            .. reminders.Where(reminder => !ConfigurationService.Get<NotificationGroups>().ContainsKey(reminder.GroupName)).Select(reminder => $"{reminder.Key} has an unknown group: {reminder.GroupName}"),
            .. reminders.Where(reminder => !ConfigurationService.Get<NotificationChannels>().ContainsKey(reminder.ChannelId)).Select(reminder => $"{reminder.Key} has an unknown channel: {reminder.ChannelId}"),
            .. ConfigurationService.Get<NotificationGroups>().Keys.Where(group => !File.Exists(NotificationGroup.FindIcon(group))).Select(group => $"the icon of {group} is missing"),
        ];
    }
}
