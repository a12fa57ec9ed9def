using System.Collections;

namespace Runa;

/// <summary>What a routine is in the middle of: its body, and above it the bodies that this one has called.</summary>
public static class BodyStack
{
    /// <summary>Ends them, the innermost first. One that fails in its "finally" keeps no other from its own.</summary>
    /// <param name="bodies">None is left.</param>
    /// <param name="context">Named with an error.</param>
    public static void EndAll(this Stack<IEnumerator> bodies, object context)
    {
        while (bodies.TryPop(out var body))
        {
            Guard.Run(context, _ => (body as IDisposable)?.Dispose());
        }
    }
}
