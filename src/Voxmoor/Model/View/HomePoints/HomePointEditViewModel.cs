using Voxmoor.Model.Core.Sales;

namespace Voxmoor.Model.View.HomePoints;

/// <summary>What the dialog for a home point's name shows.</summary>
public sealed class HomePointEditViewModel
{
    public int HomePointsCount { get; set; }
    public string? InputText { get; set; }
    public int MaxNameLength { get; set; }
    public Money? Price { get; set; }

    /// <summary>A new point, not another name for one.</summary>
    public bool IsCreateMode { get; set; }

    public void Initialize(bool isCreateMode, int homePointsCount, Money? price, int maxNameLength) =>
        (IsCreateMode, HomePointsCount, Price, MaxNameLength, InputText) = (isCreateMode, homePointsCount, price, maxNameLength, null);

    public void UpdatePrice(Money? price) => Price = price;
}
