using GameEngine.Ui.Layout;

namespace Voxmoor.Module;

/// <summary>For lists whose models are known by texts.</summary>
public static class RowKeys
{
    /// <summary>A number for a text, the same in every run, and wide enough that no two rows of a list share one.</summary>
    public static long Of(string id)
    {
        var hash = 14695981039346656037UL;
        foreach (var letter in id)
            hash = (hash ^ letter) * 1099511628211UL;
        return (long)hash;
    }

    /// <summary>Has the layout follow the models, whichever rows show them. Rows are named by their models.</summary>
    public static void FollowOrder(this ChildLayout layout, Func<IEnumerable<string>> names)
    {
        layout.Order = ChildOrder.Custom;
        layout.CustomOrder = (a, b) => PlaceOf(a.SceneObject.Name) - PlaceOf(b.SceneObject.Name);

        int PlaceOf(string name) => names().TakeWhile(known => known != name).Count();
    }
}
