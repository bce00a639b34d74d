using Fernhold;

namespace Lumetto.Yiro.Pesk;

/// <summary>Lets the app step through script objects that have an iterator's methods.</summary>
public class CoroutineCrossBindingAdapter
{
    /// <summary>A real iterator needs none.</summary>
    public object CreateCLRInstance(ScriptLibrary appdomain, object instance) => instance as IEnumerator ?? new Adaptor(instance);

    public sealed class Adaptor(object instance) : IEnumerator<object?>
    {
        public object ILInstance => instance;
        public object? Current => Call("get_Current") ?? Call("System.Collections.IEnumerator.get_Current");

        public bool MoveNext() => Call("MoveNext") is true;
        public void Reset() => Call("Reset");

        public void Dispose()
        {
            if (instance is IDisposable real) real.Dispose();
            else Call("Dispose");
        }

        public override string ToString() => instance.ToString()!;

        object? Call(string method) => ILReflectCache.GetMethod(instance.GetType(), method, 0)?.Invoke(instance, System.Reflection.BindingFlags.DoNotWrapExceptions, null, null, null);
    }
}
