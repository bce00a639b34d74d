/// <summary>How tasks are made: for the scene in which the first of them was made, for the active scene, or for good.</summary>
public partial class CoroutineTask
{
    /// <summary>
    /// Singe reaches Set as isShared, so it is this plain form that passes true, and the Single
    /// form below that passes false. True picks CrossSceneCorotineManage, whose object isn't kept
    /// through a scene change.
    /// </summary>
    public static CoroutineTask SetCoroutineTask(Func<IEnumerator> factory, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, name, autoStart, Singe: true, DontDestory: false);
    /// <summary>
    /// With both flags false, Set falls through to its last choice, SingleSceneCorotineManage.
    /// </summary>
    public static CoroutineTask SingleSetCoroutineTask(Func<IEnumerator> factory, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, name, autoStart, Singe: false, DontDestory: false);
    /// <summary>
    /// Set looks at DontDestory first, so the value of Singe makes no difference once this one is
    /// true.
    /// </summary>
    public static CoroutineTask DontDestorySetCoroutineTask(Func<IEnumerator> factory, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, name, autoStart, Singe: false, DontDestory: true);
    /// <summary>
    /// Fills the task on which it is called, so call it on a new one: until Set has run, the inner
    /// state is null and Start, Stop or Running would throw. The wrapper is built first, then Set
    /// picks the manager, links the state to this task, names it and, with autoStart, starts it.
    /// </summary>
    public CoroutineTask TSetCoroutineTask(Func<IEnumerator> factory, string name, bool autoStart, bool Singe, bool DontDestory) =>
        Set(ResetableEnumerator.CreateCorotineTask(factory), factory, name, autoStart, Singe, DontDestory);

    /// <summary>
    /// The value is taken once, when the task is made, and used again for each rebuild. If it is an
    /// object, a restarted routine sees the changes made to it since.
    /// </summary>
    public static CoroutineTask SetCoroutineTask<T>(ResetFunOne<T> factory, T value, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, name, autoStart, Singe: true, DontDestory: false);
    public static CoroutineTask SingleSetCoroutineTask<T>(ResetFunOne<T> factory, T value, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, name, autoStart, Singe: false, DontDestory: false);
    public static CoroutineTask DontDestorySetCoroutineTask<T>(ResetFunOne<T> factory, T value, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, name, autoStart, Singe: false, DontDestory: true);
    /// <summary>
    /// The factory goes to Set beside the wrapped routine because Set reads the method's name from
    /// it when no name is given.
    /// </summary>
    public CoroutineTask TSetCoroutineTask<T>(ResetFunOne<T> factory, T value, string name, bool autoStart, bool Singe, bool DontDestory) =>
        Set(ResetableEnumeratorOne<T>.CreateCorotineTask(factory, value), factory, name, autoStart, Singe, DontDestory);

    /// <summary>
    /// The timed delays come this way, with the seconds as T1 and the action as T2.
    /// </summary>
    public static CoroutineTask SetCoroutineTask<T1, T2>(ResetFunTwo<T1, T2> factory, T1 value, T2 valuetwo, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, name, autoStart, Singe: true, DontDestory: false);
    public static CoroutineTask SingleSetCoroutineTask<T1, T2>(ResetFunTwo<T1, T2> factory, T1 value, T2 valuetwo, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, name, autoStart, Singe: false, DontDestory: false);
    public static CoroutineTask DontDestorySetCoroutineTask<T1, T2>(ResetFunTwo<T1, T2> factory, T1 value, T2 valuetwo, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, name, autoStart, Singe: false, DontDestory: true);
    /// <summary>
    /// The order of the values must stay the same from here to the factory: where T1 and T2 are the
    /// same type, a swap would still compile.
    /// </summary>
    public CoroutineTask TSetCoroutineTask<T1, T2>(ResetFunTwo<T1, T2> factory, T1 value, T2 valuetwo, string name, bool autoStart, bool Singe, bool DontDestory) =>
        Set(ResetableEnumeratorTwo<T1, T2>.CreateCorotineTask(factory, value, valuetwo), factory, name, autoStart, Singe, DontDestory);

    /// <summary>
    /// InvokeRepeating uses this form for its action, its interval and its choice to wait first.
    /// </summary>
    public static CoroutineTask SetCoroutineTask<T1, T2, T3>(ResetFunThree<T1, T2, T3> factory, T1 value, T2 valuetwo, T3 valuethree, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, valuethree, name, autoStart, Singe: true, DontDestory: false);
    /// <summary>
    /// With autoStart false, Set doesn't call Start, so the caller has to do it on the task it gets
    /// back.
    /// </summary>
    public static CoroutineTask SingleSetCoroutineTask<T1, T2, T3>(ResetFunThree<T1, T2, T3> factory, T1 value, T2 valuetwo, T3 valuethree, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, valuethree, name, autoStart, Singe: false, DontDestory: false);
    public static CoroutineTask DontDestorySetCoroutineTask<T1, T2, T3>(ResetFunThree<T1, T2, T3> factory, T1 value, T2 valuetwo, T3 valuethree, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, valuethree, name, autoStart, Singe: false, DontDestory: true);
    /// <summary>
    /// The wrapper class has to match the number of arguments, since its Build passes all of them
    /// to the factory.
    /// </summary>
    public CoroutineTask TSetCoroutineTask<T1, T2, T3>(ResetFunThree<T1, T2, T3> factory, T1 value, T2 valuetwo, T3 valuethree, string name, bool autoStart, bool Singe, bool DontDestory) =>
        Set(ResetableEnumeratorThree<T1, T2, T3>.CreateCorotineTask(factory, value, valuetwo, valuethree), factory, name, autoStart, Singe, DontDestory);

    /// <summary>
    /// Four values are the most these forms take. For more, give the form without arguments a
    /// lambda that captures them, and a name too, as the lambda's own method name says little.
    /// </summary>
    public static CoroutineTask SetCoroutineTask<T1, T2, T3, T4>(ResetFunFour<T1, T2, T3, T4> factory, T1 value, T2 valuetwo, T3 valuethree, T4 valuefour, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, valuethree, valuefour, name, autoStart, Singe: true, DontDestory: false);
    public static CoroutineTask SingleSetCoroutineTask<T1, T2, T3, T4>(ResetFunFour<T1, T2, T3, T4> factory, T1 value, T2 valuetwo, T3 valuethree, T4 valuefour, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, valuethree, valuefour, name, autoStart, Singe: false, DontDestory: false);
    public static CoroutineTask DontDestorySetCoroutineTask<T1, T2, T3, T4>(ResetFunFour<T1, T2, T3, T4> factory, T1 value, T2 valuetwo, T3 valuethree, T4 valuefour, string name, bool autoStart) =>
        new CoroutineTask().TSetCoroutineTask(factory, value, valuetwo, valuethree, valuefour, name, autoStart, Singe: false, DontDestory: true);
    /// <summary>
    /// Like its shorter forms, it returns the task itself, so a call such as AddBehaviourLife can
    /// follow directly.
    /// </summary>
    public CoroutineTask TSetCoroutineTask<T1, T2, T3, T4>(ResetFunFour<T1, T2, T3, T4> factory, T1 value, T2 valuetwo, T3 valuethree, T4 valuefour, string name, bool autoStart, bool Singe, bool DontDestory) =>
        Set(ResetableEnumeratorFour<T1, T2, T3, T4>.CreateCorotineTask(factory, value, valuetwo, valuethree, valuefour), factory, name, autoStart, Singe, DontDestory);
}
