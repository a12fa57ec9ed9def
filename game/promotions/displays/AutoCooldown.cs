namespace Korvelin.PromoSystem;

/// <summary>The pause after an offer that opened by itself. It goes on after a restart of the game.</summary>
internal sealed class AutoCooldown(PromotionComponent component)
{
    public long SecondsLeft =>
        PromoManager.LoadFromPromoSystemDomain<long>(component.promotionComponentName, out var closed) ? Math.Max(0, closed + component.autoCooldownSeconds - PromoManager.CurrentTimestamp) : 0;

    public void Begin() => PromoManager.SaveInPromoSystemDomain(component.promotionComponentName, PromoManager.CurrentTimestamp);
}
