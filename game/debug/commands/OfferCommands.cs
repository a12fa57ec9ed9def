using Korvelin.PromoSystemFetchablesSupport;
using Korvelin.Rackmoor.Shop;

namespace Rackmoor;

public sealed class EndOfferCommand : Command
{
    public required Offer offer;

    public override string Description => $"End {offer.Config.OfferName}";

    public override void Execute() => offer.Kill();
}

/// <summary>One for each offer that runs.</summary>
public sealed class EndOfferCommandNode : CommandNode
{
    public override List<Command> Commands
    {
        get
        {
            commands.Clear();
            commands.AddRange(PromoSystem.Instance.ActiveOffers.Select(offer => new EndOfferCommand { offer = offer }));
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
