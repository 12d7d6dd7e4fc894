using Voxmoor.Model.Core;

namespace Voxmoor.Config;

/// <summary>Names a template for each edition.</summary>
public sealed class AppTypeTemplateConfig(OneOfAsset<AppType, string> templates) : AssetCatalogTemplateConfigBase
{
    public override string Template => templates.Get(PlatformDependentConstants.AppType)!;
}
