using Korvelin.Localization;
using Korvelin.Persistence;

namespace Rackmoor;

/// <summary>
/// Comes before the loading scene when the disk doesn't give out a save, and looks the same. No service runs yet: whoever began
/// without his saves would lose them.
/// </summary>
internal static class SavesScene
{
    public const string Name = "Saves";

    /// <param name="goOn">All saves are read.</param>
    public static SceneTemplate CreateTemplate(Action goOn) => new(Name, () =>
    {
        var screen = LoadingPicture.Create(new(), out _);
        screen.Add(new EventSystem());
        screen.Add(new Reader(goOn));
        return [screen];
    });

    /// <summary>Another program, such as a virus scanner, holds a file only for a moment.</summary>
    private sealed class Reader(Action goOn) : SceneComponent
    {
        private const double Patience = 2;
        private const double Pause = 0.1;

        private double next = Application.Time.RealNow + Pause;
        private double end = Application.Time.RealNow + Patience;

        protected override void OnStart() => InitializeLocalizationOperation.LoadLanguageAsync("").ReportErrors(this);

        protected override void OnUpdate()
        {
            if (Application.Time.RealNow < next)
            {
                return;
            }

            next = Application.Time.RealNow + Pause;
            if (PersistenceService.ReadAll())
            {
                Enabled = false;
                goOn();
            }
            else if (Application.Time.RealNow >= end)
            {
                Enabled = false;
                LoadingQuestion.Compose(LocalizationKeys.SAVE_OUT_OF_REACH, "Your save can't be read now. Perhaps another program holds it.", TryAgain).Enter(Node);
            }
        }

        private void TryAgain()
        {
            end = Application.Time.RealNow + Patience;
            Enabled = true;
        }
    }
}
