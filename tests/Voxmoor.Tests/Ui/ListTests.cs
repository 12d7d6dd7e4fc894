/*
 * Checks lists that build rows for just a part of their model, in pages of 25, and shift that part
 * when the player pulls at an end. NumberList and ChatList open the protected parts of the two
 * list classes, and both take their scene from the template "Test/List", which the constructor
 * registers before a test instantiates them. Numbers and chat lines are their own labels, so the
 * rows present can be read back as a range. Scrolling and layout take effect over several calls of
 * Frame.
 */
using GameEngine.Resources;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.View.Friendship;
using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.Model.View.Game.Windows.ListWindows.ChatListWindow;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.Tools;
using Voxmoor.View.Factory;
using Voxmoor.View.Factory.ChatItemFactory;
using Voxmoor.View.Game.Windows.ListWindows.ItemsList;
using Voxmoor.View.Shared.ListItems;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class ListTests : InterfaceTest
{
    /// <summary>
    /// Id, index and value of an item are the same number here, so a row's value tells its place in
    /// the model.
    /// </summary>
    private sealed class Numbers(int count) : ISelectableListWindowViewModel
    {
        public IList<Couple<string, object>> Items { get; } = [.. Enumerable.Range(0, count).Select(i => new Couple<string, object>($"{i}", i))];
        public bool IsValid(object? value) => true;
        public bool Contains(long key) => key < Items.Count;
        public int GetItemIndexById(long id) => (int)id;

        public void Reset()
        {
        }
    }

    private sealed class NumberList([Resource("Test/List", ScenePath = "UIRoot")] TestableSceneObject obj, ILabelListItemFactory<IIconListItem> factory,
        ITestableSceneObjectEventService events) : SelectableItemsList<IIconListItem, Numbers>(obj, factory, events)
    {
        /// <summary>
        /// Relies on the factory listing its rows from top to bottom; with no rows at all, First
        /// throws.
        /// </summary>
        public string Shown => $"{ListItemFactory.First().GetValue<int>()}-{ListItemFactory.Last().GetValue<int>()}";
        /// <summary>
        /// Brings each row's position into the panel's own space, where scrolling is already
        /// accounted for, and takes the row closest to the panel's centre.
        /// </summary>
        public int InTheMiddle => ListItemFactory.MinBy(item => Math.Abs(
            ScrollView.Panel.Transform.InverseTransformPoint(item.Widget.Transform.Position).Y - ScrollView.Panel.LocalRect.Center.Y))!.GetValue<int>();
        /// <summary>
        /// The method's own name serves as the key: Invoke maps "PullDown" to the bottom, and any
        /// other word, such as "Up", to the top.
        /// </summary>
        public void PullDown() => Invoke(nameof(PullDown));
        public void ShowItem(int index) => ScrollToItemWithIndex(index);

        // The scroll view reports its ends when the player pulls beyond them.
        public void Invoke(string end)
        {
            var name = end == nameof(PullDown) ? "BottomReached" : "TopReached";
            // An event can be raised only by the class that declares it, so its delegate is read
            // from the private field of the same name. Renaming the event breaks this at run time,
            // not at compile time.
            var handlers = (Action?)typeof(Voxmoor.Tools.UiExtensions.UIScrollViewAdv)
                .GetField(name, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.GetValue(ScrollView);
            // Null means that nobody listens.
            handlers?.Invoke();
        }

        protected override long GetIdFromListItem(IIconListItem item) => item.GetValue<int>();
        /// <summary>
        /// Gives null for an id whose row is not built at the moment, even if the model contains
        /// it.
        /// </summary>
        protected override IIconListItem? GetItemById(long id) => ListItemFactory.FirstOrDefault(item => item.GetValue<int>() == id);
    }

    private sealed class ChatList([Resource("Test/List", ScenePath = "UIRoot")] TestableSceneObject obj, ILabelListItemFactory<IChatItem> factory,
        ITestableSceneObjectEventService events) : ChatItemsList<ChatListViewModel>(obj, factory, events)
    {
        /// <summary>
        /// Works as long as the rows' objects are named by numbers, which the test ensures by
        /// sending numbers as messages.
        /// </summary>
        public IEnumerable<int> Lines => ListItemFactory.Select(item => int.Parse(item.Obj.name));

        public void ShowFirst() => ScrollToItemWithIndex(0);
    }

    public ListTests()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        TemplateLibrary.Register("Test/List", static () =>
        {
            // The height counts: rows are 36 apart, so five fill 180 of the 200 and 20 remain for
            // the sixth.
            var root = Theme.Root("List").Sized(300, 200);
            var view = Theme.Scroll<Voxmoor.Tools.UiExtensions.UIScrollViewAdv>(root);
            view.VerticalScrollBar!.SceneObject.Name = "ScrollBar";
            Theme.Text(root, "Label", "");
            return root.SceneObject;
        });
        Container.Bind<IIconListItem>().To<IconListItem>();
        Container.Bind<ILabelListItemFactory<IIconListItem>>().To<LabelListItemFactory<IIconListItem>>().Single();
    }

    [Fact]
    public void OnlyTwoPagesHaveRows()
    {
        var list = Container.Instantiate<NumberList>();
        var ends = 0;
        list.ListEndReached += () => ends++;
        list.SetModel(new Numbers(60), true);
        Assert.Equal(("0-24", 0), (list.Shown, ends));
        // From one page to two: rows 0 to 49, and the end is reported once.
        list.PullDown();
        Assert.Equal(("0-49", 1), (list.Shown, ends));
        // A third page pushes out the first. Only 10 of 60 items are left for it, so the range is
        // 25 to 59.
        list.PullDown();
        Assert.Equal(("25-59", 1), (list.Shown, ends));
        list.Invoke("Up");
        Assert.Equal("0-49", list.Shown);
        // Already at the first page, so another pull changes nothing.
        list.Invoke("Up");
        Assert.Equal("0-49", list.Shown);

        list.SetModel(new Numbers(100), true);
        // Item 30 lies on the page from 25 to 49, which is built together with the one after it.
        list.ShowItem(30);
        Assert.Equal("25-74", list.Shown);
        // With 100 items the last index is 99.
        Assert.Throws<ArgumentOutOfRangeException>(() => list.ShowItem(100));

        // A list that got shorter still shows its end.
        list.SetModel(new Numbers(10), false);
        Assert.Equal(("0-9", 2), (list.Shown, ends));
    }

    [Fact]
    public void RowsStandBelowEachOtherAndReportClicks()
    {
        var list = Container.Instantiate<NumberList>();
        IIconListItem? clicked = null;
        list.Clicked += item => clicked = item;
        list.SetModel(new Numbers(3), true);
        for (var i = 0; i < 4; i++)
            Frame();
        var rows = list.Obj.Transform.Transform.SceneObject.GetComponentsInChildren<Voxmoor.Tools.UiExtensions.UIButtonAdv>();
        Assert.Equal([0f, -36, -72], rows.Select(row => row.Transform.LocalPosition.Y));
        // The click goes to the button of the second row, and the list has to hand out the item
        // that belongs to it, with the value 1.
        rows[1].OnClicked();
        Assert.Equal(1, clicked?.GetValue<int>());
    }

    [Fact]
    public void ASelectedRowComesIntoSightAlsoWhenTheListIsBuiltAnewMeanwhile()
    {
        var list = Container.Instantiate<NumberList>();
        list.SetModel(new Numbers(60), true);
        // Of row 5, the upper part is in sight.
        foreach (var id in new[] { 5, 12, 40 })
        {
            // The ids are a row half in sight, one further down the first page and one whose page
            // is not built yet.
            list.SelectItemById(id);
            // Rebuilds the rows before any frame has run, so the wish to scroll has to survive the
            // loss of the row it was made for.
            list.Refresh();
            for (var i = 0; i < 6; i++)
                Frame();
            Assert.Equal(id, list.InTheMiddle);
        }
    }

    /// <summary>
    /// The first line is where the page before the newest line's page starts: 25 * (before / 25 -
    /// 1) + 1 in whole numbers, and at least 1. For 60 that is 25 * 1 + 1 = 26, for 75 it is 51.
    /// </summary>
    [Theory]
    [InlineData(0, false, 1)]
    [InlineData(25, false, 1)]
    [InlineData(50, false, 26)]
    [InlineData(60, false, 26)]
    [InlineData(75, false, 51)]
    [InlineData(110, true, 76)]
    public void ANewLineEndsAnUnbrokenChat(int before, bool isScrolledBack, int first)
    {
        Container.Bind<IChatItem>().To<ChatItem>();
        Container.Bind<ILabelListItemFactory<IChatItem>>().To<ChatItemFactory>();
        var (list, model) = (Container.Instantiate<ChatList>(), new ChatListViewModel());
        // The test adds to this list after Initialize and expects the new lines to appear, so the
        // model has to read this very list.
        var messages = Enumerable.Range(1, before).Select(i => new ChatMessage($"{i}", false, true)).ToList();
        model.Initialize(messages);
        list.SetModel(model, true, true);
        // Leaves the rows at the oldest page; the new line must bring back the newest ones without
        // a gap between.
        if (isScrolledBack)
            list.ShowFirst();

        messages.Add(new ChatMessage($"{before + 1}", false, true));
        list.AddLastChatMessage();

        // Ends at before + 1: with 60 earlier lines, 36 numbers from 26 give 26 to 61.
        Assert.Equal(Enumerable.Range(first, before + 2 - first), list.Lines);

        // Of two that come at once, the list hears when both are there.
        messages.AddRange([new ChatMessage($"{before + 2}", false, true), new ChatMessage($"{before + 3}", false, true)]);
        list.AddLastChatMessage();
        // The first call already finds both lines, so the second must not add one twice.
        list.AddLastChatMessage();
        Assert.Equal(Enumerable.Range(first, before + 4 - first), list.Lines);
    }
}
