/*
 * Builds a small library with one component type, Frog, loads it into a collectible context and
 * checks that the library can be unloaded after use. Make emits the library into memory, and
 * PlayFrogs loads it, registers its types, sends a Frog through a scene file and a copy, and
 * destroys the objects. Only a weak reference comes back to the test, which then waits for the
 * memory to be freed.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

namespace Engine.Tests.Authored;

public class ScriptLibraryTests
{
    /// <summary>A context that shares everything but the scripts.</summary>
    sealed class Scripts() : AssemblyLoadContext("scripts", isCollectible: true)
    {
        /// <summary>
        /// Takes other libraries from the engine's own context. With a second copy of the engine,
        /// Frog's base would be a different Component and the type check would fail.
        /// </summary>
        protected override Assembly? Load(AssemblyName name) => GetLoadContext(typeof(Component).Assembly)!.LoadFromAssemblyName(name);
    }

    [GameFact]
    public void AScriptsComponentsAreFoundInScenesAndItsLibraryUnloads()
    {
        var library = PlayFrogs();
        Assert.True(Memory.Frees(library));
    }

    static MemoryStream Make()
    {
        var library = new PersistedAssemblyBuilder(new("Frogs"), typeof(object).Assembly);
        library.DefineDynamicModule("Frogs").DefineType("Frog", TypeAttributes.Public, typeof(Component)).CreateType();
        var file = new MemoryStream();
        library.Save(file);
        // Saving leaves the stream at its end, and loading reads from the current position.
        file.Position = 0;
        return file;
    }

    /// <summary>
    /// Inlined into the test, the locals here could keep the library alive while it is being
    /// checked.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference PlayFrogs()
    {
        var scripts = new Scripts();
        var library = scripts.LoadFromStream(Make());
        TypeNames.Add(library);
        var pond = new SceneObject("pond");
        var frog = library.GetType("Frog")!;
        pond.Add(frog);
        var again = SceneReader.Read(SceneWriter.Write(pond))[0].Copy();
        Assert.IsType(frog, again.Components[1]);
        again.DestroyNow();
        pond.DestroyNow();
        Play.Frames(2);
        scripts.Unload();
        return new(library);
    }
}
