/*
 * Turns the details of a login into a MessagePack record of ten fields and back. The caller goes
 * through the places one at a time, and WriteField and ReadField each pick the property for a
 * place. The two switches must agree on place and type, or a value ends up in the wrong property
 * or can't be read.
 */
using System.Buffers;
using Korvelin.Persistence;
using MessagePack;

namespace Korvelin.Rackmoor.AppleSignIn;

/// <summary>What the player has agreed to tell when he signed in.</summary>
public enum AuthorizationScope
{
    /// <summary>
    /// The numbers are what WriteScopes stores, so changing them would change the meaning of
    /// records already written.
    /// </summary>
    FullName = 0,
    Email = 1,
}

/// <summary>Who has signed in, and with what he proves it.</summary>
public sealed class CredentialData : IPackedRecord
{
    public string? Email { get; set; }

    public string? FirstName { get; set; }

    public string? FamilyName { get; set; }

    public string? UserId { get; set; }

    public string? UserData { get; set; }

    public HashSet<AuthorizationScope>? AuthorizedScopes { get; set; }

    public byte[]? IdentityToken { get; set; }

    public byte[]? AuthorizationCode { get; set; }

    public byte[]? RefreshToken { get; set; }

    public bool IsRealUser { get; set; }

    /// <summary>
    /// Places 0 to 9. A new field needs a higher count and a case of its own in both switches,
    /// since default already serves place 9.
    /// </summary>
    int IPackedRecord.FieldCount => 10;

    void IPackedRecord.WriteField(int place, ref MessagePackWriter writer)
    {
        switch (place)
        {
            case 0:
                writer.Write(Email);
                break;
            case 1:
                writer.Write(FirstName);
                break;
            case 2:
                writer.Write(FamilyName);
                break;
            case 3:
                writer.Write(UserId);
                break;
            case 4:
                writer.Write(UserData);
                break;
            case 5:
                WriteScopes(ref writer);
                break;
            case 6:
                writer.Write(IdentityToken);
                break;
            case 7:
                writer.Write(AuthorizationCode);
                break;
            case 8:
                writer.Write(RefreshToken);
                break;
            default:
                writer.Write(IsRealUser);
                break;
        }
    }

    void IPackedRecord.ReadField(int place, ref MessagePackReader reader)
    {
        switch (place)
        {
            case 0:
                Email = reader.ReadString();
                break;
            case 1:
                FirstName = reader.ReadString();
                break;
            case 2:
                FamilyName = reader.ReadString();
                break;
            case 3:
                UserId = reader.ReadString();
                break;
            case 4:
                UserData = reader.ReadString();
                break;
            case 5:
                ReadScopes(ref reader);
                break;
            case 6:
                // ReadBytes gives a view of the reader's buffer, or null for nil. ToArray makes a
                // copy that stays valid when the buffer is used again.
                IdentityToken = reader.ReadBytes()?.ToArray();
                break;
            case 7:
                AuthorizationCode = reader.ReadBytes()?.ToArray();
                break;
            case 8:
                RefreshToken = reader.ReadBytes()?.ToArray();
                break;
            default:
                IsRealUser = reader.ReadBoolean();
                break;
        }
    }

    private void WriteScopes(ref MessagePackWriter writer)
    {
        if (AuthorizedScopes is null)
        {
            writer.WriteNil();
            return;
        }

        writer.WriteArrayHeader(AuthorizedScopes.Count);
        // A set promises no order. Sorted, equal sets give equal bytes: Email and FullName are
        // written as the length 2, then 0, then 1, whichever was added first.
        foreach (var scope in AuthorizedScopes.Order())
        {
            writer.Write((int)scope);
        }
    }

    private void ReadScopes(ref MessagePackReader reader)
    {
        // TryReadNil moves on only if there is a nil. Null and an empty set thus stay apart: nil
        // comes back as null, a length of 0 as an empty set.
        AuthorizedScopes = reader.TryReadNil() ? null : [];
        for (var count = AuthorizedScopes is null ? 0 : reader.ReadArrayHeader(); count > 0; count--)
        {
            // The cast doesn't check the number: one without a name in the enum is kept as it is.
            AuthorizedScopes!.Add((AuthorizationScope)reader.ReadInt32());
        }
    }
}
