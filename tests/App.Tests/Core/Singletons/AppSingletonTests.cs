/*
 * Checks two kinds of singleton: managers, which must be placed by hand and give null with a
 * logged error when absent, and helpers, which are made when first asked for and live as long as
 * their scene.
 */
using Lumetto.Zorbly;

namespace App.Tests.Core;

public class AppSingletonTests
{
    class Manager : Singleton<Manager>;
    class Helper : HelperSingleton<Helper>;
    class OtherHelper : HelperSingleton<OtherHelper>;

    [GameFact]
    public void TheFirstManagerStaysAndIsFoundAgain()
    {
        using var log = new LogRecorder();
        Assert.Null(Manager.Instance);
        Assert.Equal(["-------获取单例物体失败--单例物体不存在-----" + typeof(Manager).FullName], log.Errors);

        var first = new SceneObject("first").Add<Manager>();
        var second = new SceneObject("second").Add<Manager>();
        Assert.Same(first, Manager.Instance);
        second.DestroyNow();
        // Destroying the second manager leaves no instance registered, yet reading Instance right
        // after finds the first one again.
        Assert.True(Manager.isNullOfInstance);
        Assert.Same(first, Manager.Instance);

        first.SetActiveAtEndOfFrame(false);
        // The switch waits for the end of the frame, so the manager is still active here.
        Assert.True(Manager.activeSelf);
        Play.Frames(1);
        Assert.False(Manager.activeSelf); // registered, so it is still known while inactive
        first.DestroyNow();
        Assert.Null(Manager.Instance);
    }

    [GameFact]
    public void HelpersShareAnObjectOfTheirScene()
    {
        Scenes.Build.Add(SceneSource.InCode("Next", () => { }));
        var helper = Helper.Instance;
        Assert.Same(helper.Object, OtherHelper.Instance.Object);
        Scenes.Load("Next");
        Play.Frames(1);
        Assert.True(helper.IsDestroyed);
        // The old helper ended with its scene, so asking again makes a new one.
        Assert.NotSame(helper, Helper.Instance);
        Assert.Equal("_Helper", Helper.Instance.Object.Name);
    }
}
