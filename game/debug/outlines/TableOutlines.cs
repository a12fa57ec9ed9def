/*
 * Draws helper lines over the first table found, seen through the first camera found. The settings
 * choose among grid, cutter shapes and pocket lines, and DrawOutlines passes the points of each to
 * the base class. All points are in the table's own space and share one matrix.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Shows whoever draws a table why a mouth is cut as it is, where caught balls go, and how the cushions' lines are sorted.</summary>
public sealed class TableOutlines : OutlineGraphic
{
    public TableEditorSettings Settings { get; } = new();

    protected override void DrawOutlines()
    {
        // The settings are tested first, so the scene is searched only when some lines are wanted.
        if (!Settings.IsAnyOn
            || Application.Scenes.FindAll<EditorTableProperties>().FirstOrDefault() is not { } table
            || Application.Scenes.FindAll<Camera>().FirstOrDefault() is not { } camera)
        {
            return;
        }

        var toPixels = table.Transform.LocalToWorld * camera.WorldToPixels;
        // The grid is added first, so that the other lines lie over it.
        if (Settings.DrawPhysicsGrid)
        {
            DrawGrid(table.Container, toPixels);
        }

        if (Settings.DrawCutterLines)
        {
            foreach (var cut in table.Model.Cuts)
            {
                Outline(cut.GetCorners(), toPixels, Settings.CutterLinesColor);
            }
        }

        if (Settings.DrawAccelerationLine)
        {
            foreach (var pocket in table.Model.Pockets)
            {
                // Two points make an outline that runs there and back, which looks like a single
                // line.
                Outline([pocket.Position, pocket.AcceleratePosition], toPixels, Settings.AccelerationLineColor);
            }
        }
    }

    private void DrawGrid(CushionLinesContainer grid, in Matrix4x4 toPixels)
    {
        var (min, max) = (grid.Bounds.Min, grid.Bounds.Max);
        // Includes the last division, because cells need a line on both sides: 4 divisions give 5
        // lines.
        for (var x = 0; x <= grid.Divisions.X; x++)
        {
            var at = min.X + x * grid.DivisionSize.X;
            Outline([new(at, min.Y), new(at, max.Y)], toPixels, Settings.PhysicsGridColor);
        }

        for (var y = 0; y <= grid.Divisions.Y; y++)
        {
            var at = min.Y + y * grid.DivisionSize.Y;
            Outline([new(min.X, at), new(max.X, at)], toPixels, Settings.PhysicsGridColor);
        }
    }
}
