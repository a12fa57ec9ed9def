namespace Rackmoor.Scenes;

/// <summary>Rockets and confetti over the last city, as after the world's last level.</summary>
public sealed class FinaleScene : MapMomentScene
{
    protected override int Level => 39;

    protected override void Build()
    {
        base.Build();
        Do("let them fly", () => Finale.Create().Enter(Map!.Node));
        Until("it is over", () => Application.Scenes.FindNode("Finale") is null);
        Do("once more", () => Finale.Create().Enter(Map!.Node));
    }
}
