namespace Korvelin.Core;

public enum SafeAreaDifferenceType
{
    Any = 0,
    Width = 1,
    Height = 2,
}

/// <summary>Shows this object, or another picture on it, only where the device has a safe area.</summary>
public class KVSafeAreaAdapter : SceneComponent
{
    public SafeAreaDifferenceType detectionType;
    public bool changeActive;

    /// <summary>Whether the object is there with a safe area; without one it is the other way round.</summary>
    public bool activateOnSafeArea;

    public bool changeSprite;
    public Sprite? defaultSprite;
    public Sprite? safeAreaSprite;

    public void CheckActivation() => Activate(detectionType switch
    {
        SafeAreaDifferenceType.Any => SafeArea.HasDifferentSafeArea(),
        SafeAreaDifferenceType.Width => SafeArea.HasDifferentSafeWidth(),
        SafeAreaDifferenceType.Height => SafeArea.HasDifferentSafeHeight(),
        _ => false,
    });

    public void Activate(bool hasSafeArea)
    {
        if (changeActive)
        {
            Node.IsActive = activateOnSafeArea == hasSafeArea;
        }

        if (changeSprite)
        {
            var sprite = hasSafeArea ? safeAreaSprite : defaultSprite;
            GetComponent<SpriteRenderer>()?.Sprite = sprite;
            GetComponent<Image>()?.Sprite = sprite;
        }
    }

    // Goes on listening while the object is switched off, or nothing could switch it on again.
    protected override void OnWake()
    {
        SafeArea.SafeAreaChanged += CheckActivation;
        AtEnd(() => SafeArea.SafeAreaChanged -= CheckActivation);
        CheckActivation();
    }
}
