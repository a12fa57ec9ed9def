using System.Net;

namespace Korvelin.Holdry;

/// <summary>What the server is asked for: its copy, the time, friends; and what comes with its answers.</summary>
public sealed partial class DefaultHoldryService
{
    private const string NoMap = "Invalid response format.";
    private const string InvalidIndex = "Invalid response -- invalid index format.";

    public async Task<HoldryResponse<FriendsInfo>> GetFriendsAsync()
    {
        if (server is null)
        {
            return new(new(null), false, NoAddress);
        }

        var answer = await SendAsync(HttpMethod.Get, "friends");
        return answer.IsSuccess ? new(new(answer.Text), true)
            : answer.Status == HttpStatusCode.NotFound ? new(new(null), true)
            : new(new(null), false, answer.Reason);
    }

    public async Task<HoldryResponse<int>> GetTimestampAsync()
    {
        if (impatientServer is null)
        {
            return new(0, false, NoAddress);
        }

        var answer = await impatientServer.SendAsync(HttpMethod.Get, "time", null, null);
        return Note(!answer.IsSuccess ? new(0, false, answer.Reason)
            : answer.Body is null ? new(0, false, NoMap)
            : answer.Body.GetValueOrDefault("timestamp") is int seconds ? new(seconds, true)
            : new HoldryResponse<int>(0, false, InvalidIndex));
    }

    /// <summary>The messages that lie on the disk. Until the server knows that, it sends them again and again.</summary>
    private string? receipt;

    private async Task<HoldryResponse<DataInfo?>> GetDataInfoAsync()
    {
        var answer = await SendAsync(HttpMethod.Get, receipt is null ? "store?index=true" : $"store?index=true&got={Uri.EscapeDataString(receipt)}");
        if (answer.Status == HttpStatusCode.NotFound)
        {
            return new(new(), true);
        }

        if (!answer.IsSuccess || answer.Body is null)
        {
            return new(null, false, answer.IsSuccess ? NoMap : answer.Reason);
        }

        receipt = null;
        await ProcessMessagesAsync(answer);
        return answer.Body.GetValueOrDefault("index") is Dictionary<string, object?> index && ReadIndexInfo(index) is { } info ? new(info, true) : new(null, false, InvalidIndex);
    }

    private async Task<HoldryResponse<SavedData?>> GetDataAsync()
    {
        var answer = await SendAsync(HttpMethod.Get, "store");
        if (!answer.IsSuccess || answer.Body is null)
        {
            return new(null, false, answer.IsSuccess ? NoMap : "Failed to get data from server!");
        }

        await ProcessMessagesAsync(answer);
        return await Application.Workers.Run(() => ReadPackage(answer.Body)) is { } copy ? new(copy, true) : new(null, false, "Failed to read received data package!");
    }

    private SavedData? ReadPackage(Dictionary<string, object?> response)
    {
        try
        {
            return response.GetValueOrDefault("index") is Dictionary<string, object?> index && ReadIndexInfo(index) is { } info && response.GetValueOrDefault("data") is string data
                ? new(info, info.Timestamp, DecodeGameState(data), data)
                : null;
        }
        catch (FormatException)
        {
            return null;
        }
    }

    /// <summary>What the operators send lies on the disk before anything else happens.</summary>
    private async Task ProcessMessagesAsync(Answer answer)
    {
        if (answer.Body?.GetValueOrDefault("bo") is not List<object?> { Count: > 0 } messages || messagesHandler is null)
        {
            return;
        }

        try
        {
            messagesHandler.ProcessHoldryMessages([.. messages.Select(message => (Dictionary<string, object?>)message!)], answer.GetText("bo_id"));
        }
        catch (Exception e)
        {
            Application.Log.Warning($"Messages of the operators can't be read, and are dropped: {e.Message}");
        }

        if (await WriteSavesAsync())
        {
            receipt = answer.GetText("bo_id");
        }
    }
}
