/*
 * Shares a transform; the registering component hands over its own Transform property instead of
 * looking one up.
 */
namespace Korvelin.Core;

public class TransformVariable : Variable<Transform?>;

public class RegisterTransformVariable : RegisterComponentVariable<Transform, TransformVariable>
{
    protected override Transform FindComponent() => Transform;
}
