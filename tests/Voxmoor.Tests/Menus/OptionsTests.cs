/*
 * Runs the real options controller, service and view together, with only the surroundings
 * substituted. Visit opens the options, lets the test act on rows through Click and Slide, and
 * closes them again. Meanwhile _reports collects the category of each OptionsUpdatedSignal and
 * _questions the dialogs shown. Some tests close the windows through the view stack instead, as
 * happens on a death, to check that this path ends a visit properly too.
 */
using System.Numerics;
using GameEngine.Resources;
using GameEngine.Ui;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Windows;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Options;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Shared.Options;
using Xunit;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.Tests.Menus;

public sealed class OptionsTests : InterfaceTest
{
    private readonly List<OptionsItemType> _reports = [];
    private readonly List<ShowDialogSignal> _questions = [];
    private readonly OptionsController _options;
    private readonly IMultipleInputDialogController _form;

    public OptionsTests()
    {
        // Templates are registered before a view is built from them.
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.BindSubstitute<IGameConfigurationService>().Configuration.AvailableModes.Returns(GlobalGameType.CreativeRentable);
        Container.BindSubstitute<ISpinnerController>();
        _form = Container.BindSubstitute<IMultipleInputDialogController>();
        Container.BindSelfAndInterfaces<Options>().Single();
        Container.Bind<IOptionsService>().To<OptionsService>().Single();
        Container.Bind<IOptionsView>().To<OptionsView>().Single();
        var signals = Container.Resolve<SignalBus>();
        signals.Subscribe<OptionsUpdatedSignal>(signal => _reports.Add(signal.OptionsCategory));
        signals.Subscribe<ShowDialogSignal>(_questions.Add);
        _options = Container.Instantiate<OptionsController>();
        Prefs.ParentalControlPassword.Value = "";
    }

    private IOptionsView View => Container.Resolve<IOptionsView>();

    /// <summary>
    /// Each of the five visits adds one entry to _reports: nothing touched, a slider moved and put
    /// back, another texture pack, all defaults restored, and a slider moved before the windows are
    /// closed from outside.
    /// </summary>
    [Fact]
    public void OnlyWhatDiffersAtTheEndIsReported()
    {
        Visit(() => { });
        Visit(() =>
        {
            var before = Prefs.FieldOfView.Value;
            Slide(OptionsItemType.FieldOfView, 1);
            Assert.Equal(95, Prefs.FieldOfView.Value);
            // The slider maps 0 to 1 onto 30 to 95, so this reverses value = 30 + 65 * position. A
            // field of view of 60, for example, gives 30 / 65, about 0.46.
            Slide(OptionsItemType.FieldOfView, (before - 30) / 65f);
        });
        Visit(() => Click(Prefs.TexturePack.Value == TexturePack.Medieval ? OptionsItemType.ClassicTexture : OptionsItemType.MedievalTexture));
        Visit(() =>
        {
            Click(OptionsItemType.RestoreDefaults);
            Frame();
            // Restoring asks first, and the defaults return only through the first button of that
            // latest dialog.
            _questions[^1].ButtonConfigs[0]!.OnClick!();
        });
        // A death closes all windows, and the options have no say in it.
        _options.Show(true);
        Slide(OptionsItemType.FieldOfView, 1);
        Container.Resolve<ViewStack>().CloseAll();
        Frame();
        Assert.Equal([OptionsItemType.None, OptionsItemType.None, (OptionsItemType)0x2001f800, OptionsItemType.All, OptionsItemType.FieldOfView], _reports);
    }

    /// <summary>
    /// Three letters are refused as the first input and four are accepted, and a second input that
    /// differs is marked on its own. "abc" with "abcd" breaks both rules, yet there is one message
    /// with both flags set.
    /// </summary>
    [Theory]
    [InlineData("abc", "abc", 1, MultipleInputWindowControllerErrors.First)]
    [InlineData("abc", "abcd", 1, MultipleInputWindowControllerErrors.First | MultipleInputWindowControllerErrors.Second)]
    [InlineData("abcd", "abce", 1, MultipleInputWindowControllerErrors.Second)]
    [InlineData("abcd", "abcd", 0, MultipleInputWindowControllerErrors.Ok)]
    public void TheParentalPasswordIsTypedTwice(string first, string second, int messages, MultipleInputWindowControllerErrors errors)
    {
        var model = new MultipleInputWindowViewModel { FirstInputText = first, SecondInputText = second };
        Visit(() =>
        {
            Click(OptionsItemType.ParentalControl);
            // The substituted form never closes by itself, so its event is raised by hand with the
            // model that holds the typed texts. The controller writes its verdict back into
            // Errors.
            _form.Closed += Raise.Event<Action<WindowButtonType, IMultipleInputWindowViewModel>>(WindowButtonType.Positive, model);
            Frame();
            Assert.Equal((messages, errors), (_questions.Count, model.Errors));
            // Only the right password leads into its group, and from there back leads to the profile, also after another window lay over it.
            ((Zorv.View.IView)View).OnVisible();
            Assert.Equal(messages == 0, View.CloseParentalControlGroup());
        });
        // The password is stored only when both inputs pass, so a refused one must not match
        // afterwards.
        Assert.Equal(messages == 0, ParentalPassword.Matches(first, Prefs.ParentalControlPassword.Value));
        Assert.False(ParentalPassword.Matches("abcx", Prefs.ParentalControlPassword.Value));
        // A stored value in the form of GenerateMD5 has to be accepted as well.
        Assert.True(ParentalPassword.Matches("abcd", Voxmoor.Tools.Tools.GenerateMD5("abcd")));
    }

    [Fact]
    public void TheLockTellsWhetherThereIsChatAlsoAfterADeath()
    {
        // A known start makes the click below switch the chat on, which the lock then has to show.
        Prefs.EnableChat.Value = false;
        _options.Show(true);
        Click(OptionsItemType.EnableChat);
        Container.Resolve<ViewStack>().CloseAll();
        Visit(() => Assert.EndsWith("Unlock", ((OptionsView)View).RootSceneObject.GetComponentsInChildren<Sprite>()
            .Single(static icon => icon is { Name: "Icon", SceneObject.Parent.Name: "ParentalControl" }).SpriteName));
    }

    /// <summary>Names come before the first layout, and a hit area that was measured then stays too small.</summary>
    [Fact]
    public void RowsAnswerOnTheirPictureAndOnAllTheirTexts() => Visit(() =>
    {
        var (view, root) = ((OptionsView)View, UiRoot.Active!);
        foreach (var group in new[] { OptionsGroupType.Profile, OptionsGroupType.Controls, OptionsGroupType.TexturePack })
        {
            View.SelectGroup(group);
            Frame();
            Frame();
            foreach (var area in view.RootSceneObject.GetComponentsInChildren<BoxCollider>().Where(static area => area.SceneObject.Name == "Collider"))
            {
                // The parts are looked up beside the hit area, under the same row. A row need not
                // have all four, and missing parts and empty labels are skipped.
                foreach (var part in new[] { "Icon", "Label", "Value", "Box" }.Select(area.SceneObject.Parent!.Find))
                {
                    if (part?.GetComponent<Widget>() is { } widget && widget is not Label { Text: "" })
                    {
                        // Aims 2 units inside the right end, where a hit area that is too small
                        // fails first. For a label the printed text counts and not its box: text
                        // 120 wide is tested at 118.
                        var end = widget is Label label ? label.PrintedSize.X - 2 : widget.Width - 2;
                        var point = new Vector3(widget.LocalRect.XMin + end, widget.LocalRect.Center.Y, 0);
                        Assert.Same(area.SceneObject, UiHits.ObjectAt(root.WorldToScreen(widget.Transform.TransformPoint(point))));
                    }
                }
            }
        }
    });

    /// <summary>
    /// Closing compares and reports, so a visit has to end here before _reports is read.
    /// </summary>
    private void Visit(Action act)
    {
        _options.Show(false);
        act();
        _options.CloseView();
        Frame();
    }

    /// <summary>
    /// Click and Slide call the handlers of the view directly, without a pointer, so they don't
    /// depend on layout or hit areas. RowsAnswerOnTheirPictureAndOnAllTheirTexts covers those.
    /// </summary>
    private void Click(OptionsItemType item) => ((OptionsView)View).OnClickableOptionsItemClicked(item);

    private void Slide(OptionsItemType item, float position) => ((OptionsView)View).OnSliderOptionsItemChanged(item, position);
}
