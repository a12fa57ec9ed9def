/*
 * Writes settings, restarts the game and reads them back, then does the same with a damaged file.
 * Reading works on what the restarted game has loaded from the config folder.
 */
namespace Tests.Engine.Preferences;

public sealed class PreferencesTests
{
    [Fact]
    public void SettingsOutliveTheGameAndABrokenFileIsPutAside()
    {
        using var game = new HeadlessGame();
        game.Open();
        Application.Preferences.Set("volume", 5);
        Application.Preferences.Set("name", "Žižek");
        Application.Preferences.Set("level", 12);
        Application.Preferences.Set("lives", 5);
        Application.Preferences.Delete("lives");
        game.Restart();

        Assert.Equal(5, Application.Preferences.GetInt("volume"));
        Assert.Equal("Žižek", Application.Preferences.GetText("name"));
        Assert.Equal(12, Application.Preferences.GetInt("level"));
        Assert.False(Application.Preferences.Has("lives"));

        // Cut off in the middle, so it can't be parsed. The lookup then yields its fallback of 1
        // and not the 5 saved earlier.
        File.WriteAllText(Path.Combine(Application.Host.ConfigFolder, "preferences.json"), "{ \"volume\":");
        game.Restart();
        Assert.Equal(1, Application.Preferences.GetInt("volume", 1));
        Assert.True(File.Exists(Path.Combine(Application.Host.ConfigFolder, "preferences.json.broken")));
    }
}
