using System.Collections;
using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;

namespace Voxmoor.Tools;

// Texts for looking into the running program.
public static partial class Tools
{
    private const int MaxPrintedDepth = 16;

    /// <summary>The method that called the asking method, with the names of its parameters. An inlined method can't be seen.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string GetCurrentMethod() => new StackFrame(2).GetMethod() is { } method
        ? $"{method.Name}({string.Join(", ", method.GetParameters().Select(static parameter => parameter.Name))})"
        : "";

    /// <summary>One line for each public property. The elements of lists, and objects of the same module, are spelled out further in.</summary>
    public static string PrintProperties(object? obj, int indent) => PrintProperties(obj, indent, 0);

    private static string PrintProperties(object? obj, int indent, int depth)
    {
        // Objects that refer to each other would never end.
        if (obj == null || depth > MaxPrintedDepth)
            return "";
        var text = new StringBuilder();
        var (type, pad) = (obj.GetType(), new string(' ', indent));
        try
        {
            foreach (var property in type.GetProperties(BindingFlags.Public | BindingFlags.Instance))
            {
                if (property.GetGetMethod() == null || property.GetIndexParameters().Length > 0)
                    continue;
                var value = property.GetValue(obj);
                if (value is IList list)
                {
                    foreach (var element in list)
                        text.AppendLine(PrintProperties(element, indent + 3, depth + 1));
                }
                else if (property.PropertyType.Module == type.Module && value is not Enum)
                {
                    text.AppendLine($"{pad}{property.Name}:").AppendLine(PrintProperties(value, indent + 2, depth + 1));
                }
                else
                {
                    text.AppendLine($"{pad}{property.Name}: {value}");
                }
            }
        }
        catch (Exception e)
        {
            Log.Error("failed to PrintProperties", e);
        }

        return text.ToString();
    }
}
