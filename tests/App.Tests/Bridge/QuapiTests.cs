/*
 * Calls library methods by library, type and method name through Quapi.ReflectInvoke, and through
 * the static QPA facade that is meant to reach the same services. The declared parameter types
 * pick the overload, and a fallback value comes back when nothing matches or the callee fails. The
 * tests tell these outcomes apart by the returned value and by what the recorded log holds.
 */
using System.Reflection;
using Lumetto.Yiro;

namespace App.Tests.Bridge;

public class QuapiTests
{
    /// <summary>
    /// Passes null for the generic types and "default" as the fallback, so a result of "default"
    /// means that the call found no method or failed.
    /// </summary>
    static object? Call(string method, Type[] types, params object?[] args) =>
        Quapi.ReflectInvoke("lm-yiro", "Lumetto.Yiro.UtilQuapi", method, args, types, null, "default");

    [GameFact]
    public void TheDeclaredTypesChooseTheForm()
    {
        Assert.Equal("a/b", Call("BuildPath", [typeof(string), typeof(string[])], "a", new[] { "b" }));
        // Twelve seconds, which is why the millisecond forms below use "12000" for the same date.
        var date = TimeUtil.FromTimeStamp(12);
        Assert.Equal(date, Call("DateTimeFromTimestamp", [typeof(uint)], 12u));
        Assert.Equal(date, Call("DateTimeFromTimestamp", [typeof(string)], "12"));
        Assert.Equal("12000", Call("DateTimeToTimeStampMS", [typeof(DateTime)], date));
        Assert.Equal(date, Call("DateTimeFromTimestampMS", [typeof(string)], "12000"));
    }

    [GameFact]
    public void ToolsReachTimersAndRoutinesOfOneOwner()
    {
        int runs = 0;
        var owner = new SceneObject();
        // The expected count of 1 comes from the first frame of this loop. The zero-second timer
        // is removed by its own handle before a frame passes, so its 100 is never added, and
        // removing by owner stops the loop before the second frame.
        Tool("TimerFrameLoop", [typeof(Action), typeof(EngineObject)], () => { runs++; }, owner);
        object? timer = Tool("TimerTimeout", [typeof(float), typeof(Action)], 0f, () => { runs += 100; });
        Tool("TimerRemove", [typeof(SimpleTimer)], timer);
        Play.Frames();
        Tool("TimerRemove", [typeof(object)], owner);
        Play.Frames();
        Assert.Equal(1, runs);
        Assert.Equal(ChineseHoliday.国庆节, Tool("GetHoliday", [typeof(DateTime)], new DateTime(2024, 10, 1)));

        static object? Tool(string method, Type[] types, params object?[] args) =>
            Quapi.ReflectInvoke("lm-yiro", "Lumetto.Yiro.ToolsQuapi", method, args, types);
    }

    [GameFact]
    public void WhatIsMissingOrFailsGivesTheDefault()
    {
        using var log = new LogRecorder();
        Assert.Equal("default", Call("BuildPath", [typeof(int)], 1));
        Assert.Equal("default", Call("NoSuchMethod", []));
        Assert.Null(Quapi.ReflectInvoke("no-such-library", "X", "Y"));
        // Lookups that found nothing left no line, unlike the failed conversion below, where the
        // method is found and run and logs one error.
        Assert.Empty(log.Lines);

        Assert.Equal("default", Call("DateTimeFromTimestamp", [typeof(string)], "12a"));
        Assert.Single(log.Errors, error => error.Contains("无法转换的timestamp"));

        Assert.Null(Quapi.ReflectInvoke("lm-yiro", "", "Y"));
        Device.IsDevelopment = true; // writes every value down
        // The value's ToString throws, so writing it down must not cost the caller the result. The
        // cast makes object the requested type.
        var shy = new Shy();
        Assert.Same(shy, QPA.AppSettings.Get("no such key", (object)shy));
    }

    sealed class Shy
    {
        public override string ToString() => throw new NotSupportedException();
    }

    [GameFact]
    public void EveryCallOfTheFacadeArrives()
    {
        using var log = new LogRecorder();
        Device.IsDevelopment = true; // tells of calls that don't
        int calls = 0;
        // Yields the types nested in each group and then the group itself, two levels below QPA;
        // anything nested deeper would not be visited.
        foreach (var group in typeof(QPA).GetNestedTypes().SelectMany(static group => group.GetNestedTypes().Append(group)))
        {
            foreach (var method in group.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly))
            {
                // One type argument is supplied, so a facade method with two type parameters would
                // throw here. TextAsset stands in where a base type or interface is demanded,
                // int[] elsewhere.
                var call = method.IsGenericMethodDefinition
                    ? method.MakeGenericMethod(method.GetGenericArguments()[0].GetGenericParameterConstraints().Length > 0 ? typeof(TextAsset) : typeof(int[]))
                    : method;
                // Counting from here ties a "missing" message to the one method just called, which
                // the failure text then names.
                int before = log.Lines.Count;
                call.Invoke(null, Array.ConvertAll(call.GetParameters(), static parameter => Argument(parameter.ParameterType)));
                Assert.True(log.Lines.Skip(before).All(static line => !line.Text.Contains("终端接口不存在")), $"{group.Name}: {call}");
                calls++;
            }
        }
        // Without a lower bound the loops would also pass if reflection found no methods at all.
        Assert.True(calls > 250, $"{calls} calls");

        static object? Argument(Type type) => type == typeof(string) ? "x"
            : type.IsArray ? Array.CreateInstance(type.GetElementType()!, 0)
            : type.IsValueType ? Activator.CreateInstance(type) : null;
    }

    [GameFact]
    public void AFacadeCallWithoutItsServiceGivesItsDefault()
    {
        Assert.Null(QPA.SelfAD.ShowSelfAD());
        QPA.Umeng.Event("played", "a label");
        QPA.SpeechEval.Start(0, "duck", 100, false, 1, 1, 4, false, false, false, false, phones: null, false, 0, stdAudioUrl: null);
        using var log = new LogRecorder();
        Assert.Equal(default, QPA.Util.DateTimeFromTimestamp("no number"));
        Assert.Single(log.Errors);

        QPA.AppSettings.Set("frogs", 3);
        Assert.Equal(3, QPA.AppSettings.Get<int>("frogs"));
        Assert.Equal("none", QPA.AppSettings.GetString("fish", "none"));
    }

    [GameFact]
    public void GenericAndPlainFormsOfOneNameAreApart()
    {
        // Read() passes an empty array, not null, so an empty list of type arguments must select
        // the plain form as well.
        object? Read(params Type[]? generic) =>
            Quapi.ReflectInvoke("lm-yiro", "Lumetto.Yiro.GlobalModule", "FromJson", ["[1]"], [typeof(string)], generic);

        Assert.IsType<LmJsonObject>(Read());
        Assert.Equal([1], Assert.IsType<List<int>>(Read(typeof(List<int>))));
    }
}
