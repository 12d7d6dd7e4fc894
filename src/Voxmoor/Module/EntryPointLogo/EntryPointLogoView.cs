using Voxmoor.View;

namespace Voxmoor.Module.EntryPointLogo;

/// <summary>The first thing that the player sees. It needs no texts, so it's there before the languages are.</summary>
public sealed class EntryPointLogoView(EntryPointLogoTemplate template) : View<EntryPointLogoTemplate>(template, null)
{
    protected override bool HasLegacyAlignment => true;

    public override void Dispose()
    {
        Template.SceneObject.DestroyNow();
        base.Dispose();
    }
}
