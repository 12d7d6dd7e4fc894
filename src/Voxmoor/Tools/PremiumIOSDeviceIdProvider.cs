using GameEngine.Platform;

namespace Voxmoor.Tools;

/// <summary>The premium edition takes the id that the system keeps for all applications, where there is one.</summary>
public sealed class PremiumIOSDeviceIdProvider : DeviceIdProvider
{
    protected override string Create() => PlatformServices.OpenDeviceId is { Length: > 0 } id ? id : base.Create();
}
