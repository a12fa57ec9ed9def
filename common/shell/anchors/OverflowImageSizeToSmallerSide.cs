namespace Rackmoor;

/// <summary>Keeps the image beside it just so large that it covers the whole canvas without being distorted.</summary>
public sealed class OverflowImageSizeToSmallerSide : SceneComponent
{
    protected override void OnLateUpdate()
    {
        if (GetComponent<Image>()?.Sprite is { } sprite)
        {
            var share = Node.GetComponentInParent<Canvas>()!.Root.Node.Rect.Rect.Size / sprite.Size;
            Node.Rect.SetSize(sprite.Size * Math.Max(share.X, share.Y));
        }
    }
}
