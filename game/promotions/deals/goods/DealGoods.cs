using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Lays out all that a purchase gives besides its coins, each thing on a card of its own.</summary>
/// <param name="size">The most that a card takes; where there are many, they are narrower.</param>
/// <param name="columns">So many lie side by side.</param>
public sealed class DealGoods(Vector2 size, int columns) : ReloadableComponent, ITransactionDependent
{
    private string transactionId = "";

    /// <summary>Hears on which card the player clicks.</summary>
    public event Action<SceneNode, string>? Clicked;

    /// <summary>In their order.</summary>
    public IReadOnlyList<GoodsCard> Cards { get; private set; } = [];

    public void SetTransactionId(string value) => transactionId = value;

    public override Task<bool> ReloadComponentAsync()
    {
        foreach (var card in Cards)
        {
            card.Node.DestroyNow();
        }

        var products = PromoManager.ProductInfoDelegate.GetTransactionProductIds(transactionId).Where(product => product != ProductIds.Coins).ToArray();
        Cards = [.. products.Select(Create)];
        LayOut();
        IsReady = true;
        return Task.FromResult(true);
    }

    private GoodsCard Create(string product)
    {
        var card = GoodsCard.Create(product, transactionId, size);
        Node.Add(card);
        card.GetComponent<Button>()!.Clicked += () => Clicked?.Invoke(card, product);
        return card.GetComponent<GoodsCard>()!;
    }

    private void LayOut()
    {
        const float Gap = 12;
        var rows = Cards.Chunk(columns).ToArray();
        var width = Math.Min(size.X, (Node.Rect.Rect.Width + Gap) / Math.Min(columns, Math.Max(1, Cards.Count)) - Gap);
        for (var row = 0; row < rows.Length; row++)
        {
            for (var i = 0; i < rows[row].Length; i++)
            {
                var place = rows[row][i].Node.Rect;
                place.SizeDelta = new(width, size.Y);
                place.AnchoredPosition = new((i - (rows[row].Length - 1) / 2f) * (width + Gap), ((rows.Length - 1) / 2f - row) * (size.Y + Gap));
            }
        }
    }
}
