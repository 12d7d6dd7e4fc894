/*
 * Takes callbacks with the ChildTask handle under which ParentTask counts and cancels them.
 */
namespace Voxmoor.Core.Tasks;

public interface IExecutor
{
    void ExecLater(Action action, ChildTask subTask);

    Task RunWithDelay(Action action, int delayMilliseconds, ChildTask cancellable, bool autoDisposeCancellable = true);
}
