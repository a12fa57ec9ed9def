using Korvelin.PromoSystem;

namespace Rackmoor.Scenes;

/// <summary>The offers that are tried, and how one leads to the other.</summary>
internal sealed class SimulationSystem
{
    /// <param name="offers">They live already.</param>
    public SimulationSystem(IEnumerable<Offer> offers)
    {
        Names = [.. offers.Select(offer => offer.Config.OfferName)];
        var configs = offers.Select(offer => offer.Config).ToArray();
        KnownEvents = [.. configs.SelectMany(config => config.Triggers).SelectMany(trigger => trigger.OnActivateEvents.Value.Concat(trigger.Events)).Distinct()];
        Links =
        [
            .. from source in configs from target in configs
               from cause in source.Triggers from effect in target.Triggers.OfType<TriggerOnEventConfig>()
               let matched = cause.OnActivateEvents.Value.Intersect(effect.ActivationEventInfo.EventsNames).ToArray()
               where matched.Length > 0
               select new SimulationLink(source.OfferName, target.OfferName, matched),
        ];
    }

    public string[] Names { get; }

    /// <summary>Those that an offer waits for, or publishes.</summary>
    public string[] KnownEvents { get; }

    public SimulationLink[] Links { get; }

    /// <summary>It may have been forgotten, and begun anew.</summary>
    public static Offer? Find(string name) => PromoSystem.Instance.GetOffer(name);
}

/// <summary>A trigger of one offer that leads to a trigger of another, or of its own.</summary>
/// <param name="Source">The offer whose trigger publishes the events.</param>
/// <param name="Target">The one whose trigger waits for them.</param>
/// <param name="MatchedEvents">Their names.</param>
internal sealed record SimulationLink(string Source, string Target, string[] MatchedEvents);
