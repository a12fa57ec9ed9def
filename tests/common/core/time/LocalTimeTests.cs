/*
 * Checks that Unix timestamps and the language code follow the time zone and language given to the
 * Application, not those of the machine that runs the test.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class LocalTimeTests
{
    [Fact]
    public void TimesAndLanguageAreThoseOfThePlayersSystem()
    {
        using var game = new Application(new()
        {
            ContentFolder = "",
            DataFolder = "",
            ConfigFolder = "",
            CacheFolder = "",
            Language = "pt_BR",
            TimeZone = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(2), null, null),
        });
        // Its kind is unspecified, which is read as local, two hours ahead of UTC: 10 seconds.
        // Marked as UTC it is 2 × 3600 + 10 = 7210.
        var tenPastTwo = new DateTime(1970, 1, 1, 2, 0, 10);

        Assert.Equal(10, UnixTimeHelper.ToUnixTimestamp(tenPastTwo));
        Assert.Equal(7210, UnixTimeHelper.ToUnixTimestamp(DateTime.SpecifyKind(tenPastTwo, DateTimeKind.Utc)));
        Assert.Equal(tenPastTwo, UnixTimeHelper.ToDateTime(10, DateTimeKind.Local));
        Assert.Equal("pt-BR", DeviceInfo.GetSystemLanguage());
    }
}
