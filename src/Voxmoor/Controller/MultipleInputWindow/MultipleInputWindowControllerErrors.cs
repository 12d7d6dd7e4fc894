namespace Voxmoor.Controller.MultipleInputWindow;

/// <summary>Which inputs hold something wrong.</summary>
[Flags]
public enum MultipleInputWindowControllerErrors
{
    Ok = 0,
    First = 1,
    Second = 2,
    Third = 4,
}
