using Korvelin.Core;
using Korvelin.Rackmoor.Audio.Events;

namespace Rackmoor.Scenes;

/// <summary>A button for every sound of the game, to listen to.</summary>
public sealed class SoundsScene : TestScene
{
    private const int Columns = 8;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        var samples = AudioManager.Instance!.SampleDictionary.Entries;
        for (var i = 0; i < samples.Count; i++)
        {
            var sound = samples[i]!.Key;
            var color = samples[i]!.poolType == AudioSourcePoolType.Music ? ButtonColor.Purple : ButtonColor.Teal;
            var place = Place.Centre(188, 74, -686 + i % Columns * 196, 340 - i / Columns * 84);
            var button = Add(GameButton.Create(sound.name.Replace("AudioEvent", ""), color, () => Toggle(sound), place));
            button.GetComponentInChildren<Label>()!.MinSize = 10;
            // Only the sound itself is to be heard.
            button.GetComponent<ButtonBase>()!.Destroy();
        }

        var pocket = Stage.Children.First(node => node.name == "Pocket");
        Do("hear a ball drop", () => Player.Click(Player.CentreOf(pocket)));
        Check("it can be heard", AudioEvents.Pocket.IsPlaying);
        Until("its sound has faded away", () => !AudioEvents.Pocket.IsPlaying());
    }

    private static void Toggle(AudioEvent sound)
    {
        if (sound.IsPlaying() && sound.Equals(AudioEvents.Music))
        {
            sound.Stop();
        }
        else
        {
            sound.Trigger();
        }
    }
}
