/*
 * Delays teardown of objects that already count as destroyed until Drain runs.
 */
namespace GameEngine.Scene;

/// <summary>What was asked to be destroyed in this frame; emptied at its end.</summary>
internal static class DestructionQueue
{
    private static readonly List<EngineObject> Waiting = [];

    public static void Add(SceneObject obj) => Waiting.Add(obj);

    public static void Add(Component component)
    {
        if (!component.IsAlive)
            return;
        component.Doom();
        Waiting.Add(component);
    }

    public static void Drain()
    {
        // Count is read anew each round, so whatever a teardown callback queues here is still
        // handled before the list is cleared.
        for (var i = 0; i < Waiting.Count; i++)
        {
            if (Waiting[i] is SceneObject obj)
                obj.Teardown();
            else
                ((Component)Waiting[i]).DestroyNow();
        }

        Waiting.Clear();
    }
}
