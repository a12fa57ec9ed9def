/*
 * Gives code a fixed name for single cues, so that callers need not carry the keys themselves.
 * Each property looks its cue up in the static Values collection by a literal key, anew at every
 * read, and keeps nothing here. The collection must therefore hold the entry before the property
 * is read, and a key that is changed on one side only no longer finds its cue.
 */
namespace Rackmoor;

/// <summary>The cues by their names.</summary>
public sealed partial class CueData
{
    /// <summary>
    /// The compiler checks the name but not the key: a mistyped key still builds and shows itself
    /// only when the property is read.
    /// </summary>
    public static CueData OneBeginnerCue => Values["378bbf856c9a5d31b934bb5f01bc0ab5"];

    /// <summary>
    /// Stands out of numeric order without effect, since neither the place in this list nor the
    /// number in the name takes part in the lookup.
    /// </summary>
    public static CueData FortyThreeCompositeCue => Values["87f10250d8ff5d23a9894833f9d64555"];

    public static CueData TwoClassicCue => Values["16271c7591de58d8bd6bd6029327e2ef"];

    public static CueData FourModernCue => Values["513ca1947aec5da3a424ec7636da0af3"];

    public static CueData SixVictoryCue => Values["88b6622bdc845255aad7cb350132a3dc"];

    public static CueData EightTraditionalCue => Values["d7c007da584f5a43aa6f404a8208d1a9"];

    public static CueData NineSheepCue => Values["fe5bf22fba495c019319e3ddff6ad082"];

    public static CueData ElevenDigitizedCue => Values["e9cf23a539d856458da79dff6e7f7e91"];

    public static CueData ThirteenBronzeCue => Values["8d48bda34db8531ea46349c64ed1518b"];

    public static CueData FifteenPotterCue => Values["e4b3792093005966b3183a96247a2489"];

    public static CueData SixteenRoyalBlueCue => Values["c10cb4beadee5bb4a25222b3f9b198af"];

    public static CueData EighteenTitaniumCue => Values["5ed7312d47105c63a8e64fd315d9bce4"];

    public static CueData TwentyBlackMatteCue => Values["b949dca73a2e56b8bc85fd9743575866"];

    public static CueData TwentyOneJadeCue => Values["7c50314a8e4a58bcba62505ff6f50edb"];

    public static CueData TwentyThreeFlameCue => Values["2cc5d98f5d355b9f8b0ddec45bdf331c"];

    public static CueData TwentyFourMillionaireCue => Values["805f46894014501692b0d8e75cbab31c"];

    public static CueData TwentySixRubyCue => Values["cd2cfa3bb02c519da6cb90d993428c0c"];

    public static CueData TwentySevenJesterCue => Values["6edbe2530ef852f39c3a7c6809ae5427"];

    public static CueData TwentyNineElvenCue => Values["4489c45cc0fe57c496920f2fbf65402a"];

    public static CueData ThirtyBeachBallCue => Values["396fbeed748555629e1dfa84188f975e"];

    public static CueData ThirtyTwoMajesticCue => Values["2ae86a4975cf5ddca75bc36c19c291ab"];

    public static CueData ThirtyFourPalladiumCue => Values["396137d5b8b856c3afe7cef602a59dcb"];

    public static CueData ThirtyFiveCobraCue => Values["9bfe609d3684535d80ab427d65f351ad"];

    public static CueData ThirtySevenAristocratCue => Values["7d16fcc5e2245701bb6bac372d3b58d1"];

    public static CueData ThirtyEightPhantomCue => Values["9e5ecb107feb588c948b7bd096f60768"];

    public static CueData ThirtyNineWhiteglassCue => Values["d429a0265a2955b88afae0b11e6bf7c8"];

    public static CueData FortyTigerCue => Values["3cfa334c016d57d9958cbef95083ecaa"];

    public static CueData FortyOneTestTubeCue => Values["d539c0121b4b5ce3a86beaa5aaba5d87"];

    public static CueData FortyTwoEagleCue => Values["9adebcc2335b5216b417612170861351"];

    /// <summary>
    /// From here on the names carry no number; the key alone still decides which cue is found.
    /// </summary>
    public static CueData HolidayCue => Values["f9a85811bd16544fb59ea1a8f84f2bc6"];

    public static CueData SnowfallCue => Values["0af45118610c5d3ba4b2e88cb0e8d848"];
}
