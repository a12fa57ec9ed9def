/*
 * Opens a dialog with two test names and a refusal, and hands the choice to a callback. The
 * buttons and the handler given to the dialog itself go through one local function, so that they
 * share the check for a single answer.
 */
namespace Rackmoor;

/// <summary>Asks a tester who he is.</summary>
internal static class LoginDialog
{
    /// <param name="answered">Gets his name, or null for nobody; once, and never when the game ends before.</param>
    public static void Open(Action<string?> answered)
    {
        OuterDialog.Open("Login", dialog => Answer(dialog, null), dialog =>
        [
            Panel.Create("Who are you?", null, Place.Centre(640, 436),
                new SceneNode("Text", Place.At(0.5f, 1, 540, 70, 0, -64)) { new Label { Text = "Logins for tests: this server believes you.", Style = TextStyles.Body, Wraps = true, MinSize = 20 } },
                CreateTester("fox", Icons.Fox, () => Answer(dialog, "fox"), -142),
                CreateTester("owl", Animals.Get("owl"), () => Answer(dialog, "owl"), 142),
                GameButton.Create("No", ButtonColor.Blue, () => Answer(dialog, null), Place.At(0.5f, 0, 220, 74, 0, 26))),
        ]);

        void Answer(OuterDialog dialog, string? tester)
        {
            // Only the call whose Close succeeds may answer. This keeps the callback to one call
            // when, say, fox and owl are clicked in quick succession.
            if (dialog.Close())
            {
                answered(tester);
            }
        }
    }

    /// <summary>
    /// The offset x counts from the panel's middle: at -142 and 142, buttons 264 wide leave a gap
    /// of 20.
    /// </summary>
    private static SceneNode CreateTester(string name, Picture face, Action clicked, float x) => GameButton.Create(
        name,
        new SceneNode("Tester", Place.Fill())
        {
            new SceneNode("Face", Place.At(0, 0.5f, 88, 88, 24)) { new Image { Picture = face, IsHitTarget = false } },
            new SceneNode("Name", Place.Fill(120, 0, 20)) { new Label { Text = name, Style = TextStyles.OnButton(ButtonColor.Green, 44) } },
        },
        ButtonColor.Green,
        isRound: false,
        clicked,
        Place.At(0.5f, 1, 264, 124, x, -142));
}
