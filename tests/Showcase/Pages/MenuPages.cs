using System.Reflection;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Service.Configuration;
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

    /// <summary>Answers every question with nothing.</summary>
    public class Nothing : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
            targetMethod!.ReturnType is { IsValueType: true } type && type != typeof(void) ? Activator.CreateInstance(type) : null;
    }
}
