/*
 * Lets the static RunaThreadDispatcher forward its calls to a replaceable object.
 */
namespace Korvelin.Core;

public interface IRunaThreadDispatcher
{
    bool IsMainThread { get; }

    bool IsMainThreadKnown { get; }

    void Invoke(Action action, bool runImmediately);

    void InvokeAndWait(Action action);
}
