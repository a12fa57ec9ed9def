using System.Collections;
using Kv.Ads;

namespace Rackmoor;

/// <summary>
/// Lets the game report how it is played, where it may: to a server on this machine always, to another one once the player has
/// said yes. The first start on a computer waits a moment for the groups into which he is dealt.
/// </summary>
public sealed class LoadVandrelOperation : LoadOperation
{
    private const double LongestWait = 1.5;

    /// <summary>The player has said yes at an earlier start.</summary>
    public Func<bool> wasAllowedBefore = static () => false;

    private readonly VariableBasedVandrelBusinessLayer businessLayer = new();
    private readonly Link link = new();
    private bool? mayReport;
    private Task? beginning;

    private static EnvironmentSettings Settings => ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static GameplayControls Controls => GameplayService.Instance.GameplayControls;

    private bool HasCollector => Uri.TryCreate(Settings.vandrelURL, UriKind.Absolute, out var address) && (address.IsLoopback || mayReport is true);

    /// <summary>The player's answer to whether another machine may have reports. It may come late, and change.</summary>
    public void SetConsent(bool isGiven)
    {
        mayReport = isGiven;
        if (RanOnce)
        {
            Follow().ReportErrors(this);
        }
    }

    /// <summary>From now on there are no reports. Those that wait are never sent.</summary>
    public static void Forget()
    {
        VandrelBusinessLayer.Instance.End();
        Vandrel.Instance.Forget();
    }

    protected override void OnWake() => link.ListenToStore();

    protected override IEnumerator LoadInternalEnumerator()
    {
        _ = RuntimeProperties.Instance;
        link.Initialize();
        businessLayer.OnClientInitFailedEvent += Controls.OnClientInitEventFailedResponse;
        Player.OnVandrelUserIDChangedEvent += () => VandrelBusinessLayer.Instance.SetUserId(Player.VandrelUserID);

        // He is asked only once: what happens before the map is reported, too.
        mayReport ??= wasAllowedBefore() ? true : null;
        yield return Follow().AsResumable();
        if (Vandrel.Instance.IsSetup && Vandrel.TakeFirstRun())
        {
            var end = Application.Time.RealNow + LongestWait;
            yield return new WaitUntil(() => Controls.ReceivedVandrelClientInitResponse || Application.Time.RealNow > end);
        }

        if (!Controls.ReceivedVandrelClientInitResponse)
        {
            Controls.OnClientInitEventFailedResponse();
        }
    }

    /// <summary>Begins or ends what the player's answer allows or forbids.</summary>
    private async Task Follow()
    {
        if (HasCollector && !Vandrel.Instance.IsSetup && beginning is not { IsCompleted: false } && EnvironmentsDefinition.GetEnvironmentProperties(Settings.VandrelEnvironmentName) is { } environment)
        {
            await (beginning = Vandrel.Instance.Setup(Settings.vandrelURL, environment));
            if (ApplicationEvents.IsQuitting)
            {
                return;
            }

            if (HasCollector)
            {
                VandrelBusinessLayer.Instance.Setup(businessLayer, Player.VandrelUserID);
            }
        }

        if (!HasCollector)
        {
            Vandrel.Instance.GoWithout();
            if (mayReport is false)
            {
                Forget();
            }
        }

        // They are made for nobody else.
        Configurator.SetEventReportingEnabled(Vandrel.Instance.IsSetup);
    }
}
