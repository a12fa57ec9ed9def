/*
 * Supplies promotions with localized text from the game's own tables. A tag is looked up directly
 * through LocalizationService, whereas a time component arrives as a number already written as
 * text and is put into the localized pattern of its unit. No state is kept between calls.
 */
using Korvelin.Localization;

namespace Korvelin.Rackmoor.Promos;

public sealed class RKMPromoLocalizationDelegate : LocalizationDelegate
{
    public override string GetLocalizedString(string localizationTag) => LocalizationService.GetLocalizedText(localizationTag);

    public override string ReplaceTimeStringWeeksComponent(string weeks) => LocalizationKeys.TIME_WEEK_TEXT.FormatLocalized(weeks);

    public override string ReplaceTimeStringDaysComponent(string days) => LocalizationKeys.TIME_DAY_TEXT.FormatLocalized(days);

    public override string ReplaceTimeStringHoursComponent(string hours) => LocalizationKeys.TIME_HOUR_TEXT.FormatLocalized(hours);

    public override string ReplaceTimeStringMinutesComponent(string minutes) => LocalizationKeys.TIME_MINUTE_SINGLE_TEXT.FormatLocalized(minutes);

    public override string ReplaceTimeStringSecondsComponent(string seconds) => LocalizationKeys.TIME_SECOND_SINGLE_TEXT.FormatLocalized(seconds);
}
