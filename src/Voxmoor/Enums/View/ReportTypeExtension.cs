/*
 * Finds the text of a report reason under the member's own name, so renaming a member changes its
 * language key. An undefined value throws.
 */
namespace Voxmoor.Enums.View;

public static class ReportTypeExtension
{
    public static string ToLocalizedString(this ReportType reportType) => Enum.IsDefined(reportType)
        ? LangResources.Get(reportType.ToString(), LangResources.Messages.SheetTitle)
        : throw new ArgumentOutOfRangeException(nameof(reportType), reportType, null);
}
