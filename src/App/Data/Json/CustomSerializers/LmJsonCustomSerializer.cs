namespace Lumetto.Yiro.LmJsonCustomSerializers;

/// <summary>Writes an engine value as a small record with the member names that the app's files use.</summary>
public abstract class LmJsonCustomSerializer<T> : ILmJsonCustomSerializer where T : struct
{
    public Type TargetType => typeof(T);

    public string Serialize(object obj) => LmJson.Serialize(Record((T)obj));

    protected abstract object Record(T value);
}
