/*
 * Builds the node tree of the map scene in code. Compose first makes the parts that several others
 * refer to, such as the camera, the scroll view and the input blocker, then hands them to the
 * SagaMap, and last hangs them into the tree. ComposeControls adds the screen-fixed layer with the
 * buttons, and takes much of what it places from the members of that same map. PaintControlsAhead
 * composes the scene a second time, for its controls alone, while a match is still open.
 */
using System.Numerics;
using Korvelin.Localization;
using Korvelin.Rackmoor.Promos;
using Korvelin.Rackmoor.Map.Friends;
using Korvelin.Rackmoor.Menus;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The place between matches: the map with its levels. Leaving, winning and losing lead here.</summary>
public static class SagaMapScene
{
    public const string Name = "SagaMap";

    /// <summary>What the camera sees of the map, in units; in a window of another shape it sees more.</summary>
    public static readonly Vector2 View = new(1600, 900);

    /// <summary>
    /// Passes the method and not its result, so a run of the template makes new nodes and
    /// components.
    /// </summary>
    public static SceneTemplate CreateTemplate() => new(Name, Compose);

    /// <summary>
    /// Runs for PaintControlsAhead too, so a call is no sign that the player has come to the map.
    /// </summary>
    public static IEnumerable<SceneNode> Compose()
    {
        // The orthographic size reaches from the middle to the upper edge, hence half the height:
        // 900 / 2 = 450 units.
        var camera = new Camera { OrthographicSize = View.Y / 2, Background = Color.Hex("#1F86E0") };
        // Streamer, vertical movement, flight and animations must get this same instance, or they
        // would follow a different scroll position than the map does.
        var view = new SagaMapScrollRect { camera = camera };
        // Made ahead of the tree because the streamer and the map need them as parents. Both start
        // at the same origin, so a position on the map means the same place in either.
        var (slices, levels, pin) = (new SceneNode("Slices", Origin()), new SceneNode("Levels", Origin()), SagaMapPlayerPin.Create());
        var ground = new CanvasGroup();
        var flight = new FlightView { scrollRect = view, camera = camera };
        // The order counts: the map takes child 0 as the clouds to the previous tour (-1) and
        // child 1 as those to the next (1). The area is passed as a function, so it is read from
        // the flight when asked for and not fixed here.
        var clouds = new SceneNode("Clouds", Origin()) { TourClouds.Create(-1, () => flight.Area, ground), TourClouds.Create(1, () => flight.Area, ground) };
        var loadingText = LoadingText.Create(TextStyles.Headline with { Size = 60 });
        // Map and animations manager share it, so the map's IsBusy also tells when the manager has
        // blocked the input.
        var blocker = new SagaMapInputBlocker();
        var starRoad = StarRoadButton.Create(Place.At(0, 0, 150, 134, 26, 26));
        var (fog, offers) = (new FogOfWarController(), PromoPlaces.ComposeForMap());
        // Its required members are filled before any node exists. The components that are made
        // inside this initializer get their places further down, through the map's members; one
        // that is added here needs a node there as well.
        var map = new SagaMap
        {
            scrollRect = view,
            mapStreamer = new() { scrollRect = view, slicesParent = slices, camera = camera },
            verticalMovement = new() { scrollRect = view, camera = camera },
            playerPin = pin.GetComponent<SagaMapPlayerPin>()!,
            foreground = levels,
            fogOfWarController = fog,
            cameraShake = new() { shakeAmplitude = 22 },
            cloudsPrevious = clouds.Children[0].GetComponent<TourClouds>()!,
            cloudsNext = clouds.Children[1].GetComponent<TourClouds>()!,
            ends = new("Ends", Origin()),
            flightView = flight,
            inputBlocker = blocker,
            offers = offers.GetComponent<RKMSingleDisplayComponent>()!,
            starRoadButton = starRoad.GetComponent<StarRoadButton>()!,
            animationsManager = new()
            {
                playerPin = pin.GetComponent<SagaMapPlayerPin>()!,
                scrollRect = view,
                inputBlocker = blocker,
                director = new(),
                fogOfWarController = fog,
                starsCollectedAnimation = new() { mainCamera = camera },
                mainMenuItemsAnimationsManager = new(),
                loadingText = loadingText.GetComponent<LoadingText>()!,
            },
        };
        // The controls have to stay the last root, since PaintControlsAhead picks them with
        // Last().
        return
        [
            new("Camera") { camera, map.cameraShake, new CameraScaler { targetResolution = View } },
            new("Reports") { new MainMenuInteractionImplementation() },
            new("Invitations") { new SuggestFacebookLogin() },
            new("Song") { new SceneSong(ChooseSong) },
            new("Map", Place.Centre(0, 0))
            {
                new Canvas { Mode = CanvasMode.World },
                new SceneNode("View", Place.Centre(0, TourPlan.Height))
                {
                    view,
                    // After the view: they follow it in the same frame.
                    map.verticalMovement,
                    map.mapStreamer,
                    flight,
                    new SceneNode("Land", Place.At(0, 0.5f, 0, TourPlan.Height))
                    {
                        new SceneNode("Ground", Origin())
                        {
                            // Slices, levels, boxes, fog and friends hang under this group.
                            // Clouds, aeroplanes and pin are in the Sky node, outside it, so what
                            // the clouds do to the group leaves them alone.
                            ground,
                            OpenSea.Create(),
                            slices,
                            levels,
                            new SceneNode("Boxes", Origin()) { new MidCityRewardManager { sagaMap = map } },
                            new SceneNode("Fog", Origin()) { map.fogOfWarController },
                            new SceneNode("Friends", Origin()) { new FriendsOnSagaMapManager { sagaMap = map } },
                        },
                        new SceneNode("Sky", Origin())
                        {
                            // Over the locks of cities, which lie above the fog.
                            new Canvas { OverrideSorting = true, SortingOrder = 2 },
                            clouds,
                            map.ends,
                            new SceneNode("Pin", Origin()) { pin },
                        },
                    },
                },
            },
            offers,
            ComposeControls(map, camera),
        ];
    }

    /// <summary>Has its buttons and signs painted while another scene is still open.</summary>
    public static void PaintControlsAhead()
    {
        // A root for this call alone, with the same canvas and scaler as the controls have.
        var screen = new SceneNode("Painting", Place.Fill()) { new Canvas(), new KVCanvasScaler() }.Enter();
        // The whole scene is composed anew, but of its roots just the controls are used.
        PaintingAhead.Begin(Compose().Last(), screen);
        screen.Destroy();
    }

    /// <summary>
    /// The map component itself sits here, not on the Map node. Each Movable group gets the
    /// direction of the edge its buttons are anchored to, for example -UnitX for the left, so a new
    /// button belongs in the group of its own edge. The input blocker comes after the buttons, to
    /// lie over them.
    /// </summary>
    private static SceneNode ComposeControls(SagaMap map, Camera camera) => new("Journey", Place.Fill())
    {
        new Canvas(),
        new KVCanvasScaler(),
        map,
        new SagaMapKeys(map),
        new SceneNode("Loading", Place.Centre(0, 0, 0, -300)) { map.animationsManager.loadingText.Node },
        new ExitApplicationConfirmationPopupController(StateIdentifier.SagaMapState, () => !map.IsBusy),
        Movable(Vector2.UnitY, new SceneNode("Shade", Place.Top(150)) { new Image { Picture = new TopShade(), IsHitTarget = false } }),
        new SceneNode("Safe area", Place.Fill())
        {
            new SafeArea(),
            Movable(
                -Vector2.UnitX,
                PinArrow.Create(map, -1),
                DailyBonusEntryButton.Create(Place.At(0, 0, 130, 170, 36, 366)),
                TournamentButton.Create(Place.At(0, 0, 130, 166, 36, 190)),
                TournamentSurpassMessage.Create(Place.At(0, 0, 300, 96, 180, 226))),
            Movable(Vector2.UnitX, PinArrow.Create(map, 1), NextFriendBadge.Create(map), PromoPlaces.ComposeBadge(Place.At(1, 1, 110, 140, -8, -110))),
            Movable(
                Vector2.UnitY,
                [
                    .. MapBar.Compose(),
                    CityNameLabel.Create(map, Place.At(0.5f, 1, 256, 66, 0, -26)),
                    IconButton.Create(Glyphs.Gear, ButtonColor.Blue, StateIdentifier.SettingsState.Enter, Place.At(1, 1, 78, 78, -24, -20)),
                ]),
            Movable(
                -Vector2.UnitY,
                map.starRoadButton.Node,
                WorldTourButton.Create(Place.At(0, 0, 150, 134, 200, 26)),
                CueRoomButton.Create(Place.At(0, 0, 150, 134, 374, 26)),
                ProgressiveVideoRewardsEntryButton.Create(Place.At(1, 0, 130, 172, -113, 154)),
                GameButton.Create(LocalizationKeys.INFO_PLAY, ButtonColor.Green, map.PlayCurrentLevel, Place.At(1, 0, 248, 96, -54, 40))),
        },
        new SceneNode("Animations", Place.Fill())
        {
            new SignalReceiver(),
            map.animationsManager.starsCollectedAnimation,
            new TrophiesCollectedAnimation { mainCamera = map.animationsManager.starsCollectedAnimation.mainCamera, sagaMap = map },
            map.animationsManager.mainMenuItemsAnimationsManager,
            map.animationsManager,
            // After the manager, which so no longer hears it when the map is left in the middle of a sequence.
            map.animationsManager.director,
        },
        new SceneNode("Input blocker", Place.Fill()) { new NonDrawingGraphic(), map.inputBlocker },
        CrownRewardLook.Compose(camera),
    };

    /// <summary>Whoever has come as far as the third city has heard the first song often.</summary>
    private static Song ChooseSong()
    {
        var maximum = PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex;
        // With one city completed it is still Song.Map, with two it becomes Song.Evening. While
        // there is no layout data the comparison with null is false, which also gives Song.Map.
        return WorldLayoutService.Instance.WorldLayoutData?.CalculateNumberOfCitiesCompleted(maximum) >= 2 ? Song.Evening : Song.Map;
    }

    /// <summary>Buttons that leave the screen this way while the player flies.</summary>
    private static SceneNode Movable(Vector2 way, params IEnumerable<SceneNode> buttons) => new("Buttons", Place.Fill()) { new MainMenuMovableItem(way), buttons };

    /// <summary>The map's own: its left end at half its height.</summary>
    private static RectTransform Origin() => Place.At(0, 0.5f, 0, 0);

    /// <summary>Lets white letters stand out from bright land.</summary>
    private sealed record TopShade : Picture
    {
        private static readonly Color Night = Color.Hex("#0B2F7A");

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            // The stops are shares of the height: in a strip of 150 the opacity is 0.62 at the
            // top, 0.28 at 75 and 0 at 150, so no edge shows where the shade ends. The brush is
            // disposed after the drawing.
            using var shade = Brush.Fill(Brush.Down(0, size.Y, (0, Night.WithAlpha(0.62f)), (0.5f, Night.WithAlpha(0.28f)), (1, Night.WithAlpha(0))));
            canvas.DrawRect(0, 0, size.X, size.Y, shade);
        }
    }
}
