/*
 * Builds the scene that shows a change of league from a TournamentResult. Compose lays out the
 * badge row and the stage, hands both to a LeaguesPopup along with the badges, and then stacks the
 * screen from back to front. ComposePlace and ComposeLeague fill the left and right podiums, with
 * Text and Show as the small factories they share. Promoted alone picks between the festive and
 * the plain variant throughout.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the league's popup is composed: three podiums in a hall, and the badges that slide over the middle one.</summary>
internal static class LeaguesPopupLook
{
    /// <summary>
    /// Distance of the side podiums from the middle: the rank stands at -594, the league at +594.
    /// </summary>
    private const float Side = 594;

    private static readonly TextStyle Result = TextStyles.Heading(58, Color.Hex("#FFE37A"), Color.Hex("#5A2406")) with { LowerColor = Color.Hex("#FFB21E") };
    private static readonly TextStyle Fallen = TextStyles.Heading(54, Color.White, Color.Hex("#2A1A80"));
    private static readonly TextStyle OnGold = TextStyles.Heading(40, Color.White, Color.Hex("#9A4A06"));
    private static readonly TextStyle OnViolet = TextStyles.Heading(36, Color.White, Color.Hex("#2A1A80"));

    public static SceneNode Compose(TournamentResult result)
    {
        var leagues = LeagueData.Values.Items;
        // Badge i sits i badge widths along the row, so the third is at 2 * BadgeWidth, and moving
        // the row moves them all together.
        var badges = leagues.Select((league, i) => LeagueBadgeUI.Create(league, i * LeagueBadgeUI.BadgeWidth)).ToArray();
        for (var i = 0; i < badges.Length; i++)
        {
            // Leagues up to and including result.League wear the ribbon: with that league at index
            // 2, badges 0, 1 and 2 have it. NextLeague plays no part here, even after a promotion.
            badges[i].SetRibbonVisible(i <= LeagueData.Values.IndexOf(result.League));
        }

        var next = result.NextLeague.nameLocalizedKey.Localize();
        var row = new SceneNode("Badges", Place.Centre(0, 0, 0, 128)) { badges.Select(badge => badge.Node) };
        var stage = new SceneNode("Stage", Place.Fill())
        {
            new SceneNode("Podium", Place.Centre(396, 192, 0, -108)) { Show(Podium.Gold) },
            new SceneNode("Laurel", Place.Centre(440, 440, 0, 140)) { Show(Icons.Laurel) },
            row,
            Text(next, OnGold, Place.Centre(330, 54, 0, -162)),
            ComposePlace(result),
            ComposeLeague(result),
            Text(
                (result.Promoted ? LocalizationKeys.LEAGUES_POPUP_RESULT_PROMOTION : LocalizationKeys.LEAGUES_POPUP_RESULT_DEMOTION).FormatLocalized(next),
                result.Promoted ? Result : Fallen,
                Place.Centre(1100, 80, 0, -256)),
        };
        // The button needs popup.ClosePopup and the popup needs a button, so the popup is made
        // first with a null one. The next line fills it in, which must happen before okButton is
        // added to the screen.
        var popup = new LeaguesPopup { leagueBadges = badges, scrollRect = row.Rect, stage = stage, okButton = null! };
        popup.okButton = GameButton.Create(LocalizationKeys.WORLDTOUR_POPUP_OK_BUTTON, ButtonColor.Green, popup.ClosePopup, Place.Centre(320, 100, 0, -362));
        var screen = new SceneNode("LeaguesPopup", Place.Fill()) { new Canvas(), new KVCanvasScaler(), new CanvasGroup(), popup, new SceneNode("Hall", Place.Fill()) { new Image { Picture = Hall.Blue } } };
        if (result.Promoted)
        {
            // Rays and glow go in before the stage, so that they stay behind the podiums and
            // badges.
            screen.Add(new SceneNode("Rays", Place.Centre(1240, 1240, 0, 118)) { new TurningRays { Color = Color.Hex("#FFC93A").WithAlpha(0.8f), Cover = 0.4f } });
            screen.Add(new SceneNode("Light", Place.Centre(620, 620, 0, 118)) { Show(new SoftGlow(Color.Hex("#FFE9A0"))) });
        }

        screen.Add(stage);
        screen.Add(popup.okButton);
        screen.Add(Ribbon.Create(LocalizationKeys.TOURNAMENTS_POPUP_TOURNAMENTFINISHED.Localize(), Place.At(0.5f, 1, 640, 84, 0, -26)));
        if (result.Promoted)
        {
            // Promoted is checked a second time because the paper has to be added last, to fall in
            // front of the stage, button and ribbon.
            screen.Add(new SceneNode("Paper", Place.At(0.5f, 1, 0, 0, 0, 30)) { new ParticleSystem { Effect = Confetti.Rain(900, 26) }, new ParticleGraphic() });
        }

        return screen;
    }

    /// <summary>Who goes up gets a cup.</summary>
    private static SceneNode ComposePlace(TournamentResult result)
    {
        // On the cup the number is small; without a cup it is set large and stands alone on the
        // podium.
        var place = $"{result.Position}";
        return new("Rank", Place.Centre(0, 0, -Side))
        {
            new SceneNode("Podium", Place.Centre(300, 160, 0, -120)) { Show(Podium.Violet) },
            result.Promoted
                ? new("Cup", Place.Centre(310, 310, 0, 50)) { Show(Icons.Cup), Text(place, TextStyles.Heading(74, Color.White, Color.Hex("#A3520A")), Place.Centre(92, 92, 0, 53)) }
                : Text(place, TextStyles.Heading(150, Color.White, Color.Hex("#2A1A80")), Place.Centre(280, 200, 0, 0)),
            Text(LocalizationKeys.LEAGUES_POPUP_RANK.FormatLocalized(result.Position), OnViolet, Place.Centre(250, 50, 0, -170)),
        };
    }

    /// <summary>Where he goes, once more in small, with an arrow.</summary>
    private static SceneNode ComposeLeague(TournamentResult result) => new("League", Place.Centre(0, 0, Side))
    {
        new SceneNode("Podium", Place.Centre(300, 160, 0, -120)) { Show(Podium.Violet) },
        new SceneNode("Badge", Place.Centre(200, 200, 0, 4)) { Show(result.NextLeague.Icon) },
        new SceneNode("Arrow", Place.Centre(92, 92, 84, -52)) { Show(result.Promoted ? Icons.Rise : Icons.Fall) },
        Text((result.Promoted ? LocalizationKeys.TOURNAMENTS_PROMOTION_ZONE : LocalizationKeys.TOURNAMENTS_DEMOTION_ZONE).Localize(), OnViolet, Place.Centre(250, 50, 0, -170)),
    };

    private static SceneNode Text(string text, TextStyle style, RectTransform place) => new("Text", place) { new Label { Text = text, Style = style, MinSize = 20 } };

    private static Image Show(Picture picture) => new() { Picture = picture, IsHitTarget = false };
}
