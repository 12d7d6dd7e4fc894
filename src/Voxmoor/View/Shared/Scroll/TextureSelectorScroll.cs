/*
 * Gives other code read access to the root widget and the scroll view of a strip's scene object;
 * both are bound through the Specify attributes, and the class adds no behaviour of its own.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;

namespace Voxmoor.View.Shared.Scroll;

public interface ITextureSelectorScroll : ITestableComponent
{
    Widget RootWidget { get; }
    ScrollView ScrollView { get; }
}

/// <summary>The frame of a strip of pictures to choose from.</summary>
public sealed class TextureSelectorScroll(TestableSceneObject obj) : TestableComponent(obj), ITextureSelectorScroll
{
    [Specify] private readonly Widget _rootWidget = null!;
    [Specify("Items")] private readonly ScrollView _scrollView = null!;

    public Widget RootWidget => _rootWidget;

    public ScrollView ScrollView => _scrollView;
}
