using Korvelin.Rackmoor.Shop;

namespace Rackmoor;

/// <summary>Leads the player whose coins don't reach to the shop.</summary>
public sealed class NotEnoughCoinsCommand : Command
{
    public OpenShop openShop = new();

    public override void Execute()
    {
        if (RKMShopSettings.Instance!.ShouldEnterShop)
        {
            openShop.Execute();
        }
    }
}
