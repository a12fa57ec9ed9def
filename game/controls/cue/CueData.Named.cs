namespace Rackmoor;

/// <summary>The cues by their names.</summary>
public sealed partial class CueData
{
    public static CueData OneBeginnerCue => CuesData.Instance.Find("378bbf856c9a5d31b934bb5f01bc0ab5");

    public static CueData FortyThreeCompositeCue => CuesData.Instance.Find("87f10250d8ff5d23a9894833f9d64555");

    public static CueData TwoClassicCue => CuesData.Instance.Find("16271c7591de58d8bd6bd6029327e2ef");

    public static CueData FourModernCue => CuesData.Instance.Find("513ca1947aec5da3a424ec7636da0af3");

    public static CueData SixVictoryCue => CuesData.Instance.Find("88b6622bdc845255aad7cb350132a3dc");

    public static CueData EightTraditionalCue => CuesData.Instance.Find("d7c007da584f5a43aa6f404a8208d1a9");

    public static CueData NineSheepCue => CuesData.Instance.Find("fe5bf22fba495c019319e3ddff6ad082");

    public static CueData ElevenDigitizedCue => CuesData.Instance.Find("e9cf23a539d856458da79dff6e7f7e91");

    public static CueData ThirteenBronzeCue => CuesData.Instance.Find("8d48bda34db8531ea46349c64ed1518b");

    public static CueData FifteenPotterCue => CuesData.Instance.Find("e4b3792093005966b3183a96247a2489");

    public static CueData SixteenRoyalBlueCue => CuesData.Instance.Find("c10cb4beadee5bb4a25222b3f9b198af");

    public static CueData EighteenTitaniumCue => CuesData.Instance.Find("5ed7312d47105c63a8e64fd315d9bce4");

    public static CueData TwentyBlackMatteCue => CuesData.Instance.Find("b949dca73a2e56b8bc85fd9743575866");

    public static CueData TwentyOneJadeCue => CuesData.Instance.Find("7c50314a8e4a58bcba62505ff6f50edb");

    public static CueData TwentyThreeFlameCue => CuesData.Instance.Find("2cc5d98f5d355b9f8b0ddec45bdf331c");

    public static CueData TwentyFourMillionaireCue => CuesData.Instance.Find("805f46894014501692b0d8e75cbab31c");

    public static CueData TwentySixRubyCue => CuesData.Instance.Find("cd2cfa3bb02c519da6cb90d993428c0c");

    public static CueData TwentySevenJesterCue => CuesData.Instance.Find("6edbe2530ef852f39c3a7c6809ae5427");

    public static CueData TwentyNineElvenCue => CuesData.Instance.Find("4489c45cc0fe57c496920f2fbf65402a");

    public static CueData ThirtyBeachBallCue => CuesData.Instance.Find("396fbeed748555629e1dfa84188f975e");

    public static CueData ThirtyTwoMajesticCue => CuesData.Instance.Find("2ae86a4975cf5ddca75bc36c19c291ab");

    public static CueData ThirtyFourPalladiumCue => CuesData.Instance.Find("396137d5b8b856c3afe7cef602a59dcb");

    public static CueData ThirtyFiveCobraCue => CuesData.Instance.Find("9bfe609d3684535d80ab427d65f351ad");

    public static CueData ThirtySevenAristocratCue => CuesData.Instance.Find("7d16fcc5e2245701bb6bac372d3b58d1");

    public static CueData ThirtyEightPhantomCue => CuesData.Instance.Find("9e5ecb107feb588c948b7bd096f60768");

    public static CueData ThirtyNineWhiteglassCue => CuesData.Instance.Find("d429a0265a2955b88afae0b11e6bf7c8");

    public static CueData FortyTigerCue => CuesData.Instance.Find("3cfa334c016d57d9958cbef95083ecaa");

    public static CueData FortyOneTestTubeCue => CuesData.Instance.Find("d539c0121b4b5ce3a86beaa5aaba5d87");

    public static CueData FortyTwoEagleCue => CuesData.Instance.Find("9adebcc2335b5216b417612170861351");

    public static CueData HolidayCue => CuesData.Instance.Find("f9a85811bd16544fb59ea1a8f84f2bc6");

    public static CueData SnowfallCue => CuesData.Instance.Find("0af45118610c5d3ba4b2e88cb0e8d848");
}
