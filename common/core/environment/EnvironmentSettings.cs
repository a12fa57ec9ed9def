namespace Rackmoor;

/// <summary>The servers that this game talks to, and the numbers of its build.</summary>
public sealed class EnvironmentSettings : BuildEnvironmentSettings
{
    public string kvFetchablesBucketUrl = "";

    /// <summary>Where the players' accounts are.</summary>
    public string holdryURL = "";

    public string pemmixUrl = "";
    public string vandrelEnvironmentName = "";

    private IntVariable playerBuildNumber = new();
    private IntVariable contentBuildNumber = new();

    public int PlayerBuildNumber => playerBuildNumber.Value;

    public int ContentBuildNumber => contentBuildNumber.Value;

    public string KVFetchablesRemoteLoadUrl => DataStorageEndPoint;

    public string KVFetchablesBucketUrl => kvFetchablesBucketUrl;

    public string Holdryurl => holdryURL;

    public string PemmixUrl => pemmixUrl;

    public string VandrelEnvironmentName => vandrelEnvironmentName;

    public void SetBuildNumbers(IntVariable player, IntVariable content) => (playerBuildNumber, contentBuildNumber) = (player, content);

    public void OverriteRemoteLoadUrl(string serverAddress) => DataStorageEndPoint = serverAddress;
}
