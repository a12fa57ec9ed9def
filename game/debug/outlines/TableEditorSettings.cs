namespace Rackmoor;

/// <summary>Which lines lie over the table, and their colours.</summary>
public sealed class TableEditorSettings
{
    /// <summary>The shapes that are cut out of the cushions.</summary>
    public bool DrawCutterLines { get; set; }

    /// <summary>From each pocket to the point to which a caught ball is pulled.</summary>
    public bool DrawAccelerationLine { get; set; }

    /// <summary>The cells in which balls look for cushions.</summary>
    public bool DrawPhysicsGrid { get; set; }

    public Color CutterLinesColor { get; set; } = new(1, 0, 0);

    public Color AccelerationLineColor { get; set; } = new(1, 0.8f, 0);

    public Color PhysicsGridColor { get; set; } = Color.White.WithAlpha(0.35f);

    public bool IsAnyOn => DrawCutterLines || DrawAccelerationLine || DrawPhysicsGrid;
}
