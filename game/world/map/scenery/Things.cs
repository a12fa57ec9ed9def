namespace Rackmoor;

/// <summary>All that the file of a tour can place.</summary>
internal static class Things
{
    private static readonly Color Red = Color.Hex("#F0455A");
    private static readonly Color Blue = Color.Hex("#3F8FE0");
    private static readonly Color Yellow = Color.Hex("#FFC233");

    public static bool Has(string name) => (FindLandmark(name) ?? FindSmallThing(name)) is not null || MapImage.Exists(name);

    public static Thing Get(string name) => FindLandmark(name) ?? FindSmallThing(name) ?? new(
        1, (canvas, foot, size, _) => MapImage.Stand(canvas, name, foot, size));

    private static Thing? FindLandmark(string name) => name switch
    {
        "clock-tower" => new(13.8f, (canvas, foot, unit, _) => ClockTower.Paint(canvas, foot, unit)),
        "tower-bridge" => new(10.5f, (canvas, foot, unit, _) => TowerBridge.Paint(canvas, foot, unit)),
        "arc-triomphe" => new(5.4f, (canvas, foot, unit, _) => TriumphalArch.Paint(canvas, foot, unit)),
        "iron-tower" => new(17, (canvas, foot, unit, _) => IronTower.Paint(canvas, foot, unit)),
        "glass-pyramid" => new(6.6f, (canvas, foot, unit, _) => GlassPyramid.Paint(canvas, foot, unit)),
        "carousel" => new(5.4f, (canvas, foot, unit, _) => Carousel.Paint(canvas, foot, unit)),
        "coliseum" => new(12, (canvas, foot, unit, _) => Arena.Paint(canvas, foot, unit)),
        "temple" => new(7, (canvas, foot, unit, _) => Temple.Paint(canvas, foot, unit)),
        "museum" => new(7, (canvas, foot, unit, _) => Temple.Paint(canvas, foot, unit, isSouthern: false)),
        "dome-church" => new(8, (canvas, foot, unit, _) => DomeChurch.Paint(canvas, foot, unit)),
        "cathedral" => new(8, (canvas, foot, unit, _) => DomeChurch.Paint(canvas, foot, unit, isSouthern: false)),
        "glass-egg" => new(8.8f, (canvas, foot, unit, _) => GlassEgg.Paint(canvas, foot, unit)),
        "windmill" => new(6.4f, (canvas, foot, unit, _) => Windmill.Paint(canvas, foot, unit)),
        "round-castle" => new(7.4f, (canvas, foot, unit, _) => RoundCastle.Paint(canvas, foot, unit)),
        "ball-park" => new(11.3f, (canvas, foot, unit, _) => BallPark.Paint(canvas, foot, unit)),
        "aqueduct" => new(10, (canvas, foot, unit, _) => Aqueduct.Paint(canvas, foot, unit, 8)),
        "ruins" => new(4.8f, (canvas, foot, unit, _) => Ruins.Paint(canvas, foot, unit)),
        "obelisk" => new(4.5f, (canvas, foot, unit, _) => Obelisk.Paint(canvas, foot, unit)),
        "crowned-tower" => new(14.6f, (canvas, foot, unit, _) => CrownedTower.Paint(canvas, foot, unit)),
        "statue" => new(260, (canvas, foot, size, _) => Statue.Paint(canvas, foot, size)),
        "suspension-bridge" => new(15.2f, (canvas, foot, unit, _) => SuspensionBridge.Paint(canvas, foot, unit, 7.6f, 3.35f)),
        _ => null,
    };

    private static Thing? FindSmallThing(string name) => name switch
    {
        "street" => new(10.8f, (canvas, foot, unit, _) => Street.Paint(canvas, foot, unit)) { Layer = ThingLayer.Ground },
        "bus" => new(2.9f, (canvas, foot, unit, _) => Bus.Paint(canvas, foot, unit)),
        "guard" => new(1, (canvas, foot, size, _) => Guard.Paint(canvas, foot, size)),
        "painter" => new(1, (canvas, foot, size, _) => StreetPainter.Paint(canvas, foot, size)),
        "centurion" => new(1, (canvas, foot, size, _) => Centurion.Paint(canvas, foot, size)),
        "parasol-red" => new(2, (canvas, foot, unit, _) => Parasol.Paint(canvas, foot, unit, Red)),
        "parasol-blue" => new(2, (canvas, foot, unit, _) => Parasol.Paint(canvas, foot, unit, Blue)),
        "sunshade-red" => new(1.5f, (canvas, foot, unit, _) => Sunshade.Paint(canvas, foot, unit, Color.Hex("#EE3B3B"))),
        "sunshade-green" => new(1.5f, (canvas, foot, unit, _) => Sunshade.Paint(canvas, foot, unit, Color.Hex("#2F9A6B"))),
        "car-red" => new(1.9f, (canvas, foot, unit, _) => Car.Paint(canvas, foot, unit, Red)),
        "car-yellow" => new(1.9f, (canvas, foot, unit, _) => Car.Paint(canvas, foot, unit, Yellow)),
        "car-blue" => new(1.9f, (canvas, foot, unit, _) => Car.Paint(canvas, foot, unit, Color.Hex("#35C4C0"))),
        "balloon-pink" => Balloon(Color.Hex("#FF5C8A"), Color.Hex("#FFF3DC")),
        "balloon-blue" => Balloon(Color.Hex("#3F8FF0"), Color.Hex("#FFF3DC")),
        "balloon-red" => Balloon(Red, Color.Hex("#FFD25A")),
        "tour-boat" => Barge("#2F62D6", true),
        "fruit-boat" => Barge("#E23B52", false),
        "avenue" => new(27, (canvas, foot, unit, _) => Avenue.Paint(canvas, foot, unit)) { Layer = ThingLayer.Ground },
        "alley" => new(12, (canvas, foot, unit, _) => Alley.Paint(canvas, foot, unit)),
        "stone-bridge" => new(6.8f, (canvas, foot, unit, city) => StoneBridge.Paint(canvas, foot, unit, 3.4f, city)) { TakesGround = false },
        "garden" => new(4.2f, (canvas, foot, unit, _) => FormalGarden.Paint(canvas, foot, unit, 2.4f, 1.7f)),
        "fountain" => new(2.6f, (canvas, foot, unit, _) => Fountain.Paint(canvas, foot, unit)),
        "marble-fountain" => new(3.2f, (canvas, foot, unit, _) => MarbleFountain.Paint(canvas, foot, unit)),
        "piazza" => new(8.8f, (canvas, foot, unit, _) => Piazza.Paint(canvas, foot, unit)) { Layer = ThingLayer.Ground },
        "cobbles" => new(8, (canvas, foot, unit, _) => CobbledStreet.Paint(canvas, foot, unit, 4)) { Layer = ThingLayer.Ground },
        "vineyard" => new(5, (canvas, foot, unit, _) => Vineyard.Paint(canvas, foot, unit, 4, 5, (int)foot.X)),
        "hot-dog-cart" => new(2.2f, (canvas, foot, unit, _) => HotDogCart.Paint(canvas, foot, unit)),
        "islet" => new(1, (canvas, foot, size, city) => Islet.Paint(canvas, foot, size, CityFace.Of(city).Ground)) { Layer = ThingLayer.Ground },
        "tree" => new(1, (canvas, foot, size, _) => RoundTree.Paint(canvas, foot, size, RoundTree.Green)),
        "yellow-ferry" => new(4.6f, (canvas, foot, unit, _) => Ferry.Paint(canvas, foot, unit, Yellow)) { TakesGround = false },
        "ferry" => new(4.6f, (canvas, foot, unit, _) => Ferry.Paint(canvas, foot, unit)) { TakesGround = false },
        "helicopter" => new(1, (canvas, foot, size, _) => Helicopter.Paint(canvas, foot, size, size * 0.88f)) { Layer = ThingLayer.Sky },
        _ => null,
    };

    private static Thing Balloon(Color stripe, Color other) =>
        new(1, (canvas, foot, size, _) => Rackmoor.Balloon.Paint(canvas, foot, size, stripe, other))
        {
            Layer = ThingLayer.Sky
        };

    private static Thing Barge(string hull, bool isGlazed) =>
        new(5.4f, (canvas, foot, unit, city) => Rackmoor.Barge.Paint(canvas, foot, unit, city.FlowAt(foot), Color.Hex(hull), isGlazed))
        {
            TakesGround = false
        };
}
