/*
 * Asks for a name in a text field, filters each typed character and checks the whole on
 * confirming. Compose wires the buttons, and OnWake sets up the field. SetNickname trims, checks,
 * saves to the profile and closes; whoever listens to OnCloseEvent can then tell an answer from a
 * refusal by HasPickedName. OnUpdate keeps the counter current and the field in editing.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The coach asks for the player's name.</summary>
public sealed class PickNameInputPopup : Popup
{
    public required TextField inputText;

    /// <summary>Shown while the name is too short.</summary>
    public required SceneNode errorText;

    /// <summary>Counts the letters.</summary>
    public required Label limit;

    public int minCharacters = 2;
    public int maxCharacters = 10;

    private static readonly TextStyle Room = TextStyles.Body with { Size = 24, Color = Color.Hex("#7C90BC") };
    private static readonly TextStyle NoRoom = Room with { Color = Color.Hex("#D0204A") };

    public event Action? OnCloseEvent;

    /// <summary>Off: he has closed it without an answer.</summary>
    public bool HasPickedName { get; private set; }

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public static SceneNode Compose()
    {
        var limit = new Label { Align = TextAlign.Right };
        var field = NameField.Create(Place.At(0.5f, 1, 470, 84, 0, -64), limit);
        var error = new SceneNode("Error", Place.At(0.5f, 1, 520, 36, 0, -156))
        {
            new Label { Style = TextStyles.Body with { Size = 25, Color = Color.Hex("#D0204A") }, MinSize = 16 },
            new GTX_LocalizedKey(LocalizationKeys.FTUE_PICK_NAME_ERROR_MESSAGE),
        };
        var popup = new PickNameInputPopup { inputText = field.GetComponent<TextField>()!, errorText = error, limit = limit };
        var confirm = GameButton.Create(LocalizationKeys.FTUE_PICK_NAME_CONFIRM_BUTTON, ButtonColor.Green, popup.SetNickname, Place.At(0.5f, 0, 290, 92, 0, 30));
        var screen = PopupScreen.Create(popup, Panel.Create(LocalizationKeys.FTUE_PICK_NAME_POPUP_TITLE, popup.ClosePopup, Place.Centre(600, 360, 0, 70), field, error, confirm));
        screen.Add(Coach.Create(LocalizationKeys.FTUE_PICK_NAME_ASK_NAME, CoachPose.Dunno));
        return screen;
    }

    public override void ShowPopup()
    {
        base.ShowPopup();
        // The default name is no choice of the player's, so the field starts empty instead of
        // offering it.
        inputText.SetWithoutNotify(Profile.DisplayName == LocalizationKeys.DEFAULT_PROFILE_NAME.Localize() ? "" : Profile.DisplayName);
    }

    public override void ClosePopup()
    {
        base.ClosePopup();
        // The listeners are taken out before they are called: each hears of one closing, and one
        // that subscribes again meanwhile is kept for the next.
        var closed = OnCloseEvent;
        OnCloseEvent = null;
        closed?.Invoke();
    }

    public void SetNickname()
    {
        // Trimmed before the check, so that a letter and a space, two characters, count as one and
        // are refused.
        RemoveSeparatorsAtTheEnd();
        if (IsValidText())
        {
            // Set before ClosePopup, whose listeners may read it.
            HasPickedName = true;
            Profile.SetPlayerNickname(inputText.Text);
            ClosePopup();
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        inputText.CharacterLimit = maxCharacters;
        inputText.Validator = OnInputValidation;
        inputText.EditEnded += OnEditEnded;
        errorText.IsActive = false;
    }

    /// <summary>Whatever else he clicks, he can type on.</summary>
    protected override void OnUpdate()
    {
        // The colour changes when the limit is reached: 9/10 still has room, 10/10 has none.
        var letters = inputText.Text.Length;
        (limit.Text, limit.Style) = ($"{letters}/{maxCharacters}", letters < maxCharacters ? Room : NoRoom);
        // Editing also ends on Return or a click elsewhere. While the popup is shown, the next
        // update resumes it.
        if (IsShown && inputText is { IsOperable: true, IsEditing: false })
        {
            inputText.StartEditing();
        }
    }

    private char OnInputValidation(string text, int index, char added)
    {
        // Any attempt to type hides the error, even one that is refused; the null character stands
        // for a refusal.
        errorText.IsActive = false;
        return IsValidInput(added) ? added : '\0';
    }

    private bool IsValidInput(char added) => char.IsLetter(added) || char.IsNumber(added) || IsValidSeparator(added);

    /// <summary>One at a time, and none at the beginning.</summary>
    private bool IsValidSeparator(char added) => char.IsSeparator(added) && inputText.Text is [.., var last] && !char.IsSeparator(last);

    private bool IsValidText()
    {
        var isValid = inputText.Text.Length >= minCharacters && inputText.Text.Length <= maxCharacters;
        // Set in both cases, so a valid name also takes away an earlier error.
        errorText.IsActive = !isValid;
        return isValid;
    }

    /// <summary>And at the beginning: the caret can go back there.</summary>
    private void RemoveSeparatorsAtTheEnd() => inputText.Text = inputText.Text.Trim();

    private void OnEditEnded(string text)
    {
        // Editing can end for other reasons than a key, and then nothing is confirmed or closed.
        // Return with too short a name shows the error and leaves the popup open.
        if (Application.Input.WentDown(KeyCode.Return))
        {
            SetNickname();
        }
        else if (Application.Input.WentBack)
        {
            ClosePopup();
        }
    }
}
