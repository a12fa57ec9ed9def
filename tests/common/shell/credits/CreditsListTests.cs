/*
 * Fills a credits list with members of mixed roles and scrolls through its rows, checking that
 * each role gets a single heading with its members below. The whole game is loaded first, and the
 * list is filled either before or after it enters the scene.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class CreditsListTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EachRoleHasOneHeadingHoweverFarOneScrolls(bool isFilledFirst)
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        var list = new CreditsListAdapter();
        CreditsTeamEntity[] team = [Create("Baloo 2", "credits_fonts"), Create("Bells", "credits_sounds"), Create("Cairo", "credits_fonts"), Create(new('w', 200), "credits_fonts")];
        if (isFilledFirst)
        {
            list.Setup(team);
        }

        new SceneNode("Screen", Place.Fill()) { new Canvas(), new SceneNode("List", Place.Centre(600, 90)) { list } }.Enter();
        game.Step();
        if (!isFilledFirst)
        {
            list.Setup(team);
        }

        var seen = new List<string>();
        for (var i = 0; i < list.ItemsCount; i++)
        {
            // The list is just 90 high, so each row is brought into view, and given a frame,
            // before FindVisible looks for it.
            list.JumpToItem(i);
            game.Step();
            var row = list.FindVisible(i)!.Root;
            // Eleven letters of the type name suffice to tell a heading, "CreditsCate", from a
            // member, "CreditsList".
            seen.Add($"{row.GetComponent<BaseCreditsListCell>()!.GetType().Name[..11]} {row.GetComponentInChildren<Label>()!.Text}");
        }

        // Four members and two headings make six rows. Roles keep the order in which they first
        // appear, so Cairo moves up before Bells.
        Assert.Equal(["CreditsCate Fonts", "CreditsList Baloo 2", "CreditsList Cairo", $"CreditsList {new string('w', 200)}", "CreditsCate Sounds", "CreditsList Bells"], seen);
    }

    private static CreditsTeamEntity Create(string name, string role) => new() { Name = name, Role = role };
}
