using GameEngine.Platform;
using Voxmoor.Controller;
using Voxmoor.Controller.Game.HUD.Nickname;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Module.BossHealthBar.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Tools;
using Voxmoor.Tests.Core;
using Voxmoor.Tools.Utils.Textures.Data;
using Voxmoor.View.Entity;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.HUD.Nickname;
using Voxmoor.View.Game.Shared;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class HudTests : InterfaceTest
{
    [Fact]
    public void AMissingLogoIsNotAskedForInEveryFrame()
    {
        var requests = 0;
        Container.Bind<IPoolableFactory<INicknameView>>().ToInstance(Fake.Of<IPoolableFactory<INicknameView>>((method, _) =>
            method.Name == "Create" ? Fake.Of<INicknameView>() : null));
        Container.Bind<IToolsService>().ToInstance(Fake.Of<IToolsService>((method, _) =>
            method.ReturnType == typeof(ITimeController) ? Fake.Of<ITimeController>() : null));
        Container.Bind<IClanLogosContainer>().ToInstance(Fake.Of<IClanLogosContainer>((method, _) =>
        {
            if (method.ReturnType != typeof(Task<TextureInfo>))
                return null;
            requests++;
            return Task.FromResult(new TextureInfo(5, null));
        }));
        var names = Container.Instantiate<NicknameController>();
        names.ShowNickname(Fake.Of<IEnemyNickname>((method, _) => method.Name switch
        {
            "get_IsVisible" or "get_NickCanBeShown" => true,
            "get_ClanInfo" => new ClanInfo(new pClan { Id = 7, ImageId = 5, Name = "Night Owls", Tag = "OWLS" }),
            _ => null,
        }));
        for (var i = 0; i < 5; i++)
            Frame();
        Assert.Equal(1, requests);
    }

    [Fact]
    public void TheBarFollowsABossThatComesBackIntoSight()
    {
        var bar = Container.Instantiate<BossHealthBar>();
        Action? before = null, now = null;
        bar.Initialize(Boss(100, change => before = change));
        bar.Initialize(Boss(40, change => now = change));
        Assert.Null(before);
        Assert.NotNull(now);
        Assert.Equal(0.4f, bar.HealthBarValue);

        static IMobEntity Boss(int health, Action<Action?> listen) => Fake.Of<IMobEntity>((method, arguments) =>
        {
            if (method.Name.EndsWith("_HealthChanged", StringComparison.Ordinal))
                listen(method.Name[0] == 'a' ? (Action?)arguments[0] : null);
            return method.Name switch { "get_Id" => 3L, "get_Health" => health, "get_MaxHealth" => 100, "get_Name" => "Bee Queen", _ => null };
        });
    }

    [Theory]
    [InlineData(SystemLanguage.Swedish, "Inte tillräckligt")]
    [InlineData(SystemLanguage.Chinese, "设备上没有")]
    [InlineData(SystemLanguage.Turkish, "Not enough free space")]
    public void AFullDiskIsExplainedInTheLanguageOfTheSystem(SystemLanguage language, string start) =>
        Assert.StartsWith(start, NotEnoughSpaceDialog.GetNotEnoughFreeSpaceAlertText(language), StringComparison.Ordinal);
}
