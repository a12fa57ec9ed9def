/*
 * Turns a setter's name, a target and an untyped value into a typed call on a part of a card. The
 * table holds one delegate for each name, built by For, which checks both types before it calls;
 * Set looks the name up and throws when it is missing or the delegate refuses. PromoSetComponent
 * and DataAccessComponent call Set before they reload the part, because most setters only store a
 * value that the reload then shows.
 */
using System.Collections.Frozen;
using Rackmoor;

namespace Korvelin.PromoSystem;

/// <summary>All that an offer's file can set on a card.</summary>
public static class PromoSetters
{
    /// <summary>
    /// These keys must match the names in the offer data, so renaming a method used in nameof also
    /// changes the name that data has to use. An entry for a base type or interface serves whatever
    /// derives from it: SetAssetName reaches pictures, blueprints and materials alike.
    /// </summary>
    private static readonly FrozenDictionary<string, Func<object, object?, bool>> Known = new Dictionary<string, Func<object, object?, bool>>
    {
        ["SetActive"] = For<SceneNode, bool>((node, value) => node.IsActive = value),
        [nameof(ActionComponent.SetActionId)] = For<ActionComponent, string>((action, value) => action.SetActionId(value)),
        [nameof(ActionComponent.SetIsInteractable)] = For<ActionComponent, bool>((action, value) => action.SetIsInteractable(value)),
        [nameof(LocalizedTextComponent.SetBaseTag)] = For<LocalizedTextComponent, string>((text, value) => text.SetBaseTag(value)),
        [nameof(LocalizedTextComponent.SetFormattedString)] = For<LocalizedTextComponent, string>((text, value) => text.SetFormattedString(value)),
        [nameof(RKMProductTextComponent.SetProductId)] = For<RKMProductTextComponent, string>((text, value) => text.SetProductId(value)),
        [nameof(ITransactionDependent.SetTransactionId)] = For<ITransactionDependent, string>((text, value) => text.SetTransactionId(value)),
        [nameof(BaseCueUIFrame.SetCue)] = For<BaseCueUIFrame, string>((card, value) => card.SetCue(value)),
        [nameof(INamedAsset.SetAssetName)] = For<INamedAsset, string>((asset, value) => asset.SetAssetName(value)),
        [nameof(ImageColorComponent.SetColorValues)] = For<ImageColorComponent, string>((image, value) => image.SetColorValues(value)),
        [nameof(CompositeGlyphTextComponent.SetCompositeTag)] = For<CompositeGlyphTextComponent, string>((text, value) => text.SetCompositeTag(value)),
        [nameof(SetInactiveComponent.SetShouldDeactivate)] = For<SetInactiveComponent, bool>((part, value) => part.SetShouldDeactivate(value)),
    }.ToFrozenDictionary();

    /// <exception cref="ArgumentException">There is no such setter, or not for this part of a card and such a value.</exception>
    public static void Set(string method, object target, object? value)
    {
        if (!Known.TryGetValue(method, out var set) || !set(target, value))
        {
            throw new ArgumentException($"{target} has no {method} for {value ?? "nothing"}.");
        }
    }

    private static Func<object, object?, bool> For<TTarget, TValue>(Action<TTarget, TValue> set) => (target, value) =>
    {
        // The value is matched by type and not converted: SetActive with the text "true" gives
        // false here, and Set throws. Null matches no type, so it is refused too.
        if (target is not TTarget its || value is not TValue given)
        {
            return false;
        }

        set(its, given);
        return true;
    };
}
