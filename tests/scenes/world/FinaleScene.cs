namespace Rackmoor.Scenes;

/// <summary>Rockets and confetti over the map, as after the world's last level.</summary>
public sealed class FinaleScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Add(new SceneNode("Land", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        Do("let them fly", () => Add(Finale.Create()));
        Until("it is over", () => Application.Scenes.FindNode("Finale") is null);
        Do("once more", () => Add(Finale.Create()));
    }
}
