using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>
/// Gives the player what the operators send, or takes it. It comes in the middle of a sync that may replace all that he has, now
/// or when he has been asked: until that is settled it waits in the wallet's file, also from one game to the next.
/// </summary>
public sealed class RackmoorHoldryMessageHandler(IChangeableWallet wallet) : IHoldryMessagesHandler
{
    private static readonly TransactionContext Context = new("back_office");

    public void ProcessHoldryMessages(List<Dictionary<string, object?>> messages, string? batch) => wallet.AddParcel(Json.Serialize(messages), batch);

    /// <summary>Applies all that waits: each batch as a whole or, when something in it is wrong, not at all.</summary>
    public void OpenParcels()
    {
        foreach (var (id, content) in wallet.Parcels)
        {
            try
            {
                var messages = ((List<object?>)Json.Deserialize(content)!).Select(MessageData.Read).ToArray();
                PlayerDataService.Instance.SaveTogether(() => Open(id, messages));
            }
            catch (FormatException e)
            {
                Application.Log.Warning($"A message of the operators is dropped: {e.Message}");
                wallet.OpenParcel(id, [], [], out _);
            }
        }
    }

    private void Open(string parcel, MessageData[] messages)
    {
        Array.ForEach(messages, AddInfiniteLives);
        var changes = messages.Where(message => message.Item.TextId != ProductIds.InfiniteLives).ToLookup(message => message.Action, message => message.GetAmount());
        if (changes[MessageData.Remove].Any(debit => debit.Product.TextId == ProductIds.Life) && LivesService.Instance.IsFull)
        {
            PlayerDataService.Instance.PlayerData.MetaGame.LivesServiceData.SetLastLifeChangeTime();
        }

        if (wallet.OpenParcel(parcel, changes[MessageData.Remove], changes[MessageData.Add], out var applied))
        {
            foreach (var change in applied.Where(change => change.DeltaAmount != 0))
            {
                ProductReports.OnChanged(change, Context);
            }
        }

        LivesService.Instance.UpdateUI();
    }

    /// <summary>The time runs at once: nothing of it gets into the wallet.</summary>
    private void AddInfiniteLives(MessageData message)
    {
        if (message.Item.TextId != ProductIds.InfiniteLives)
        {
            return;
        }

        if (message.Action == MessageData.Add)
        {
            ProductReports.OnChanged(new LocalProductAmountChange(message.Item, 0, message.Delta), Context);
        }

        LivesService.Instance.AddInfiniteLives(message.Delta);
    }
}
