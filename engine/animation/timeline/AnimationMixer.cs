/*
 * Blends a track's playing animations into one pose of the bound node, each by its input weight.
 * The pose outlives the frame because it holds the values from before any clip; only another node
 * brings a new one.
 */
namespace Runa;

internal sealed class AnimationMixer : PlayableBehaviour
{
    private SceneNode? root;
    private Pose? pose;

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        var node = playerData switch
        {
            SceneComponent component => component.Node,
            Transform transform => transform.Node,
            _ => playerData as SceneNode,
        };
        if (node is null)
        {
            return;
        }

        if (node != root || pose is null)
        {
            (root, pose) = (node, new(node));
        }

        pose.Clear();
        for (var i = 0; i < playable.InputCount; i++)
        {
            var input = playable.GetInput(i);
            if (playable.GetInputWeight(i) > 0 && input.Behaviour is AnimationPlayable { Animation: { } animation } clip)
            {
                pose.Mix(animation, clip.TimeAt(input.Time), playable.GetInputWeight(i));
            }
        }

        // Numbers whose clips all weigh 0 now are left as they are.
        pose.ShowDriven();
    }
}
