/*
 * Checks which members the JSON writer saves, how two reflection layers find members by name, and
 * how FileTools hands calls to a type set at run time. The layer behind Reflection() and the one
 * aliased as Access treat static methods, private base fields and missing members differently, so
 * each has its own test on the same Child type.
 */
using Lumetto;
using Lumetto.Framework.Extension;
using Access = Lumetto.Framework.ExtensionMethods.AccessExtensions;

namespace App.Tests.Core;

public class MemberAccessTests
{
    /// <summary>
    /// Each member stands for one rule of saving: the plain public field and the private [Authored]
    /// one are written, while the constant, the [NotAuthored] field and the property are left out.
    /// </summary>
    [Serializable]
    sealed class Stars
    {
        public const int Most = 5;
        public int Gold = 3;
        [Authored] int silver = 1;
        [NotAuthored] public int Counted = 4;
        public int Sum => Gold + silver;
    }

    sealed class Friend : Component
    {
        public Stars Stars = new();
        public Friend? Best;
        /// <summary>
        /// The getter throws, so the JSON test would fail if the writer read this property.
        /// </summary>
        public string Broken { get => throw new InvalidOperationException("not ready"); set { } }
    }

    [GameFact]
    public void JsonOfAnObjectHoldsWhatASceneSaves()
    {
        // The two refer to each other, so writing Best out in full would never end; the JSON holds
        // the other's Id instead.
        Friend rabbit = new SceneObject().Add<Friend>(), finch = new SceneObject().Add<Friend>();
        (rabbit.Best, finch.Best) = (finch, rabbit);
        string json = Lumetto.Framework.ExtensionMethods.ObjectExtension.ToJson(rabbit);
        Assert.Equal($"{{\"Stars\":{{\"Gold\":3,\"silver\":1}},\"Best\":{finch.Id}}}", json);
    }

    class Parent
    {
        string? secret = "hidden";
        string Own { get; set; } = "own";
        public string? Tell() => secret + Own;
    }

    class Child : Parent
    {
        static string Shared(int number) => "shared " + number;
        public string Say(string? text) => "text " + text;
        public string Twice(string text) => "text " + text;
        public string Twice(int number) => "number " + number;
        public void Fail() => throw new FormatException();
    }

    [Fact]
    public void MembersAreReachedByName()
    {
        var child = new Child().Reflection();
        Assert.Equal("hidden", child.GetFieldValue<string>("secret"));
        child.SetFieldValue("secret", null);
        Assert.Null(child.GetPropertyValue("Own")); // a base type's private property
        // Tell joins the field just set to null with "own", which shows that the private base
        // field was really changed.
        Assert.Equal("own", child.Invoke("Tell"));
        // The [null] passes one null argument rather than a null argument array. For Twice, the
        // type of the 5 picks the int overload.
        Assert.Equal(["text ", "number 5"], new[] { child.Invoke("Say", [null]), child.Invoke("Twice", 5) });
        Assert.Equal("shared 3", typeof(Child).Reflection().Invoke<string>("Shared", 3));
        // Through an instance the static method is not found and gives null; the wrapper around
        // the type reaches it.
        Assert.Null(child.Invoke("Shared", 3));
        // The field exists but holds null: the untyped read returns that null in spite of the
        // flag, while the typed read throws.
        Assert.Null(child.GetFieldValue("secret", throwExceptionIfNull: true));
        Assert.Throws<NullReferenceException>(() => child.GetFieldValue<string>("secret", throwExceptionIfNull: true));
        Assert.Throws<NullReferenceException>(() => child.InvokeEx("Missing", throwExceptionIfNull: true));
        // A null argument has no type by which to choose between the two overloads.
        Assert.Throws<System.Reflection.AmbiguousMatchException>(() => child.Invoke("Twice", [null]));
        // The method's own exception arrives, not a TargetInvocationException around it.
        Assert.Throws<FormatException>(() => child.Invoke("Fail"));
    }

    [Fact]
    public void TheOtherLayerMissesMethodsLoudlyAndFieldsQuietly()
    {
        var child = new Child();
        Assert.Equal("shared 3", Access.Invoke<string>(child, "Shared", 3)); // static ones count too
        Assert.Null(Access.GetFieldValue(child, "secret")); // base types' private ones don't
        Assert.Throws<MissingMethodException>(() => Access.Invoke(child, "Missing"));
        // Child has only a parameterless constructor, and a Child comes back all the same.
        Assert.IsType<Child>(Access.InvokeConstructor(typeof(Child), [typeof(int)]));
    }

    static class Tools
    {
        public static string CombinePaths(string a, string b) => a + "+" + b;
    }

    [GameFact]
    public void FileToolsForwardOrLog()
    {
        using var log = new LogRecorder();
        Assert.Null(FileTools.CombinePaths("a", "b"));
        FileTools.CopyFileOrDirectory("nowhere/x", "nowhere/y");
        FileTools.CreateOrCleanDirectory("");
        // The failed forward and the missing source path each log one error, in call order; the
        // empty directory name logs nothing.
        Assert.Equal(["InvalidOperationException: Nobody does CombinePaths here", "FileUtil.CopyFileOrDirectory nowhere/x 路径不存在！"], log.Errors);
        FileTools.FileUtilType = typeof(Tools);
        Assert.Equal("a+b", FileTools.CombinePaths("a", "b"));
    }
}
