using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>The best stars of each level, tour by tour. Levels count from 0 through the whole world, not through the tour.</summary>
public sealed class ToursData : IRecord
{
    private readonly List<Tour> tours = [];

    public void NameFields(RecordFields fields) => fields.Collection("tours", tours);

    /// <summary>
    /// Only the part of the name from "Tour" on counts: worlds that are played one for another share their tours' records.
    /// </summary>
    public Tour? GetTour(string tourName, bool createIfNotExists)
    {
        var key = tourName[tourName.IndexOf("Tour", StringComparison.Ordinal)..];
        var found = tours.Find(tour => tour.TourName.EndsWith(key, StringComparison.Ordinal));
        if (found is null && createIfNotExists)
        {
            tours.Add(found = new(tourName));
        }

        return found;
    }

    public int GetStars(string tourName, int levelNumber) => Get(GetTour(tourName, false)?.Stars, levelNumber);

    public void SetStars(string tourName, int levelNumber, int numStars, bool keepMaximum) =>
        Set(GetTour(tourName, true)!.Stars, levelNumber, numStars, keepMaximum);

    public int GetAttempts(string tourName, int levelNumber) => Get(GetTour(tourName, false)?.Attempts, levelNumber);

    /// <returns>What is stored then.</returns>
    public int SetAttempts(string tourName, int levelNumber, int attempts, bool keepMaximum) =>
        Set(GetTour(tourName, true)!.Attempts, levelNumber, attempts, keepMaximum);

    public int IncrementAttempts(string tourName, int levelNumber) =>
        SetAttempts(tourName, levelNumber, GetAttempts(tourName, levelNumber) + 1, true);

    private static int Get(List<int>? values, int levelNumber) => values?.ElementAtOrDefault(levelNumber) ?? 0;

    private static int Set(List<int> values, int levelNumber, int value, bool keepMaximum)
    {
        while (values.Count <= levelNumber)
        {
            values.Add(0);
        }

        return values[levelNumber] = Changed(keepMaximum ? Math.Max(values[levelNumber], value) : value);
    }

    public sealed class Tour(string tourName) : IRecord
    {
        private Tour() : this("")
        {
        }

        public List<int> Attempts { get; } = [];

        public List<int> Stars { get; } = [];

        public string TourName { get; private set; } = tourName;

        public void NameFields(RecordFields fields)
        {
            fields.List("attempts", Attempts);
            fields.List("stars", Stars);
            TourName = fields.Value("tourName", TourName);
        }
    }
}
