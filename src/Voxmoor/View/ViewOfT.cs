using Voxmoor.Service.Localization;

namespace Voxmoor.View;

/// <summary>A window over a typed template, which leads to its widgets.</summary>
public abstract class View<T>(BaseVxmrTemplate template, ILocalizationService? localizationService)
    : View(template, localizationService) where T : BaseVxmrTemplate
{
    public T Template { get; } = (T)template;

    protected override bool SpecifyInitialization => false;

    protected override bool HasLegacyAlignment => false;
}
