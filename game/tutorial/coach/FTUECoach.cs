namespace Rackmoor;

/// <summary>The man who gives the lessons. He hops a little when he changes his pose.</summary>
public sealed class FTUECoach : SceneComponent
{
    private const float HopHeight = 26;
    private const float HopTime = 0.32f;

    public required Image image;

    /// <summary>The one in which he comes.</summary>
    public CoachPose Pose { get; init; }

    /// <summary>Faces to the left.</summary>
    public bool Inverted
    {
        get => Transform.LocalScale.X < 0;
        set => Transform.LocalScale = new(value ? -1 : 1, 1, 1);
    }

    public void ChangePose(CoachPose pose)
    {
        var picture = new ImageFile($"coach/{pose.ToString().ToLowerInvariant()}.webp");
        if (!picture.Equals(image.Picture))
        {
            image.Picture = picture;
            Hop();
        }
    }

    protected override void OnEnable()
    {
        ChangePose(Pose);
        Hop();
    }

    private void Hop()
    {
        var place = image.Node.Rect;
        place.KillTweens(complete: true);
        place.JumpTo(place.LocalPosition, HopHeight, jumps: 1, HopTime);
    }
}
