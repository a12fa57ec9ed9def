using Korvelin.PromoSystemFetchablesSupport;
using Korvelin.Rackmoor.Shop;

namespace Rackmoor;

/// <summary>Does something with offers.</summary>
public sealed class OfferCommand(string caption, Action execute) : Command
{
    public override string Description => caption;

    public override void Execute() => execute();
}

/// <summary>A page with all offers. Each has one of its own, and tells how it stands.</summary>
public sealed class OffersCommandNode : CommandNode
{
    public override List<CommandNode> Nodes
    {
        get
        {
            nodes.Clear();
            nodes.AddRange(PromoSystem.Instance.Offers.Select(offer => new CommandNode
            {
                Parent = this,
                description = Describe(offer),
                commands =
                [
                    new OfferCommand("Begin", () => offer.SetOfferState(OfferState.Active, offer.CurrentTimestamp)),
                    new OfferCommand("End", offer.Kill),
                    new OfferCommand("Forget", () => PromoSystem.Instance.Forget(offer)),
                ],
            }));
            return nodes;
        }
    }

    private static string Describe(Offer offer)
    {
        var state = !offer.IsEnabled ? "Off" : offer.IsInterrupted ? "Interrupted" : $"{offer.OfferState}";
        return $"{offer.Config.OfferName}: {state}{(offer.TimeOfNextChange is > 0 and var next ? $" until {WallClock.ToDate(next):yyyy-MM-dd HH:mm}" : "")}";
    }
}

/// <summary>A page with all events that an offer waits for.</summary>
public sealed class PublishEventCommandNode : CommandNode
{
    public override List<Command> Commands
    {
        get
        {
            commands.Clear();
            commands.AddRange(PromoSystem.Instance.Offers.SelectMany(offer => offer.Config.Triggers).SelectMany(trigger => trigger.Events).Distinct().Order()
                .Select(name => new OfferCommand(name, () => PromoManager.Publish(name))));
            return commands;
        }
    }
}

/// <summary>The next card that is asked for doesn't come.</summary>
public sealed class LoseLayoutCommand : Command
{
    public override void Execute() => (PromoManager.DeliveryDelegate as FetchablesDeliveryDelegate)?.LosesNextLayout = true;
}

/// <summary>The next shop that opens doesn't find its city's look.</summary>
public sealed class LoseShopLookCommand : Command
{
    public override void Execute() => RKMShopSettings.Instance?.LosesNextLook = true;
}
