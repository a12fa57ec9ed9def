using System.Net;
using Rackmoor.Services.Host;

namespace Tests.Services;

public sealed class ServiceHostTests
{
    [Fact]
    public async Task ATesterMakesTheServerIll()
    {
        using var server = new ServerInside(new() { Fail = 503 });
        using var client = new HttpClient(server.CreateHandler());

        Assert.Equal(HttpStatusCode.ServiceUnavailable, (await client.GetAsync("http://server/accounts/v1.0/time")).StatusCode);
    }

    [Fact]
    public void NobodyElseOnTheMachineReadsWhatPlayersHave()
    {
        using var server = new ServerInside();
        var options = new ServeOptions { Data = Path.Combine(server.Folder, "new") };
        options.CreateDataFolder();
        if (!OperatingSystem.IsWindows())
        {
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(options.Data));
        }
    }

    [Theory]
    [InlineData("--clock 25h", 25 * 3600)]
    [InlineData("--clock -1.5m", -90)]
    [InlineData("--clock 25", null)]
    [InlineData("--clock NaNs", null)]
    [InlineData("--clock", null)]
    [InlineData("--clocks 25h", null)]
    public void TheClockRunsAheadAsAsked(string line, int? seconds)
    {
        var args = line.Split(' ');
        if (seconds is null)
        {
            Assert.Throws<FormatException>(() => ServeOptions.Parse(args));
        }
        else
        {
            Assert.Equal(seconds.Value, ServeOptions.Parse(args).Clock.TotalSeconds);
        }
    }
}
