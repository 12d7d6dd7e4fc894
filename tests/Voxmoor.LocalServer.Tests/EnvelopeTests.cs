using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class EnvelopeTests
{
    /// <summary>
    /// An event that the server's code never creates is one whose handling in the client has never run. A dialog has none: the
    /// client drops it.
    /// </summary>
    [Fact]
    public void TheServerCreatesEveryEventOfTheEnvelope()
    {
        using var file = new PEReader(File.OpenRead(typeof(LocalGameServer).Assembly.Location));
        var code = file.GetMetadataReader();
        var created = code.MemberReferences.Select(code.GetMemberReference)
            .Where(member => code.GetString(member.Name) == ".ctor" && member.Parent.Kind == HandleKind.TypeReference)
            .Select(member => code.GetString(code.GetTypeReference((TypeReferenceHandle)member.Parent).Name));
        var events = pMessage.Descriptor.Fields.InFieldNumberOrder().Skip(1).Select(field => field.MessageType.Name).Where(name => name.EndsWith("Event"));

        Assert.NotEmpty(events);
        Assert.Empty(events.Except(created).Except([nameof(pDialogEvent)]));
    }
}
