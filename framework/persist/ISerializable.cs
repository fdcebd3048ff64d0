namespace zanvo.vexa.util;

/// <summary>An object that writes and reads its own stored form. It has a constructor without arguments.</summary>
public interface ISerializable
{
    void Serialize(OutputStream stream);

    void Deserialize(InputStream stream);
}
