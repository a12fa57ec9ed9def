/*
 * Draws the sketch from the player's options when it is enabled, and again whenever they report a
 * new position for the bar.
 */
namespace Rackmoor;

/// <summary>Shows where on the screen the power bar lies.</summary>
public sealed class PowerBarPreview : SceneComponent
{
    private OptionsData options = null!;

    public static SceneNode Create(RectTransform place) => Card.Create(CardFace.Blue, place,
        new SceneNode("Screen", Place.Centre(252, 142)) { new Image(), new PowerBarPreview() });

    protected override void OnEnable()
    {
        options = PlayerDataService.Instance.PlayerData.Options;
        options.OnPowerBarPositionUpdatedEvent += Show;
        AtEnd(() => options.OnPowerBarPositionUpdatedEvent -= Show);
        Show();
    }

    /// <summary>
    /// For either option 1 means right or upright, and any other number left or lying.
    /// </summary>
    private void Show() => GetComponent<Image>()!.Picture = new PowerBarSketch(options.PowerBarLocation == 1, options.PowerBarOrientation == 1);
}
