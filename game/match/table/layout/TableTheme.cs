namespace Rackmoor;

/// <summary>Other materials for the meshes of a table. Each takes the place of the one that has its name.</summary>
public sealed class TableTheme : DataAsset
{
    public Material[]? materials;

    public Material[]? Materials => materials;
}

/// <summary>Puts a theme on its object and all below it, once it wakes.</summary>
public sealed class TableThemeSetter : SceneComponent
{
    public TableTheme? theme;

    public static void SetTheme(TableTheme? theme, SceneNode root)
    {
        if (theme?.Materials is { } materials)
        {
            foreach (var renderer in root.GetComponentsInChildren<MeshRenderer>())
            {
                renderer.Materials = [.. renderer.Materials.Select(old => Array.Find(materials, material => material.name == old?.name) ?? old)];
            }
        }
    }

    protected override void OnWake() => SetTheme(theme, Node);
}
