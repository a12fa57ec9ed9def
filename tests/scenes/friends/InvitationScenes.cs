/*
 * Tries three popups that open over the map: the invitation to log in, the request for a rating,
 * and the ways to share the game. Each scene enters SagaMapState, loads the game, opens its popup
 * and then waits for an operable button before it clicks or presses a key. The results are read
 * from outside the popup where there are any: from the saved rating data, the clipboard and the
 * number of lives.
 */
using Korvelin.Economy.Lives;
using Korvelin.Localization;
using Korvelin.Rackmoor;
using Korvelin.Rackmoor.RatePopup;

namespace Rackmoor.Scenes;

/// <summary>Why the player should log in. He can't here: the popup stays alive.</summary>
public sealed class ConnectScene : TestScene
{
    protected override void Build()
    {
        var state = StateIdentifier.FacebookUpgradeState;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.SagaMapState.Enter();

        LoadGame();
        Do("invite him", state.Enter);
        // The pattern fails on null too, so the wait covers the time in which the popup has no
        // scene node or no button yet.
        Until("the popup is there", () => state.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        Check("it tells what he gets", () => state.StateSceneNode!.GetComponentsInChildren<Label>().Exists(label => label.Text == "+500"));
        // The button is picked by its node's name, so renaming that node breaks this step with a
        // null reference.
        Do("log in", () => Player.Click(state.StateSceneNode!.GetComponentsInChildren<Button>().Find(button => button.Node.name == "menu_fb_upgrade_button")!.Node));
        Until("it can be tried again", () => state.StateSceneNode!.GetComponentInChildren<Button>() is { IsOperable: true });
    }
}

/// <summary>Asks for a rating. Esc means "Not yet".</summary>
public sealed class RatingScene : TestScene
{
    protected override void Build()
    {
        var state = StateIdentifier.RatePopupState;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.SagaMapState.Enter();

        LoadGame();
        Do("ask him", RackmoorRatePopupService.Instance.ShowRatePopup);
        Until("the popup is there", () => state.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => !state.IsOpen());
        // One pass through the popup has to leave three traces: a count of 1, the date it was
        // shown and the date it was put off. A date still at its default means that nothing was
        // written.
        Check("the game remembers both", () => Data is { NumberOfTriesInVersion: 1 } && Data.LastShownDate != default && Data.LastCanceledDate != default);
    }

    private static RatePopupData Data => PlayerDataService.Instance.PlayerData.MetaGame.RatePopupData;
}

/// <summary>The ways to tell others about the game, reached from the lives. Copying brings a life, once.</summary>
public sealed class SharingScene : TestScene
{
    protected override void Build()
    {
        var state = StateIdentifier.ShareWithFriendsPopupState;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.SagaMapState.Enter();

        LoadGame();
        // Two lives go, so that after the one life earned by copying there is still one missing: 5
        // - 2 + 1 = 4. A second reward would show as 5 in the checks below.
        Do("lose two lives", () => LivesService.Instance.SubtractLives(2, allowBellowZero: false, forceResetTimer: false));
        Do("look at the lives", StateIdentifier.LivesWalletPopupState.Enter);
        Until("there is a way to share", () => Find(StateIdentifier.LivesWalletPopupState, "lives_wallet_popup_ask_friends") is { IsOperable: true });
        Do("take it", () => Player.Click(Find(StateIdentifier.LivesWalletPopupState, "lives_wallet_popup_ask_friends")!.Node));
        Until("the popup is there", () => Find(state, "share_links_copy") is { IsOperable: true });
        Do("copy the text", () => Player.Click(Find(state, "share_links_copy")!.Node));
        // The expected text is built from the same localization key and trimmed, so the step holds
        // in any language.
        Until("it is in the clipboard", () => Application.Host.Clipboard.Text == LocalizationKeys.SHARE_LINKS_INVITE_MESSAGE.FormatLocalized("").Trim());
        Check("that has brought a life", () => LivesService.Instance.LivesAmount == 4);
        Do("copy it again", () => Player.Click(Find(state, "share_links_copy")!.Node));
        Check("that brings no more", () => LivesService.Instance.LivesAmount == 4);
        Do("write a mail, where there is no program for it", () => Player.Click(Find(state, "share_links_mail")!.Node));
        Check("that brings nothing either", () => LivesService.Instance.LivesAmount == 4);
    }

    /// <summary>
    /// Takes the state as a parameter because the scene walks through two popups, the lives and the
    /// sharing. It gives null until that popup has a button of this name.
    /// </summary>
    private static Button? Find(StateIdentifier state, string name) => state.StateSceneNode?.GetComponentsInChildren<Button>().Find(button => button.Node.name == name);
}
