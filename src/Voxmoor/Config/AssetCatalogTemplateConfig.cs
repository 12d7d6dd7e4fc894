using GameEngine.Scene;

namespace Voxmoor.Config;

/// <summary>Names a template that is built only while it is needed.</summary>
public abstract class AssetCatalogTemplateConfigBase : EngineObject
{
    /// <summary>The template's resource path.</summary>
    public abstract string Template { get; }
}

public class AssetCatalogTemplateConfig(string template) : AssetCatalogTemplateConfigBase
{
    public override string Template { get; } = template;
}
