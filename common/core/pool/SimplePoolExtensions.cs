using System.Collections;
using Korvelin.Framework.Pooling;

namespace Rackmoor;

public static class SimplePoolExtensions
{
    /// <summary>Gives the object back after so many seconds of game time, unless it came back and is out anew by then.</summary>
    public static SceneNode DespawnAfterSeconds(this SceneNode node, float seconds)
    {
        var member = node.GetComponent<PoolMember>();
        var spawn = member?.Moves;
        ResumableSurrogate.StartResumable(Wait());
        return node;

        IEnumerator Wait()
        {
            yield return new WaitForSeconds(seconds);
            if (node.Exists() && member?.Moves == spawn)
            {
                SimplePool.Despawn(node);
            }
        }
    }
}
