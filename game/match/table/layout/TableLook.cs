namespace Rackmoor;

/// <summary>What a table is made of, as content files name it.</summary>
/// <param name="Print">A landmark that shows on the cloth.</param>
public sealed record TableLook(TableCloth Cloth = TableCloth.Teal, TableWood Wood = TableWood.Cherry, TableMetal Metal = TableMetal.Gold, string? Print = null)
{
    public TableColors GetColors() => new(
        Cloth switch
        {
            TableCloth.Red => ClothColors.Red,
            TableCloth.Blue => ClothColors.Blue,
            TableCloth.Green => ClothColors.Green,
            TableCloth.Violet => ClothColors.Violet,
            TableCloth.Orange => ClothColors.Orange,
            _ => ClothColors.Teal,
        },
        Wood switch
        {
            TableWood.Walnut => WoodColors.Walnut,
            TableWood.Oak => WoodColors.Oak,
            TableWood.Slate => WoodColors.Slate,
            TableWood.Plum => WoodColors.Plum,
            _ => WoodColors.Cherry,
        },
        Metal == TableMetal.Silver ? MetalColors.Silver : MetalColors.Gold);
}

public enum TableCloth
{
    Teal,
    Red,
    Blue,
    Green,
    Violet,
    Orange,
}

public enum TableWood
{
    Cherry,
    Walnut,
    Oak,
    Slate,
    Plum,
}

public enum TableMetal
{
    Gold,
    Silver,
}
