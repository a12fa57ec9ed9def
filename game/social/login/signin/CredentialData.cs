/*
 * Wraps a Credential so that it can be stored as a MessagePack record. To save, it is built from a
 * credential and WriteField is called for each place; to load, it is built empty, ReadField fills
 * it place by place, and GetCredential hands out the result. What a place means is fixed by the
 * two switches together, which have to be changed as a pair.
 */
using System.Buffers;
using Korvelin.Persistence;
using MessagePack;

namespace Korvelin.AppleSignIn;

/// <summary>A <see cref="Credential"/> as it is kept among the saves.</summary>
public sealed class CredentialData : IPackedRecord
{
    /// <summary>
    /// Never null and never replaced: the constructor with an argument and ReadField both fill this
    /// one object.
    /// </summary>
    private readonly Credential credential = new();

    /// <summary>One to read into.</summary>
    public CredentialData()
    {
    }

    /// <summary>
    /// UpdateFrom keeps the old value where the new one is blank, and here the old ones are null.
    /// An empty name or user ID is therefore stored as nil, not as an empty text.
    /// </summary>
    public CredentialData(Credential credential) => this.credential.UpdateFrom(credential);

    /// <summary>
    /// Must equal the number of places the switches know, 0 to 9, the last of them handled by
    /// default.
    /// </summary>
    int IPackedRecord.FieldCount => 10;

    /// <summary>One of its own: what happens to it leaves the saves alone.</summary>
    public Credential GetCredential()
    {
        var copy = new Credential();
        copy.UpdateFrom(credential);
        return copy;
    }

    void IPackedRecord.WriteField(int place, ref MessagePackWriter writer)
    {
        switch (place)
        {
            case 0:
                writer.Write(credential.Email);
                break;
            case 1:
                writer.Write(credential.FirstName);
                break;
            case 2:
                writer.Write(credential.FamilyName);
                break;
            case 3:
                writer.Write(credential.UserId);
                break;
            case 4:
                writer.Write(credential.UserData);
                break;
            case 5:
                WriteScopes(ref writer);
                break;
            case 6:
                writer.Write(credential.IdentityToken);
                break;
            case 7:
                writer.Write(credential.AuthorizationCode);
                break;
            case 8:
                writer.Write(credential.RefreshToken);
                break;
            // Stands for place 9, but would also take any higher one, so a field added later needs
            // its case above this.
            default:
                writer.Write(credential.IsRealUser);
                break;
        }
    }

    void IPackedRecord.ReadField(int place, ref MessagePackReader reader)
    {
        switch (place)
        {
            case 0:
                credential.Email = reader.ReadString();
                break;
            case 1:
                credential.FirstName = reader.ReadString();
                break;
            case 2:
                credential.FamilyName = reader.ReadString();
                break;
            case 3:
                credential.UserId = reader.ReadString();
                break;
            case 4:
                credential.UserData = reader.ReadString();
                break;
            case 5:
                ReadScopes(ref reader);
                break;
            case 6:
                // The bytes are copied out of the reader's buffer, which the credential may
                // outlive. A nil leaves the token null.
                credential.IdentityToken = reader.ReadBytes()?.ToArray();
                break;
            case 7:
                credential.AuthorizationCode = reader.ReadBytes()?.ToArray();
                break;
            case 8:
                credential.RefreshToken = reader.ReadBytes()?.ToArray();
                break;
            default:
                credential.IsRealUser = reader.ReadBoolean();
                break;
        }
    }

    private void WriteScopes(ref MessagePackWriter writer)
    {
        // Null gets a nil of its own, so that after loading it can still be told from a set with
        // nothing in it.
        if (credential.AuthorizedScopes is null)
        {
            writer.WriteNil();
            return;
        }

        writer.WriteArrayHeader(credential.AuthorizedScopes.Count);
        // Sorted by number, so the bytes don't depend on the order in which the scopes were added.
        foreach (var scope in credential.AuthorizedScopes.Order())
        {
            writer.Write((int)scope);
        }
    }

    private void ReadScopes(ref MessagePackReader reader)
    {
        credential.AuthorizedScopes = reader.TryReadNil() ? null : [];
        // The length is read only if no nil was found, as a nil has no length after it. With a
        // length of 2 the loop reads exactly two numbers and leaves the reader at the next field.
        for (var count = credential.AuthorizedScopes is null ? 0 : reader.ReadArrayHeader(); count > 0; count--)
        {
            credential.AuthorizedScopes!.Add((AuthorizationScope)reader.ReadInt32());
        }
    }
}
