/*
 * Samples the swamp's grass colour in 100 by 100 columns at height 64. Exactly two colours must
 * appear, each on 2,000 to 8,000 of the 10,000 cells, so neither may be a rare speck.
 */
using Voxmoor.Model.Map;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.World;

public class BiomeColorTests
{
    [Fact]
    public void SwampsHaveGrassOfBothGreens()
    {
        var tools = Substitute.For<IToolsService>();
        tools.CoordinatesOffsetService.Returns(new CoordinatesOffsetService());
        var swamp = new SwamplandBiomeColorGen(tools);
        var greens = Enumerable.Range(0, 100 * 100).CountBy(i => swamp.GetGrassColor(new Vector3i(i / 100, 64, i % 100), 6)).ToArray();
        Assert.Equal(2, greens.Length);
        Assert.All(greens, green => Assert.InRange(green.Value, 2_000, 8_000));
    }
}
