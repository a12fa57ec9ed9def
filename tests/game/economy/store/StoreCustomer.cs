using Korvelin.Persistence;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

/// <summary>Answers the store's question, as player or tester.</summary>
internal sealed class StoreCustomer(HeadlessGame game)
{
    /// <param name="open">Opens the game, with all of its services.</param>
    public void Start(Action open)
    {
        open();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted && EconomyWrapper.AreProductsRegistered);
    }

    /// <summary>He can pay whatever the store asks.</summary>
    public static void FillPurse() => new Purse(PersistenceService.Implementation).Amount = Purse.Largest;

    /// <summary>The store then offers what testers need.</summary>
    public void ShowTools()
    {
        Player.Tap(KeyCode.F2);
        game.Step(2);
        Player.Tap(KeyCode.Escape);
        game.Step(2);
    }

    public void AwaitQuestion()
    {
        game.StepUntil(() => Find("Buy") is { IsOperable: true });
        game.Pass(0.5);
    }

    public void Answer(string answer)
    {
        Player.Click(Find(answer)!.Node);
        game.StepUntil(() => Find("Buy") is null);
    }

    private static Button? Find(string text) =>
        Application.Scenes.FindNode("Purchase")?.GetComponentsInChildren<Button>().Find(button => button.Node.GetComponentInChildren<Label>()?.Text.Equals(text, StringComparison.OrdinalIgnoreCase) ?? false);
}
