/*
 * Covers storage folders, the permission dialog and the device id by filling the static hooks of
 * PlatformServices with small fakes. A test sets the hook it needs and then runs the game code
 * that reads it. The hooks, the message box handler and the application state are shared by the
 * whole process, so Dispose has to put them back.
 */
using GameEngine.Loop;
using GameEngine.Platform;
using GameEngine.Scene;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.PermissionsManager;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Core;

/// <summary>What the game does on a platform that has more than a desktop.</summary>
public sealed class PlatformServicesTests : InterfaceTest
{
    /// <summary>
    /// Field initialisers run before the test body, so this keeps the handler that was there before
    /// a test replaces it.
    /// </summary>
    private readonly Action<string, string>? _messageBox = MessageBox.Handler;

    public override void Dispose()
    {
        (PlatformServices.Permissions, PlatformServices.SharedContent, PlatformServices.ExternalFolders) = (null, null, null);
        MessageBox.Handler = _messageBox;
        Application.Reset();
        base.Dispose();
    }

    [Fact]
    public void AMemoryCardIsPreferredToTheBuiltInStorage()
    {
        // Without a hook the answer is an empty string, not null.
        Assert.Equal("", Tools.Tools.GetAndroidExternalFilesDir());
        List<ExternalFolder> folders = [new("/built-in", true, true), new("/other", false, false)];
        PlatformServices.ExternalFolders = () => folders;
        Assert.Equal("/built-in", Tools.Tools.GetAndroidExternalFilesDir());
        folders.Insert(0, new ExternalFolder("/card", true, false));
        Assert.Equal("/card", Tools.Tools.GetAndroidExternalFilesDir());
    }

    [Theory]
    [InlineData(true, "message", "go on")]
    [InlineData(false, "message", "request", "quit")]
    public void TheStorageIsExplainedBeforeItIsAskedFor(bool isGrantedMeanwhile, params string[] expected)
    {
        var steps = new List<string>();
        MessageBox.Handler = (_, _) => steps.Add("message");
        var prompt = PlatformServices.Permissions = Substitute.For<IPermissionPrompt>();
        // The permission is missing at first; in the granted case it counts as given once the
        // message has been shown.
        prompt.IsGranted("").ReturnsForAnyArgs(_ => isGrantedMeanwhile && steps.Count > 0);
        prompt.WhenForAnyArgs(it => it.Request("")).Do(_ => steps.Add("request"));
        new SceneObject().AddComponent<PermissionsRationaleDialog>().PermissionResponse += quit => steps.Add(quit ? "quit" : "go on");
        Frame();
        // The player leaves and returns twice. If the permission is still missing, the first
        // return leads to the request and the second to quitting; if it was granted, the second
        // round must add nothing.
        foreach (var hasFocus in new[] { false, true, false, true })
            Application.ReportFocus(hasFocus);
        Assert.Equal(expected, steps);
    }

    [Theory]
    [InlineData("two org.voxmoor.forge", true, "two")]
    [InlineData("org.voxmoor.forge", true, "org.voxmoor.forge")]
    [InlineData("two org.voxmoor.forge", false, "org.voxmoor.forge")]
    [InlineData("three", true, "[0-9a-f]{32}")]
    public void TheDeviceIdComesFromASiblingThenFromTheOwnProviderThenFromTheDevice(string installed, bool isConfigured, string id)
    {
        var published = installed.Split(' ').ToDictionary(name => $"content://{name}.SharedContentProvider/data", name => $"{name}\0");
        // An address that isn't published throws KeyNotFoundException, so the provider has to
        // survive a failed source and try the next. The value ends in a zero character, which must
        // not reach the id.
        PlatformServices.SharedContent = address => published[address];
        var configuration = new GameConfiguration();
        configuration.BundleSettings.ContentProviders.AddRange([new Setting<string>("one"), new Setting<string>("two")]);
        var service = Substitute.For<IGameConfigurationService>();
        service.Configuration.Returns(configuration);
        var provider = new AndroidDeviceIdProvider { GameConfigurationService = isConfigured ? service : null };
        Assert.Matches($"^{id}$", provider.DeviceId);
    }
}
