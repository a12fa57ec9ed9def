namespace Rackmoor;

/// <summary>A row of the credits.</summary>
public abstract record BaseCreditsItemModel(string Label);

/// <summary>The heading over all who did the same.</summary>
public sealed record CreditCategoryItemModel(string Role, int Order) : BaseCreditsItemModel(Role);

public sealed record CreditCellItemModel(string Name, CreditCategoryItemModel ParentCategory) : BaseCreditsItemModel(Name);
