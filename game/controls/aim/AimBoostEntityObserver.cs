using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How strong the aim boost is.</summary>
public sealed class AimBoostEntityObserver : EntityObserver<AimBoost, AimBoostEntity, string>;
