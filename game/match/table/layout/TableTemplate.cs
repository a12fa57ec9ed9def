namespace Rackmoor;

/// <summary>
/// A table that was loaded from a content file: it can be put into a scene any number of times. When it is loaded, its pockets
/// are cut out of its cushions. That gives the model by which balls, casts and rules go, and the picture that the player sees.
/// </summary>
public sealed class TableTemplate : Blueprint
{
    private const string PocketShade = "Pocket shade";

    private static readonly PerContent<Dictionary<(string File, TableStyle Style), TableTemplate>> loaded = new(() => []);

    private TableTemplate(string name, TableDesign design, TableModel model, TablePicture picture)
        : base(name, () => Compose(name, design, model, picture))
    {
        Design = design;
        Model = model;
        Picture = picture;
    }

    public TableDesign Design { get; }

    public TableModel Model { get; }

    public TablePicture Picture { get; }

    /// <summary>Reads a table and cuts it, the first time that it is asked for.</summary>
    /// <param name="file">Its name in content/tables.</param>
    /// <param name="style">Of the city in which it stands.</param>
    public static TableTemplate Get(string file, TableStyle? style = null)
    {
        style ??= new();
        if (!loaded.Value.TryGetValue((file, style), out var template))
        {
            var design = TableDesign.Load(file);
            var model = design.Cut();
            var print = style.Print is { } landmark ? Landmarks.GetOutline(landmark) : null;
            var picture = new TablePicture(design.CreateShape(model), style.GetColors(design.Cloth), print);
            template = loaded.Value[(file, style)] = new(file, design, model, picture);
        }

        return template;
    }

    public new EditorTableProperties Create(SceneNode? parent = null) => base.Create(parent).GetComponent<EditorTableProperties>()!;

    /// <summary>Paints the table before it is shown, in the size that it will have in a match.</summary>
    public Task Prepare() => Application.Pictures.Prepare(Picture, Picture.Shape.Bounds.Size, TableCamera.PixelsPerUnit);

    private static SceneNode Compose(string name, TableDesign design, TableModel model, TablePicture picture)
    {
        var shape = picture.Shape;
        var table = new SceneNode(name)
        {
            new EditorTableProperties(model, shape),
            new TableThemeSetter { theme = CreateTheme(picture.Colors) },
            new SceneNode("Table picture", new() { LocalPosition = new(shape.Bounds.Centre, 0) })
            {
                new SpriteRenderer
                {
                    Picture = picture,
                    Size = shape.Bounds.Size,
                    SortingOrder = TableOrder.Table,
                },
            },
        };
        for (var i = 0; i < design.Pockets.Length; i++)
        {
            table.Add(ComposePocket(design.Pockets[i], design.ShapeOf(design.Pockets[i]).Type, model.Pockets[i], shape.Pockets[i]));
        }

        return table;
    }

    /// <summary>What light there is in a pocket comes from the cloth.</summary>
    private static TableTheme CreateTheme(TableColors colors) => new() { materials = [new(PocketShade, colors.Cloth.Dark.Darker(0.85f).WithAlpha(0.85f))] };

    private static SceneNode ComposePocket(PocketDesign design, PocketType type, Pocket pocket, PocketHole hole)
    {
        var shade = new MeshRenderer { Materials = [new(PocketShade, Color.Black)], SortingOrder = TableOrder.PocketShade };
        var middle = new SceneNode("Hole", new() { LocalPosition = new(hole.Centre - pocket.Position, 0), LocalAngle = design.Turn })
        {
            shade,
            new KeyholeMeshGenerator { cutter = new() { Position = hole.Centre, Radius = hole.Radius }, filter = shade },
        };
        var node = new SceneNode($"Pocket {design.Name}", new() { LocalPosition = new(pocket.Position, 0) })
        {
            new VisualPocket(pocket, hole) { type = type, highlightPlaceholder = middle.Transform },
            new RegisterPocketsVariable { componentVariable = TableVariables.Instance.currentPockets },
            new CircleCollider { Radius = pocket.Radius },
            middle,
        };
        node.Layer = TableLayers.Pockets;
        return node;
    }
}
