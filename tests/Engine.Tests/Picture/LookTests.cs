/*
 * Writes a scene's look to a file, reads it back and blends it into another.
 */
namespace Engine.Tests.Picture;

public class LookTests
{
    [GameFact]
    public void SceneFilesKeepItAndItBlendsIntoAnother()
    {
        var written = new SceneObject("Light").Add<SceneLook>();
        written.Look.Mist = Color.Red;
        var read = SceneReader.Read(SceneWriter.Write(written.Object))[0];
        written.Object.DestroyNow();
        // With the written look gone, the one found below can only be the one read.
        Assert.Null(SceneLook.Current);

        Scenes.Active.Take(read);
        var look = SceneLook.Current!;
        Assert.Equal(Color.Red, look.Look.Mist);
        look.BlendTo(new() { Mist = Color.Blue, MistTo = 100 }, 1).Ease(Ease.Linear);
        // Halfway through a linear second, red has fallen from 1 to 0.5.
        Play.Seconds(0.5f);
        Assert.Equal(0.5f, look.Look.Mist.r, 0.05f);
        Play.Seconds(1);
        Assert.Equal((Color.Blue, 100), (look.Look.Mist, look.Look.MistTo));
    }
}
