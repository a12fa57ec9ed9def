using System.Net;
using System.Text.Json;

namespace Tests.Services.Accounts;

public sealed class FriendsTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly List<Device> devices = [];

    public void Dispose()
    {
        devices.ForEach(device => device.Dispose());
        server.Dispose();
    }

    [Fact]
    public async Task WhoHasALoginSeesHowFarTheOthersAreTheNearestFirst()
    {
        var ann = await Join("ann", "Ann", level: "7");
        await Join("ben", "Ben", level: "9");
        await Join("cleo", null, level: "2");
        await Join(null, null, level: "3");
        await Join("new", "New", level: null);

        Assert.Equal(
            """[{"name":"","id":"3","public_progression":{"maximumUnlockedLevel":2}},{"name":"Ben","id":"2","public_progression":{"maximumUnlockedLevel":9}}]""",
            (await ann.Read("friends")).Text);
    }

    /// <summary>Games read the list as a whole.</summary>
    [Fact]
    public async Task WhatOneSendsTakesTheListFromNobody()
    {
        var ann = await Join("ann", "Ann", level: "7");
        await Join("ben", "Ben", "9,\"totalStars\":\"many\",\"totalCrowns\":1e999,\"cueProductID\":\"cue:1\",\"note\":[[[1]]]");
        await Join("cleo", "Cleo", "[[1]]");
        await Join("dan", "Dan", $"5,\"cueProductID\":\"{new string('x', 100_000)}\"");
        await Join("eve", "Eve", "3,\"cueProductID\":\"\\ud800\"");
        Assert.Equal(
            """[{"name":"Eve","id":"5","public_progression":{"maximumUnlockedLevel":3}},{"name":"Dan","id":"4","public_progression":{"maximumUnlockedLevel":5}},{"name":"Ben","id":"2","public_progression":{"maximumUnlockedLevel":9,"cueProductID":"cue:1"}}]""",
            (await ann.Read("friends")).Text);
    }

    [Fact]
    public async Task WhoHasNoLoginSeesNobody()
    {
        await Join("ann", "Ann", level: "7");
        Assert.Equal((HttpStatusCode.NotFound, ""), await (await Join(null, null, level: "3")).Read("friends"));
    }

    /// <param name="login">Null for none.</param>
    /// <param name="name">What friends read.</param>
    /// <param name="level">As his game says it, with all that may follow. Null: it says nothing of him.</param>
    private async Task<Device> Join(string? login, string? name, string? level)
    {
        var device = new Device(server, "computer");
        devices.Add(device);
        await device.SignIn();
        if (login is not null)
        {
            await device.Ask("PUT", "link", new { provider = "apple", credentials = login });
            await device.SignIn(login, "apple", name);
        }

        var record = level is null ? new() : new Dictionary<string, string> { ["public_progression"] = $"{{\"maximumUnlockedLevel\":{level}}}" };
        await device.Ask("POST", "store", Device.Copy(1, summary: JsonSerializer.Serialize(new { progression = record })));
        return device;
    }
}
