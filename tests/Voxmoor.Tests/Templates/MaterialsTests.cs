/*
 * Loads each path in `Materials.Paths` and expects a material whose shader is not "Empty", the
 * same instance on a second load, and null for an unknown path.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Templates;
using Xunit;

namespace Voxmoor.Tests.Templates;

public sealed class MaterialsTests
{
    [Fact]
    public void EveryMaterialHasAShaderAndIsSharedByItsPath()
    {
        Materials.Register();
        foreach (var path in Materials.Paths)
        {
            var material = ResourceLibrary.Load<Material>(path);
            // The path doubles as the failure message, so it names the material at fault.
            Assert.True(material is not null && material.Shader.Name != "Empty", path);
            Assert.Same(material, ResourceLibrary.Load<Material>(path));
        }

        Assert.Null(ResourceLibrary.Load<Material>("Materials/Nothing"));
    }
}
