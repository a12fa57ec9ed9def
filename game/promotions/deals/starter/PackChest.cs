/*
 * Puts a heap of coins into the node of an OpeningChest and adds the opening to a sequence that
 * the caller owns. The constructor finds the moving parts by name once, and Open sets them to
 * closed at once, before the sequence reaches its start.
 */
using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>A chest full of coins. It comes closed, and springs open.</summary>
internal sealed class PackChest
{
    private readonly SceneNode lid;
    private readonly SceneNode openLid;
    private readonly SceneNode coins;
    private readonly CanvasGroup glow;

    /// <param name="chest">Its colour.</param>
    /// <param name="size">Of the square in which it stands.</param>
    /// <param name="foot">Where it stands.</param>
    public PackChest(Chest chest, float size, Vector2 foot)
    {
        Node = OpeningChest.Create(chest, size, foot);
        (lid, openLid, glow) = (Node.FindChild(OpeningChest.Lid)!, Node.FindChild(OpeningChest.OpenLid)!, Node.FindChild(OpeningChest.Glow)!.GetComponent<CanvasGroup>()!);
        // The pivot lies 0.05 of the size below the middle and the offset makes up for it: at 246
        // both are 12.3. The picture stays centred but grows from the lower point.
        coins = new("Coins", new RectTransform { SizeDelta = new(size), Pivot = new(0.5f, 0.45f), AnchoredPosition = new(0, -0.05f * size) })
        {
            new Image { Picture = new ImageFile("shops/cards/chest_coins.webp"), IsHitTarget = false },
        };
        Node.Add(coins);
        // Takes the index of the front, so that the coins lie behind it and inside the chest. They
        // must be a child already, as the index counts among siblings.
        coins.SiblingIndex = Node.FindChild("Front")!.SiblingIndex;
    }

    public SceneNode Node { get; }

    /// <summary>Adds its opening, which takes 0.4 s.</summary>
    public void Open(Sequence sequence, float start)
    {
        (lid.Transform.LocalScale, openLid.Transform.LocalScale, coins.Transform.LocalScale, glow.Alpha) = (new(1), new(1, 0, 1), new(1, 0.2f, 1), 0);
        // The lid is flat after 0.07 s, while the rest sets in at 0.05, so the two overlap by 0.02
        // s. The last tweens end at 0.05 + 0.35 = 0.4.
        sequence.Insert(start, lid.Transform.ScaleTo(new Vector3(1, 0, 1), 0.07f));
        sequence.Insert(start + 0.05f, openLid.Transform.ScaleTo(new Vector3(1), 0.35f).WithEase(Ease.OutBack));
        sequence.Insert(start + 0.05f, coins.Transform.ScaleTo(new Vector3(1), 0.35f).WithEase(Ease.OutBack));
        sequence.Insert(start + 0.05f, glow.FadeTo(1, 0.3f));
    }
}
