using System.Globalization;

namespace Rackmoor;

/// <summary>Shows how the game runs, which build it is, and what actions of the debug menu report.</summary>
public sealed class DebugDisplay : SceneComponent
{
    private const string fpsFormatString = "{0} ms ({1} fps)  |  Mem: {2} Mb";

    /// <summary>Numbers that change in every frame can't be read.</summary>
    private const float TextTime = 0.25f;

    public bool showFPSAndMemoryInfo = true;
    public bool showBuildDateInformation = true;

    /// <summary>Fewer frames per second turn the line red.</summary>
    public int fpsDropThreshold = 55;

    /// <summary>So do more megabytes.</summary>
    public int memoryThreshold = 800;

    public required Label leftTextMesh;
    public required Label rightTextMesh;

    public required Label log;

    /// <summary>It is there only while there is something to read.</summary>
    public required SceneNode logPanel;
    public required StringVariable[] logContent;

    private DebugDisplayLogger? debugLogger;
    private float deltaTime;
    private float sinceText = TextTime;

    /// <summary>When the game's code was written to the disk, in local time.</summary>
    public static DateTime BuildDateTime
    {
        get
        {
            var code = Path.Combine(AppContext.BaseDirectory, $"{typeof(DebugDisplay).Assembly.GetName().Name}.dll");
            return TimeZoneInfo.ConvertTimeFromUtc(File.GetLastWriteTimeUtc(code), Application.Clock.LocalTimeZone);
        }
    }

    protected override void OnWake()
    {
        if (showBuildDateInformation)
        {
            rightTextMesh.Text = string.Format(CultureInfo.InvariantCulture, "Built on {0}", BuildDateTime);
        }
    }

    protected override void OnEnable()
    {
        debugLogger = new(logContent);
        debugLogger.DisplayLogString.OnValueSet += LogContentSet;
        debugLogger.Refresh();
    }

    protected override void OnDisable() => debugLogger?.Dispose();

    protected override void OnUpdate()
    {
        if (showFPSAndMemoryInfo)
        {
            UpdateFPS(Application.Time.UnscaledDeltaTime);
        }
    }

    private void UpdateFPS(float frameTime)
    {
        deltaTime += (frameTime - deltaTime) * 0.1f;
        sinceText += frameTime;
        if (sinceText < TextTime)
        {
            return;
        }

        sinceText = 0;
        var memory = Environment.WorkingSet / 1_048_576f;
        var isPoor = memory > memoryThreshold || 1 / deltaTime < fpsDropThreshold;
        leftTextMesh.Color = isPoor ? new(1, 0, 0) : Color.White;
        leftTextMesh.Text = string.Format(CultureInfo.InvariantCulture, fpsFormatString, MathF.Round(deltaTime * 1000, 2), MathF.Round(1 / deltaTime), MathF.Round(memory));
    }

    private void LogContentSet(string text)
    {
        logPanel.IsActive = text.Length > 0;
        log.Text = text;
    }
}
