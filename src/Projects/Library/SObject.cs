[assembly: ScriptLibrary]

namespace Fernhold;

/// <summary>
/// An object of scripts. Timers and routines that belong to it end when it is disposed; afterwards
/// <see cref="SObjectInternal.Destroyed"/> is true.
/// </summary>
public abstract class SObject : SObjectInternal
{
    /// <summary>It is disposed when this scene object is destroyed.</summary>
    public void LiveWith(SceneObject thing)
    {
        thing.Add<SEntityRef>().Target = this;
        ExitBin.Add(this, thing);
    }

    public sealed override void Dispose()
    {
        if (!Destroyed) base.Dispose();
    }
}
