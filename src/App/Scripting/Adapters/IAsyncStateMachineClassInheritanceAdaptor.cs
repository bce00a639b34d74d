using System.Reflection;
using System.Runtime.CompilerServices;
using Fernhold;

namespace Lumetto.CodingTools;

/// <summary>Lets the platform drive script objects that have the methods of an asynchronous method's state machine.</summary>
public class IAsyncStateMachineClassInheritanceAdaptor
{
    /// <summary>A real state machine needs none.</summary>
    public object CreateCLRInstance(ScriptLibrary appdomain, object instance) => instance as IAsyncStateMachine ?? new IAsyncStateMachineAdaptor(instance);

    public sealed class IAsyncStateMachineAdaptor(object instance) : IAsyncStateMachine
    {
        public object ILInstance => instance;

        public void MoveNext() => Call("MoveNext");
        public void SetStateMachine(IAsyncStateMachine stateMachine) => Call("SetStateMachine", stateMachine);
        public override string ToString() => instance.ToString()!;

        void Call(string method, params object[] arguments) =>
            ILReflectCache.GetMethod(instance.GetType(), method, arguments.Length)?.Invoke(instance, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }
}
