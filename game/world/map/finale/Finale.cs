using System.Collections;
using System.Collections.Immutable;
using System.Numerics;

namespace Rackmoor;

/// <summary>Rockets, confetti and applause for who has won the world's last level. The card of his last city follows.</summary>
/// <param name="leadsToCard">It comes next, and is dark itself.</param>
public sealed class Finale(bool leadsToCard) : SceneComponent
{
    /// <summary>Until it grows light again, unless a card is still to come.</summary>
    private const float Duration = 3.8f;
    private const float LongestDusk = 9;
    private const float BetweenRockets = 0.3f;

    /// <summary>For the last sparks to sink.</summary>
    private const float Fading = 0.4f;

    private static readonly ImmutableArray<Color> Colors = [Color.Hex("#FFC21A"), Color.Hex("#F0384F"), Color.Hex("#B06BFF"), Color.Hex("#4FB0FF"), Color.Hex("#5BE06A")];

    /// <summary>The last bits are gone when the last rocket is.</summary>
    private static readonly ParticleEffect Paper = Confetti.Rain(1000, 70) with { Loops = false, Duration = Duration - 1, Life = new(3, 4.4f), Speed = new(180, 340) };

    /// <summary>Rockets shine in the dark.</summary>
    private readonly RawImage dusk = new() { Color = Color.Hex("#0A1440").WithAlpha(0), IsHitTarget = false };

    /// <summary>Until the player has his prize.</summary>
    private bool IsCardDue => leadsToCard && SagaMapAnimationsManager.UnlockingLevel.IsUnlocking && !StateIdentifier.CityUnlockPrizePopupState.IsOpen();

    public static SceneNode Create(bool leadsToCard)
    {
        var finale = new Finale(leadsToCard);
        return new("Finale", Place.Fill())
        {
            finale,
            new SceneNode("Dusk", Place.Fill()) { finale.dusk },
            new SceneNode("Confetti", Place.At(0.5f, 1, 10, 10, 0, 30)) { new ParticleSystem { Effect = Paper }, new ParticleGraphic() },
        };
    }

    protected override void OnStart()
    {
        AudioEvents.WorldWon.Trigger();
        dusk.FadeTo(0.68f, 0.5f);
        StartRoutine(Launch());
    }

    /// <summary>One rocket after the other, to and fro over the city.</summary>
    private IEnumerator Launch()
    {
        var (start, count) = (Application.Time.Now, 0);
        while (Application.Time.Now - start < Duration - Rocket.FlightTime - Fading)
        {
            var view = Node.Rect.Rect.Size;
            var x = (0.12f + 0.76f * (count * 0.382f % 1)) * view.X - view.X / 2;
            var height = view.Y * (0.14f + 0.22f * (count * 0.618f % 1));
            Rocket.Create(Colors[count++ % Colors.Length], new(x, -0.3f * view.Y), new Vector2(x * 1.06f, height)).Enter(Node);
            yield return new WaitForSeconds(BetweenRockets);
        }

        while (Application.Time.Now - start < Duration || (IsCardDue && Application.Time.Now - start < LongestDusk))
        {
            yield return null;
        }

        yield return dusk.FadeTo(0, 0.6f);
        yield return new WaitForSeconds(2.4f);
        Node.Destroy();
    }
}
