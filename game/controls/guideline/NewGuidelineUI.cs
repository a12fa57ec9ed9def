/*
 * Builds the guide of glowing lines, places it from a GuidelineData and keeps the pattern moving
 * beyond the touch. Create makes the lines, each with a material of its own, and passes them to
 * the component. UpdateGuideline then sets places and the struck ball's colour, while OnUpdate
 * shifts the pattern in each frame by the current force. Boost changes come through the base class
 * and reach the glow of the lines and the tint of the ghost ball.
 */
using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>The guide of the new controls: glowing lines. Those beyond the touch run on, the faster the harder the shot will be.</summary>
public sealed class NewGuidelineUI : GuidelineUI
{
    public required NewGuidelineLineUI cueBallLine;
    public required NewGuidelineLineUI cueBallExtensionLine;
    public required NewGuidelineLineUI targetBallExtensionLine;
    public required SpriteRenderer circleRenderer;
    public float minSpeed = 0.5f;
    public float maxSpeed = 2.5f;

    /// <summary>The power that the player is setting, from 0 to 1.</summary>
    public Func<float> currentForce = static () => 0;

    public static SceneNode Create()
    {
        var circle = new SpriteRenderer { Picture = new GhostBall(), Size = new(2 * Table.StandardBallRadius), SortingOrder = TableOrder.Marks };
        // The line to the touch gets no pattern and is half transparent; the two ways beyond it
        // share one texture, but not a material.
        var (toTouch, cueBall, targetBall) = (CreateLine(Color.White.WithAlpha(0.55f), null), CreateLine(Color.White, GuidelinePattern.Texture), CreateLine(Color.White, GuidelinePattern.Texture));
        return new("New guide")
        {
            new NewGuidelineUI { cueBallLine = toTouch, cueBallExtensionLine = cueBall, targetBallExtensionLine = targetBall, circleRenderer = circle },
            new SceneNode("To the touch") { toTouch, toTouch.line },
            new SceneNode("Cue ball's way") { cueBall, cueBall.line },
            new SceneNode("Struck ball's way") { targetBall, targetBall.line },
            new SceneNode("Ghost ball") { circle },
        };
    }

    /// <summary>
    /// The animation flag changes nothing here: both ways show whenever a ball is aimed at.
    /// </summary>
    public override void UpdateGuideline(GuidelineData data, bool isPointingToBall, bool isAnimatingGuideline)
    {
        circleRenderer.Transform.Position = new(data.CueBallStartPosition, 0);
        cueBallLine.UpdatePosition(new(data.CueStartPosition, 0), new(data.CueBallStartPosition, 0));
        cueBallExtensionLine.Node.IsActive = targetBallExtensionLine.Node.IsActive = isPointingToBall;
        if (isPointingToBall)
        {
            cueBallExtensionLine.UpdatePosition(new(data.CueBallStartPosition, 0), new(data.CueBallEndPosition, 0));
            targetBallExtensionLine.UpdatePosition(new(data.HitBallStartPosition, 0), new(data.HitBallEndPosition, 0));
            // HitBall is null when a cushion comes first, so this must stay inside the branch, and
            // a caller that passes isPointingToBall must have set the ball.
            targetBallExtensionLine.UpdateLineColor(data.HitBall!.BallColor);
        }
    }

    public override void SetAlpha(float alpha)
    {
        foreach (var line in (ReadOnlySpan<NewGuidelineLineUI>)[cueBallLine, cueBallExtensionLine, targetBallExtensionLine])
        {
            line.SetAlpha(alpha);
        }

        circleRenderer.Color = circleRenderer.Color.WithAlpha(alpha);
    }

    /// <summary>
    /// The line colour is left alone, so the struck ball's way keeps the colour of its ball and a
    /// boost shows in the glow.
    /// </summary>
    public override void OnCurrentAimBoostValueSet(int value)
    {
        var glow = value > 0 ? aimBoostColor : Color.White;
        foreach (var line in (ReadOnlySpan<NewGuidelineLineUI>)[cueBallLine, cueBallExtensionLine, targetBallExtensionLine])
        {
            line.UpdateLineGlowColor(glow);
        }

        // The circle holds hue and opacity in one colour, so the opacity from SetAlpha is carried
        // over.
        circleRenderer.Color = glow.WithAlpha(circleRenderer.Color.A);
    }

    protected override void OnUpdate()
    {
        // A force of 0 gives a speed of 0.5, a force of 0.5 gives 1.5, and 1 or more gives 2.5.
        // Multiplying by the frame time makes the speed independent of the frame rate.
        var delta = Application.Time.DeltaTime * float.Lerp(minSpeed, maxSpeed, Math.Clamp(currentForce(), 0, 1));
        // Both ways get the same shift, so their patterns run in step.
        cueBallExtensionLine.UpdateTileOffset(delta);
        targetBallExtensionLine.UpdateTileOffset(delta);
    }

    private static NewGuidelineLineUI CreateLine(Color color, Texture2D? pattern)
    {
        var material = new Material(GlowLine.Shader);
        material.Set(GlowLine.LineColor, color);
        // Sets the starting scale and offset that UpdatePosition and UpdateTileOffset later read
        // back and change along X.
        material.SetTiling(GlowLine.TileTexture, Vector2.One, default);
        if (pattern is not null)
        {
            material.Set(GlowLine.TileTexture, pattern);
        }

        return new() { line = new() { Material = material, SortingOrder = TableOrder.Ways } };
    }
}
