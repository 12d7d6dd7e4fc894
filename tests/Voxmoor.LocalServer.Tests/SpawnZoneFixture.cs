namespace Voxmoor.LocalServer.Tests;

/// <summary>A quiet server whose shared maps have their spawn zones.</summary>
public sealed class SpawnZoneFixture : ServerFixture
{
    protected override bool HasSpawnZones => true;
}
