using System.Reflection;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Module.LatestUpdate.Controller;
using Voxmoor.Module.LatestUpdate.View;
using Voxmoor.Service.Configuration;
using Voxmoor.View.MainMenu.OnlineHelpView;
using Voxmoor.View.Shared.Options;

namespace Showcase.Pages;

/// <summary>The windows behind the main menu. `SHOW` names a part of one, such as a group of the options.</summary>
internal static class MenuPages
{
    private static string Part => Environment.GetEnvironmentVariable("SHOW") ?? "";

    [ShowcasePage("options")]
    private static void Options(Stage stage)
    {
        stage.Frames = 20;
        var container = Windows.Prepare(stage);
        container.Bind<IGameConfigurationService>().ToInstance(DispatchProxy.Create<IGameConfigurationService, Nothing>());
        var view = container.Instantiate<OptionsView>();
        view.SetOptionsSupport(GlobalGameType.CreativeRentable);
        container.Resolve<Zorv.View.IViewStack>().Show(view);
        stage.Later(() => view.SelectGroup(Enum.TryParse<OptionsGroupType>(Part, out var group) ? group : OptionsGroupType.Profile));
    }

    [ShowcasePage("help")]
    private static void Help(Stage stage) => Windows.Show<OnlineHelpView>(stage, view =>
        view.Initialize(Part.Length > 0 ? Enum.Parse<HelpType>(Part) : (HelpType)0xFFFF, Part.Length > 0 ? 1 : 10));

    [ShowcasePage("update")]
    private static void Update(Stage stage)
    {
        var container = Windows.Prepare(stage);
        Windows.BindTemplate(container, "View/MainMenu/LatestUpdateWindow");
        container.Bind<ILatestUpdateController>().ToInstance(DispatchProxy.Create<ILatestUpdateController, Nothing>());
        var view = container.Instantiate<LatestUpdateDialog>();
        container.Resolve<Zorv.View.IViewStack>().Show(view);
        if (Part == "News") view.SetWhatIsNew();
        else view.SetCriticalUpdate();
    }

    /// <summary>Answers every question with nothing.</summary>
    public class Nothing : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
            targetMethod!.ReturnType is { IsValueType: true } type && type != typeof(void) ? Activator.CreateInstance(type) : null;
    }
}
