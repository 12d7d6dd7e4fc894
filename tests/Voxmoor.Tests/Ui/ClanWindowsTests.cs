using GameEngine.Injection;
using GameEngine.Resources;
using Voxmoor.Controller.Clans;
using Voxmoor.Controller.Clans.IconEditor;
using Voxmoor.Controller.Clans.NotificationSettings;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.Tools.Utils.Textures.Data;
using Voxmoor.View.Clans;
using Voxmoor.View.Clans.NotificationSettings;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class ClanWindowsTests : InterfaceTest
{
    private readonly List<object?> _requests = [];
    private ClanRole _role = ClanRole.Leader;

    public ClanWindowsTests()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.Bind<IAccount>().ToInstance(Fake.Of<IAccount>((method, arguments) => method.Name switch
        {
            "get_ClanRole" => _role,
            "get_NotificationBits" => 1L << 14 | 1L << (int)pNotification.ClanMateLeft,
            "IsNotificationEnabled" => (pNotification)arguments[0]! != pNotification.ClanMateLeft,
            _ => null,
        }));
        Container.Bind<IClansService>().ToInstance(Fake.Of<IClansService>((method, arguments) =>
        {
            if (method.Name.StartsWith("Update", StringComparison.Ordinal))
                _requests.Add(arguments[0]);
            return method.Name == "get_MyClanInfo"
                ? new ClanInfo(new pClan { Id = 7, Name = "Night Owls", Tag = "OWLS", Description = "old", Language = "en" })
                : null;
        }));
        Container.Bind<ISpinnerController>().ToInstance(Fake.Of<ISpinnerController>());
        Container.Bind<IClanIconCreationService>().ToInstance(Fake.Of<IClanIconCreationService>());
        Container.Bind<IClanLogosContainer>().ToInstance(Fake.Of<IClanLogosContainer>((method, _) =>
            method.ReturnType == typeof(Task<TextureInfo>) ? Task.FromResult(new TextureInfo(0, null)) : null));
        Container.Bind(typeof(IPoolableFactory<>)).To(typeof(PoolableFactory<>));
        Container.Bind<IStringDropDownItem>().To<StringDropDownItem>();
        Container.Bind<ICreateClanView>().To<CreateClanView>().Single();
        Container.Bind<IClanNotificationSettingsView>().To<ClanNotificationSettingsView>().Single();
        Container.Bind<EditClanController>().Single();
        Container.Bind<IEditClanController>().ToContract<EditClanController>();
        Container.Bind<ClanIconEditorController>().Single();
        Container.Bind<ClanNotificationSettingsController>().Single();
    }

    [Theory]
    [InlineData(ClanRole.Leader, true)]
    [InlineData(ClanRole.Officer, false)]
    public void OnlyWhatChangedIsSentAndOnlyByTheLeader(ClanRole role, bool isSent)
    {
        _role = role;
        Container.Resolve<EditClanController>().ShowMyClanInfo();
        Frame();
        Find<UIInputAdvanced>("DescriptionInput").Value = "new ";
        Find<UIButtonAdv>("PositiveButton").SimulateClick();
        Assert.Equal(isSent ? [new pClan { Id = 7, Description = "new" }] : [], _requests);
    }

    [Fact]
    public void NotificationsOfOthersStayAsTheyAre()
    {
        Container.Resolve<ClanNotificationSettingsController>().ShowView();
        var view = Container.Resolve<IClanNotificationSettingsView>();
        Assert.False(view.UserLeftClan);
        (view.UserLeftClan, view.LeaderChanged) = (true, false);
        Find<UIButtonAdv>("SaveButton").SimulateClick();
        Assert.Equal([1L << 14 | 1L << (int)pNotification.ClanLeaderChanged], _requests);
    }

    private T Find<T>(string name) where T : GameEngine.Scene.Component =>
        Root.SceneObject.GetComponentsInChildren<T>(true).Single(component => component.Name == name);
}
