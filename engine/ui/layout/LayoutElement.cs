namespace Runa;

/// <summary>
/// What an element asks of the layout group around it. Where it asks for nothing, it keeps the size that it has.
/// </summary>
public sealed class LayoutElement : SceneComponent
{
    /// <summary>The layout group around it neither places nor counts it.</summary>
    public bool Ignore { get; set; }

    /// <summary>It shrinks down to this when there is too little room.</summary>
    public float? MinWidth { get; set; }

    public float? MinHeight { get; set; }

    public float? PreferredWidth { get; set; }

    public float? PreferredHeight { get; set; }

    /// <summary>Its part of the room that is left; 2 gets twice as much as 1.</summary>
    public float FlexibleWidth { get; set; }

    public float FlexibleHeight { get; set; }
}
