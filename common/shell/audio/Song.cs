namespace Rackmoor;

/// <summary>Where the player is, there is a song for it.</summary>
public enum Song
{
    Map,
    Match,

    /// <summary>On the map of later cities.</summary>
    Evening,
}

/// <summary>Gives a scene its song, from the moment that it opens.</summary>
public sealed class SceneSong(Func<Song> choose) : SceneComponent
{
    protected override void OnWake() => SongPlayer.Choose(choose());
}
