namespace Rackmoor;

/// <summary>What a table is made of, as content files name it.</summary>
/// <param name="Print">A landmark that shows on the cloth.</param>
public sealed record TableLook(string Cloth = "teal", string Wood = "cherry", string Metal = "gold", string? Print = null)
{
    public TableColors GetColors() => new(
        Cloth switch
        {
            "teal" => ClothColors.Teal,
            "red" => ClothColors.Red,
            "blue" => ClothColors.Blue,
            "green" => ClothColors.Green,
            "violet" => ClothColors.Violet,
            "orange" => ClothColors.Orange,
            _ => throw new ArgumentException($"There is no cloth named {Cloth}."),
        },
        Wood switch
        {
            "cherry" => WoodColors.Cherry,
            "walnut" => WoodColors.Walnut,
            "oak" => WoodColors.Oak,
            "slate" => WoodColors.Slate,
            "plum" => WoodColors.Plum,
            _ => throw new ArgumentException($"There is no wood named {Wood}."),
        },
        Metal switch
        {
            "gold" => MetalColors.Gold,
            "silver" => MetalColors.Silver,
            _ => throw new ArgumentException($"There is no metal named {Metal}."),
        });
}
