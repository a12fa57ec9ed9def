namespace Rackmoor;

public class LevelSettingsVariable : Variable<LevelSettings?>;

public class TourLayoutVariable : Variable<TourLayout?>;

public class WorldLayoutVariable : Variable<WorldLayoutData?>;
