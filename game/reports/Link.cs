using Korvelin.ABTest;
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>
/// Gives the player what is meant for the groups into which the collector has dealt him, and reports to it what he buys in the
/// store. Nothing changes under his hand: groups that come during a match count once that has ended.
/// </summary>
public sealed class Link : IConfigurationPlugin
{
    private readonly List<UserProperty> properties = [];
    private readonly HashSet<UserProperty> waiting = [];

    private static GameplayService Gameplay => GameplayService.Instance;

    /// <summary>Early: the store may deliver at the start what was bought before.</summary>
    public void ListenToStore() => QelServiceProvider.Implementation.OnTransactionEvent += OnTransactionEvent;

    public void Initialize()
    {
        EventDispatcher.GlobalInstance.AddSubscriber(UserProperty.Type, (_, args) => OnUserProperty((UserProperty)args[0]!), this);
        Gameplay.OnMatchDestroyedEvent += ApplyWaiting;
        ConfigurationService.AddPlugin(this);
    }

    /// <summary>New content can bring a test that a group was waiting for.</summary>
    public void OnProcessedTable(ITable table, TableRuntimeInfo info, IFileReader fileReader)
    {
        foreach (var property in properties.Where(property => !ABTestService.ActiveTestNames.Contains(property.Name)).ToArray())
        {
            SetGroup(property);
        }
    }

    public void OnTablesCacheClear()
    {
    }

    public void OnTableDataModified()
    {
    }

    private static void OnTransactionEvent(TransactionEvent happened)
    {
        if (happened is InAppPurchaseTransactionEvent purchase)
        {
            var refId = VandrelRefId.GenerateUniqueRefId();
            InAppPurchaseImplementation.QueueEvent(purchase, refId);
            ProductReports.OnObtained(purchase.Changes, TransactionsContextKeys.IN_APP, refId);
        }
    }

    private void OnUserProperty(UserProperty property)
    {
        waiting.RemoveWhere(older => older.Name == property.Name);
        waiting.Add(property);
        if (Gameplay.CurrentMatch is null)
        {
            ApplyWaiting();
        }
    }

    private void ApplyWaiting()
    {
        foreach (var property in waiting.ToArray())
        {
            properties.RemoveAll(older => older.Name == property.Name);
            if (property.Active)
            {
                properties.Add(property);
                Gameplay.GameplayControls.OnClientInitEventSucceededResponse(property.Name, property.Value!);
            }

            SetGroup(property);
        }

        waiting.Clear();
    }

    /// <summary>One that no test knows changes nothing.</summary>
    private static void SetGroup(UserProperty property)
    {
        if (ABTestService.AllTests.All(test => test.TestName != property.Name))
        {
            return;
        }

        if (property.Value is { Length: > 0 } group)
        {
            ABTestService.SetUserGroups((property.Name, group));
        }
        else
        {
            ABTestService.RemoveUserFromTests(property.Name);
        }
    }
}
