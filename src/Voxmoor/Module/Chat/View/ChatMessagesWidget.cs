using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Chat.View;

/// <summary>The lines of one channel, the newest at the bottom.</summary>
/// <param name="colliderWidth">Where lines take clicks.</param>
public sealed class ChatMessagesWidget(
    Table table, ScrollView chatScrollView, IGenericFactory<MessageListItemView> itemFactory, Func<IEnumerable<MessageListItem>> model,
    Func<float> colliderWidth) : UIListWidget<MessageListItem, MessageListItemView>(table, itemFactory)
{
    private Func<IEnumerable<MessageListItem>> _model = model;

    /// <summary>The lines have their sizes, not yet their places.</summary>
    public event Action? OnUpdated;

    public void SetModel(Func<IEnumerable<MessageListItem>> model)
    {
        _model = model;
        Update();
    }

    public void Update()
    {
        var lines = _model().ToList();
        Clear();
        foreach (var line in lines)
        {
            AddOrUpdate(line);
            GetView(line)!.SetMessageDimensions(chatScrollView, colliderWidth());
        }

        OnUpdated?.Invoke();
    }

    protected override long Id(MessageListItem model) => model.Id;

    // Equally long names, since rows are sorted by them.
    protected override string GetListItemName(MessageListItem model) => $"{model.Id:D8}";
}
