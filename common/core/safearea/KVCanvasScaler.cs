using System.Numerics;

namespace Korvelin.Core;

/// <summary>Keeps the interface's units equal on every safe area, not on every screen.</summary>
public class KVCanvasScaler : CanvasScaler
{
    protected override Vector2 GetScreenSize() => SafeArea.GetSafeArea().Size;
}
