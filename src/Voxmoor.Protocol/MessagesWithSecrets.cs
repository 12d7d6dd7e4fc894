/*
 * Gives eight message classes a text form of their own, so that printing one goes through
 * SecretFields.Describe, which clears the named fields on a copy and formats that. Each part must
 * bear the name and namespace of the message class it extends. Describe uses
 * JsonFormatter.Default, which does not ask for this text form, so the call does not come back
 * here.
 */
using Google.Protobuf;

namespace Voxmoor.Protocol;

// The runtime asks a message for its own text form before it prints it, also inside another message.

public partial class pRegisterCredentials : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => SecretFields.Describe(this);
}

public partial class pLoginCredentials : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => SecretFields.Describe(this);
}

public partial class pUser : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => SecretFields.Describe(this);
}

public partial class pChangePasswordAction : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => SecretFields.Describe(this);
}

public partial class pRestoreUserSessionAction : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => SecretFields.Describe(this);
}

public partial class pUpdateUserAccountAction : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => SecretFields.Describe(this);
}

public partial class pLoginSucceededEvent : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => SecretFields.Describe(this);
}

public partial class pRestoreUserSessionSucceededEvent : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => SecretFields.Describe(this);
}
