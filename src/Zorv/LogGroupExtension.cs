using System.Runtime.CompilerServices;

namespace Zorv;

public static class LogGroupExtension
{
    /// <summary>A logger of this group, named after the class in whose file the call stands.</summary>
    public static Log GetLogger(this Enum group, [CallerFilePath] string callerFile = "") => Log.Get(group, callerFile);

    /// <summary>A logger of this group, named after the object's class.</summary>
    public static Log GetLogger(this Enum group, object declaringObj) => Log.Get(declaringObj.GetType(), group);
}
