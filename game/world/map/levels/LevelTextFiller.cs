namespace Rackmoor;

/// <summary>Writes a level's number on its button.</summary>
public sealed class LevelTextFiller(Label text) : SceneComponent
{
    public void UpdateText(LevelLauncher level) => text.Text = level.LevelName;
}
