/// <summary>
/// Makes routines restartable by keeping the function that builds them together with its arguments,
/// since an iterator written with yield can't be rewound. CreateCorotineTask passes a new wrapper
/// through the base class's Built, and CoroutineTask hands the result to a manager as the routine.
/// Build then calls the kept function with the kept arguments. The classes differ in how many
/// arguments they hold.
/// </summary>
public delegate IEnumerator ResetFunOne<T>(T value);
public delegate IEnumerator ResetFunTwo<T1, T2>(T1 value, T2 Valuetwo);
public delegate IEnumerator ResetFunThree<T1, T2, T3>(T1 value, T2 Valuetwo, T3 valuethree);
public delegate IEnumerator ResetFunFour<T1, T2, T3, T4>(T1 value, T2 Valuetwo, T3 valuethree, T4 valuefour);

/// <summary>Restarts from a function without arguments. The other forms remember one to four arguments.</summary>
public class ResetableEnumerator(Func<IEnumerator> eFunc) : ResettableRoutine
{
    /// <summary>
    /// Build reads this at each call, so a function set later counts from the next build on.
    /// </summary>
    public Func<IEnumerator> ResetFunc { get; set; } = eFunc;

    /// <summary>
    /// Gives the wrapper's own type, where the forms with arguments give a plain IEnumerator, so a
    /// caller can reach ResetFunc without a cast.
    /// </summary>
    public static ResetableEnumerator CreateCorotineTask(Func<IEnumerator> eFunc) => Built(new ResetableEnumerator(eFunc));
    protected override IEnumerator Build() => ResetFunc();
}

public class ResetableEnumeratorOne<T>(ResetFunOne<T> eFunc, T value) : ResettableRoutine
{
    public ResetFunOne<T> ResetFunc { get; set; } = eFunc;

    public static IEnumerator CreateCorotineTask(ResetFunOne<T> eFunc, T value) => Built(new ResetableEnumeratorOne<T>(eFunc, value));
    /// <summary>
    /// The value is the one given at construction: replacing ResetFunc changes the function but not
    /// its argument.
    /// </summary>
    protected override IEnumerator Build() => ResetFunc(value);
}

public class ResetableEnumeratorTwo<T1, T2>(ResetFunTwo<T1, T2> eFunc, T1 value, T2 valuetwo) : ResettableRoutine
{
    public ResetFunTwo<T1, T2> ResetFunc { get; set; } = eFunc;

    public static IEnumerator CreateCorotineTask(ResetFunTwo<T1, T2> eFunc, T1 value, T2 valuetwo) => Built(new ResetableEnumeratorTwo<T1, T2>(eFunc, value, valuetwo));
    protected override IEnumerator Build() => ResetFunc(value, valuetwo);
}

public class ResetableEnumeratorThree<T1, T2, T3>(ResetFunThree<T1, T2, T3> eFunc, T1 value, T2 valuetwo, T3 valuethree) : ResettableRoutine
{
    public ResetFunThree<T1, T2, T3> ResetFunc { get; set; } = eFunc;

    public static IEnumerator CreateCorotineTask(ResetFunThree<T1, T2, T3> eFunc, T1 value, T2 valuetwo, T3 valuethree) => Built(new ResetableEnumeratorThree<T1, T2, T3>(eFunc, value, valuetwo, valuethree));
    protected override IEnumerator Build() => ResetFunc(value, valuetwo, valuethree);
}

public class ResetableEnumeratorFour<T1, T2, T3, T4>(ResetFunFour<T1, T2, T3, T4> eFunc, T1 value, T2 valuetwo, T3 valuethree, T4 valuefour) : ResettableRoutine
{
    public ResetFunFour<T1, T2, T3, T4> ResetFunc { get; set; } = eFunc;

    public static IEnumerator CreateCorotineTask(ResetFunFour<T1, T2, T3, T4> eFunc, T1 value, T2 valuetwo, T3 valuethree, T4 valuefour) => Built(new ResetableEnumeratorFour<T1, T2, T3, T4>(eFunc, value, valuetwo, valuethree, valuefour));
    protected override IEnumerator Build() => ResetFunc(value, valuetwo, valuethree, valuefour);
}
