using Korvelin.Localization;

namespace Korvelin.Rackmoor.Promos;

public sealed class RKMPromoLocalizationDelegate : LocalizationDelegate
{
    public override string GetLocalizedString(string localizationTag) => LocalizationService.GetLocalizedText(localizationTag);
}
