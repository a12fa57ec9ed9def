/*
 * Searches offer configs for mistakes and yields a sentence for each one found, so an empty result
 * means that none was noticed. Find chains four searches: FindIn looks at one offer at a time,
 * while the others compare offers or follow events from one to another. Nothing is kept between
 * calls, and the work is done only while the result is enumerated.
 */
using Korvelin.PromoSystem;

namespace Tests.Game.Promotions;

/// <summary>Slips of a designer that the game itself can't see: it would show an offer wrongly, or never.</summary>
internal static class OfferSlips
{
    /// <summary>
    /// In seconds, like DeltaTime: 3599 is reported, 3600 is not.
    /// </summary>
    private const int Hour = 3600;

    /// <param name="offers">All of them: some must not meet.</param>
    public static IEnumerable<string> Find(IReadOnlyCollection<OfferConfig> offers) =>
        offers.SelectMany(FindIn).Concat(FindUnknownEvents(offers)).Concat(FindRings(offers)).Concat(FindTwins(offers));

    /// <summary>
    /// Goes on after a finding, so one offer can yield several sentences.
    /// </summary>
    private static IEnumerable<string> FindIn(OfferConfig offer)
    {
        var triggers = offer.Triggers.ToArray();
        if (triggers.OfType<TriggerOnDeltaTimeConfig>().Any(trigger => trigger.DeltaTime < Hour))
        {
            yield return $"{offer.OfferName}: a span is under an hour";
        }

        // A negative EndDate counts as no end at all. An end equal to the start is reported too,
        // as no time would be left between them.
        if (offer.EndDate >= 0 && offer.EndDate <= offer.StartDate)
        {
            yield return $"{offer.OfferName}: it ends before it starts";
        }

        if (offer.ResumeTriggerConfig is not null && offer.InterruptTriggerConfig is null)
        {
            yield return $"{offer.OfferName}: nothing interrupts what is to resume";
        }

        // A card knows its purchases as "transaction" and "transaction_2", and its buttons as "buy" and "buy_2".
        foreach (var action in offer.ActionConfigs.Value.Where(action => action.MethodName == "Purchase"))
        {
            // "buy_2" is looked up as "transaction_2". A card without that entry falls back to the
            // button's own parameter and so counts as agreeing.
            var shown = offer.DisplayConfigs.Value.Select(display => display.setsData.GetValueOrDefault(action.ActionId.Replace("buy", "transaction"), action.Parameter));
            if (shown.FirstOrDefault(transaction => !action.Parameter.Equals(transaction)) is { } other)
            {
                yield return $"{offer.OfferName}: a card shows {other}, but its button buys {action.Parameter}";
            }
        }

        // An offer comes again if its badge can end and nothing holds it to a single start: no
        // start trigger, or one whose MaxActivations is anything but 1.
        var comesAgain = offer is { BadgeEndTriggerConfig: not null, StartTriggerConfig: null or { MaxActivations: not 1 } };
        if (comesAgain && offer.ActionConfigs.Value.FirstOrDefault(action => action.ActionLimit > 0 && !action.LimitKillsOffer) is { } limited)
        {
            yield return $"{offer.OfferName}: it comes again, and then {limited.ActionId} can't be pressed";
        }
    }

    private static IEnumerable<string> FindUnknownEvents(IReadOnlyCollection<OfferConfig> offers)
    {
        // An event counts as known if the game publishes it or if a trigger of any offer does when
        // it activates.
        var known = Rackmoor.PromoEventLayer.EventNames.Concat(offers.SelectMany(offer => offer.Triggers).SelectMany(trigger => trigger.OnActivateEvents.Value)).ToHashSet();
        return from offer in offers from trigger in offer.Triggers from name in trigger.Events where !known.Contains(WithoutNumber(name)) && !IsOfAnOffer(name) select $"{offer.OfferName}: nobody publishes {name}";

        // Split at the first underscore only, so "ActionSuccess_41_infinite_lives_6h" keeps the
        // offer's name whole. More may follow that name, hence StartsWith.
        bool IsOfAnOffer(string name) => name.Split('_', 2) is [var what, var whose]
            && what is "ActionSuccess" or "ActionFailure" or "ActionLimitReached" or "DisplayGotDismissed" or "DismissDisplays"
            && offers.Any(offer => whose.StartsWith(offer.OfferName, StringComparison.Ordinal));
    }

    /// <summary>Events of triggers that lead back to themselves.</summary>
    private static IEnumerable<string> FindRings(IReadOnlyCollection<OfferConfig> offers)
    {
        // Maps an event to those published in answer to it. A lookup gives an empty sequence for
        // an unknown key, which is where a chain ends.
        var calls = (from offer in offers from trigger in offer.Triggers from heard in trigger.Events from told in trigger.OnActivateEvents.Value select (heard, told)).ToLookup(call => call.heard, call => call.told);
        // Each event on a ring is reported: if A calls B and B calls A, there are two sentences.
        return calls.Select(call => call.Key).Where(start => Reaches(start, start, [])).Select(name => $"{name} leads to itself");

        // The set stops the search in rings that the start only leads into: from X to A, to B and
        // back to A, the second A is not followed, and X is not reported.
        bool Reaches(string from, string to, HashSet<string> seen) => calls[from].Any(next => next == to || (seen.Add(next) && Reaches(next, to, seen)));
    }

    private static IEnumerable<string> FindTwins(IReadOnlyCollection<OfferConfig> offers)
    {
        foreach (var same in offers.GroupBy(offer => offer.OfferName).Where(same => same.Count() > 1))
        {
            yield return $"{same.Key}: two offers have this name";
        }

        var places = from offer in offers from display in offer.DisplayConfigs.Value group offer by (display.Type, offer.OfferType, offer.OfferPriority.Value);
        // Distinct, because an offer with two displays of one type is in the group twice and does
        // not compete with itself.
        foreach (var same in places.Where(same => same.Distinct().Count() > 1))
        {
            yield return $"{string.Join(" and ", same.Select(offer => offer.OfferName))}: one place, one badgePriority";
        }
    }

    /// <summary>"ON_LEVEL_WON_8_EVENT" comes with "ON_LEVEL_WON_EVENT".</summary>
    private static string WithoutNumber(string name) => string.Join('_', name.Split('_').Where(part => !int.TryParse(part, out _)));
}
