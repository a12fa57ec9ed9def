using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Lays out what a purchase gives, each thing on a card of its own.</summary>
/// <param name="size">The most that a card takes; where there are many, they are smaller.</param>
/// <param name="columns">At most so many lie side by side.</param>
/// <param name="hasCoins">On: they have a row of their own, before all else. Off: they are shown elsewhere.</param>
public sealed class DealGoods(Vector2 size, int columns, bool hasCoins) : ReloadableComponent, ITransactionDependent
{
    private const float Gap = 12;

    private string transactionId = "";

    /// <summary>Of the cards.</summary>
    public CardFace Face { get; init; } = CardFace.Blue;

    /// <summary>Hears on which card the player clicks.</summary>
    public event Action<SceneNode, string>? Clicked;

    /// <summary>The cards lie there.</summary>
    public event Action? Laid;

    /// <summary>In their order.</summary>
    public IReadOnlyList<GoodsCard> Cards { get; private set; } = [];

    public void SetTransactionId(string value) => transactionId = value;

    public override Task<bool> ReloadComponentAsync()
    {
        foreach (var card in Cards)
        {
            card.Node.DestroyNow();
        }

        var cards = new List<GoodsCard>();
        var rows = FindRows();
        var (room, height) = (Node.Rect.Rect.Size, Math.Min(size.Y, (Node.Rect.Rect.Height + Gap) / rows.Length - Gap));
        for (var row = 0; row < rows.Length; row++)
        {
            var width = Math.Min(size.X, (room.X + Gap) / rows[row].Length - Gap);
            for (var i = 0; i < rows[row].Length; i++)
            {
                var place = Place.Centre(width, height, (i - (rows[row].Length - 1) / 2f) * (width + Gap), ((rows.Length - 1) / 2f - row) * (height + Gap));
                cards.Add(Create(rows[row][i], place));
            }
        }

        Cards = cards;
        IsReady = true;
        Laid?.Invoke();
        return Task.FromResult(true);
    }

    /// <summary>As even as possible: five things lie in rows of three and two.</summary>
    private string[][] FindRows()
    {
        var all = PromoManager.ProductInfoDelegate.GetTransactionProductIds(transactionId);
        var others = all.Where(product => product != ProductIds.Coins).ToArray();
        var rows = others.Chunk(Math.Max(1, (others.Length + GetRows(others.Length) - 1) / GetRows(others.Length)));
        return hasCoins && all.Contains(ProductIds.Coins) ? [[ProductIds.Coins], .. rows] : [.. rows];
    }

    private int GetRows(int count) => Math.Max(1, (count + columns - 1) / columns);

    private GoodsCard Create(string product, RectTransform place)
    {
        var card = GoodsCard.Create(product, transactionId, Face, place);
        Node.Add(card);
        card.GetComponent<Button>()!.Clicked += () => Clicked?.Invoke(card, product);
        return card.GetComponent<GoodsCard>()!;
    }
}
