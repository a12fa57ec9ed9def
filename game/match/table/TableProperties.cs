using System.Numerics;

namespace Rackmoor;

/// <summary>A table's layout as the match asks for it.</summary>
public abstract class TableProperties : SceneComponent
{
    public abstract IReadOnlyList<CushionDefinition> GetCushions();

    public abstract IReadOnlyList<Pocket> GetPockets();

    public abstract Vector2 GetHeadSpot();

    public abstract Vector2 GetCenterSpot();

    public abstract Vector2 GetFootSpot();
}
