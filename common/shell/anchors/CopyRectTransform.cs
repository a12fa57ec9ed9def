namespace Rackmoor;

/// <summary>Lies exactly over another interface element, wherever that one hangs.</summary>
public sealed class CopyRectTransform : SceneComponent
{
    public RectTransform? otherTransform;

    /// <summary>Happens once by itself; later on whoever moves the other element asks for it.</summary>
    public void AdjustRect()
    {
        if (otherTransform is not null)
        {
            Node.Rect.SetSize(otherTransform.Rect.Size);
            Transform.Position = otherTransform.Position;
        }
    }

    protected override void OnStart() => AdjustRect();
}
