namespace Voxmoor.Controller;

public interface IViewFactory<TView>
{
    TView Create();

    void Dispose(TView view);
}

/// <summary>Marks factories whose views may be destroyed while their controller lives on.</summary>
public interface IOptionalViewFactory;
