using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>A tournament that has been running for a while, with the player somewhere in it.</summary>
public abstract class TournamentScene : TestScene
{
    protected static TournamentsService Service => TournamentsService.Instance;

    protected void Begin(Func<TournamentData> type, Func<LeagueData> league, int rank)
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("hold a tournament", () =>
        {
            StateIdentifier.SagaMapState.Enter();
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(14);
            Service.Begin();
            LeaguesService.Instance.SetCurrentLeagueData(league());
            Service.ScheduleNewTournament(type());
            var tournament = Service.CurrentTournament!;
            tournament.SetTime(Service.Now.AddHours(-16), Service.Now.AddHours(7.7));
            tournament.OrderParticipantsByScore();
            tournament.LocalPlayer.SetScore(tournament.Bots.ElementAt(rank - 1).Score);
            tournament.OrderParticipantsByScore();
        });
    }
}

/// <summary>A tournament ends, and the player goes into another league.</summary>
public abstract class TournamentEndScene : TournamentScene
{
    protected void End(Func<LeagueData> league, int? rank)
    {
        Begin(() => TournamentData.ProPotters, league, 4);
        Do("it is over in a second", () =>
        {
            var tournament = Service.CurrentTournament!;
            tournament.LocalPlayer.SetScore(rank is { } place ? Service.GetFinalScoreFromBotAtRank(place) : 1);
            tournament.SetTime(tournament.StartDate, Service.Now.AddSeconds(1));
        });
        Until("he reads that it is over", StateIdentifier.TournamentPopupState.IsFocused);
        Do("close the leaderboard", () => StateIdentifier.TournamentPopupState.Exit());
        Until("he sees his new league", StateIdentifier.LeaguesPopupState.IsFocused);
    }
}

public sealed class PromotionScene : TournamentEndScene
{
    protected override void Build() => End(() => LeagueData.Bronze, 1);
}

public sealed class TopPromotionScene : TournamentEndScene
{
    protected override void Build() => End(() => LeagueData.Diamond, 4);
}

public sealed class DemotionScene : TournamentEndScene
{
    protected override void Build() => End(() => LeagueData.Emerald, null);
}

/// <summary>Before the player has won enough levels.</summary>
public sealed class TournamentLockedScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("show the button", () =>
        {
            StateIdentifier.SagaMapState.Enter();
            Add(TournamentButton.Create(Place.At(0, 0, 130, 166, 36, 190)));
        });
        Do("press it", StateIdentifier.TournamentPopupState.Enter);
        Until("he reads what opens it", StateIdentifier.TournamentPopupState.IsFocused);
    }
}

/// <summary>The button on the map, with the bubble that tells of a robot.</summary>
public sealed class TournamentButtonScene : TournamentScene
{
    protected override void Build()
    {
        Begin(() => TournamentData.StarRush, () => LeagueData.Emerald, 3);
        Do("show the button", () =>
        {
            Service.CurrentTournament!.LocalPlayer.CheckPositionChanges();
            Add(TournamentButton.Create(Place.At(0, 0, 130, 166, 36, 190)));
            Add(TournamentSurpassMessage.Create(Place.At(0, 0, 300, 96, 180, 226)));
        });
        Do("let some robots pass", () => Service.CurrentTournament!.LocalPlayer.AddScore(-2));
        Until("a second has passed", () => Service.CurrentTournament!.LocalPlayer.WasSurpassedInTheLastHour);
    }
}

public sealed class TournamentIntroductionScene : TournamentScene
{
    protected override void Build()
    {
        Begin(() => TournamentData.LevelRace, () => LeagueData.Bronze, 3);
        Do("tell what it is", StateIdentifier.TournamentsIntroductionPopupState.Enter);
        Until("he reads it", StateIdentifier.TournamentsIntroductionPopupState.IsFocused);
    }
}

public sealed class LeaderboardScene : TournamentScene
{
    protected override void Build()
    {
        Begin(() => TournamentData.PoolKing, () => LeagueData.Silver, 4);
        Do("open the leaderboard", StateIdentifier.TournamentPopupState.Enter);
        Until("it is there", StateIdentifier.TournamentPopupState.IsFocused);
        Until("he can use it", () => FindRow(3).Box.GetComponent<Button>()!.IsOperable);
        Do("ask for the third prize", () => Player.Click(FindRow(3).Box));
        Do("climb two places", () => Popup.GetInstance<TournamentPopup>(StateIdentifier.TournamentPopupState)!.AnimatePlayerSurpassing());
        Do("look at the last places", () => Popup.GetInstance<TournamentPopup>(StateIdentifier.TournamentPopupState)!.participantsScrollRect!.JumpToItem(50));
        Do("it is over in a second", () => Service.CurrentTournament!.SetTime(Service.Now.AddDays(-1), Service.Now.AddSeconds(1)));
        Until("it is over", () => Service.CurrentTournament!.IsFinished);
    }

    private static TournamentParticipantUI FindRow(int position) =>
        StateIdentifier.TournamentPopupState.StateSceneNode!.GetComponentsInChildren<TournamentParticipantUI>().First(row => row.Standing.Position == position);
}

public sealed class LeaderboardBelowScene : TournamentScene
{
    protected override void Build()
    {
        Begin(() => TournamentData.LevelRace, () => LeagueData.Gold, 39);
        Do("open the leaderboard", StateIdentifier.TournamentPopupState.Enter);
        Until("it is there", StateIdentifier.TournamentPopupState.IsFocused);
        var isDown = false;
        Do("look through it", () =>
        {
            var list = Popup.GetInstance<TournamentPopup>(StateIdentifier.TournamentPopupState)!.participantsScrollRect!;
            list.ScrollToItem(0, 2, done: () => list.ScrollToItem(51, 3, done: () => isDown = true));
        });
        Until("the last one is there", () => isDown);
    }
}

public sealed class TournamentRulesScene : TournamentScene
{
    protected override void Build()
    {
        Begin(() => TournamentData.ProPotters, () => LeagueData.Gold, 39);
        Do("open the rules", StateIdentifier.TournamentRulesPopup.Enter);
        Until("they are there", StateIdentifier.TournamentRulesPopup.IsFocused);
    }
}
