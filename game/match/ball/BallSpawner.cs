using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>Lets a ball enter in the middle of the match: it drops near its place, and shrinks to its size as it lands.</summary>
public sealed class BallSpawner : SceneComponent
{
    private const float FadeIn = 0.2f;

    /// <summary>The ball is not there when the match begins.</summary>
    public bool spawnBall;

    /// <summary>The spawn rules compare it with the balls of the match.</summary>
    public int spawnAt;

    /// <summary>The side of the square in which the ball drops.</summary>
    public float spawnRadius;
    public BallState? awaitingToSpawn;
    public AudioEvent? spawnAudioEvent;
    public Transform? sphereTransform;
    public Transform? shadowTransform;
    public Transform? shineTransform;
    public Ease spawnEasing = Ease.OutBounce;
    public float startMultiplier = 2;
    public float spawnDuration = 1;

    private Ball? ball;
    private Vector3 sphereStartScale;
    private Vector3 shadowStartScale;
    private Vector3 shineStartScale;
    private float currentMultiplier;
    private Tween? tween;

    public bool SpawnBall => spawnBall;

    public int SpawnAt => spawnAt;

    public float SpawnRadius => spawnRadius;

    public bool HasSpawned { get; set; }

    public void InitializeSpawnComponents()
    {
        ball = GetComponent<Ball>();

        // A ball that still shrinks has not its own size.
        if (tween is not { IsActive: true })
        {
            sphereStartScale = sphereTransform?.LocalScale ?? Vector3.One;
            shadowStartScale = shadowTransform?.LocalScale ?? Vector3.One;
            shineStartScale = shineTransform?.LocalScale ?? Vector3.One;
        }
    }

    public void PrepareSpawn()
    {
        InitializeSpawnComponents();
        // It fades in when it enters.
        ball?.Fade(fadeOut: true, 0);
        ball?.SetState(awaitingToSpawn);
        Node.IsActive = false;
        HasSpawned = false;
    }

    public void Spawn(Table table)
    {
        if (HasSpawned || ball is null)
        {
            return;
        }

        var offset = new Vector2(table.RackRandom.Next(), table.RackRandom.Next()) * spawnRadius;
        table.RespotBall(ball, Transform.Position.AsVector2() + offset, RespotRule.FindBestFit);
        HasSpawned = true;
        spawnAudioEvent?.Trigger(1);
        StartRoutine(PlaySpawnAnimation(0));
    }

    public IEnumerator PlaySpawnAnimation(float delay)
    {
        yield return new WaitForSeconds(delay);
        ball?.Fade(fadeOut: false, FadeIn);
        tween?.Kill();
        currentMultiplier = startMultiplier;
        tween = Tween.To(() => currentMultiplier, SetMultiplier, 1, spawnDuration).WithEase(spawnEasing).LinkedTo(this);
    }

    public void ScaleVisuals()
    {
        var inPlane = new Vector3(currentMultiplier, currentMultiplier, 1);
        sphereTransform?.LocalScale = sphereStartScale * currentMultiplier;
        shadowTransform?.LocalScale = shadowStartScale * inPlane;
        shineTransform?.LocalScale = shineStartScale * inPlane;
    }

    public void CopyTo(BallSpawner target) => (target.spawnBall, target.spawnAt) = (spawnBall, spawnAt);

    private void SetMultiplier(float multiplier)
    {
        currentMultiplier = multiplier;
        ScaleVisuals();
    }
}
