namespace Rackmoor;

/// <summary>Which controls the player has: those he chose, or else those of the group that the game has put him in.</summary>
[DebuggableClass("Gameplay Controls")]
public sealed partial class GameplayControls : DataAsset
{
    public const string ClassicABTestControlsGroup = "classic";
    public const string NewABTestControlsGroup = "new";

    private const string ABTestName = "GameplayControls";
    private const string GroupWithNewControls = "groupA";

    private readonly GameplayControlsEntityObserver entityObserver = new() { entityKey = "default" };

    /// <summary>The groups have been dealt, or there will be none.</summary>
    public bool ReceivedVandrelClientInitResponse { get; private set; }

    public bool NewControlsEnabled =>
        Options.ControlTypeSetByUser ? Options.NewControlSetByUser : entityObserver.GameplayControlsConfigEntity.NewControlsEnabled;

    public bool UsingClassicControls => !NewControlsEnabled;

    /// <summary>From this level on a turn may begin with the cue at any ball that counts, not just at the easiest.</summary>
    public int RandomAimMinLevel => entityObserver.GameplayControlsConfigEntity.RandomAimMinLevel;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public void Initialize()
    {
        ReceivedVandrelClientInitResponse = false;
        Options.OnNewControlSetByUserEvent += OnControlsTypeChanged;

        DebugMenu.RegisterDebuggableObject(this);

        KeepsGroup();
    }

    /// <summary>The player stays in the group in which he is.</summary>
    public void SetControlsABTestGroup(string groupName)
    {
        entityObserver.OverrideABTestGroup(groupName);
        Options.SetPlayerControlsGroupName(groupName);
    }

    public void OnClientInitEventSucceededResponse(string testName, string testGroup)
    {
        ReceivedVandrelClientInitResponse = true;
        if (testName != ABTestName || KeepsGroup())
        {
            return;
        }

        if (testGroup == GroupWithNewControls)
        {
            SetControlsABTestGroup(NewABTestControlsGroup);
            Options.SetTapToAimEnabled(true);
        }
        else
        {
            SetControlsABTestGroup(ClassicABTestControlsGroup);
        }
    }

    /// <summary>Who is in no group yet stays so: a later answer can still deal him one.</summary>
    public void OnClientInitEventFailedResponse()
    {
        ReceivedVandrelClientInitResponse = true;
        KeepsGroup();
    }

    public void OnControlsTypeChanged()
    {
        if (Options.ControlTypeSetByUser)
        {
            SetControlsABTestGroup(Options.NewControlSetByUser ? NewABTestControlsGroup : ClassicABTestControlsGroup);
        }
    }

    private bool KeepsGroup()
    {
        var group = Options.PLayerControlsGroupName ?? "";
        entityObserver.OverrideABTestGroup(group);
        return group.Length > 0;
    }
}
