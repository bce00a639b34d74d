/*
 * Writes a camera and a particle system on one object to a scene file, and checks that their
 * settings come back on the object read.
 */
namespace Engine.Tests.Picture;

public class SceneFileTests
{
    [GameFact]
    public void CamerasAndParticlesComeBackFromSceneFiles()
    {
        var thing = new SceneObject("Thing");
        var camera = thing.Add<Camera>();
        camera.View = new(0.5f, 0.25f, 0.5f, 0.75f);
        camera.Clear = CameraClear.Depth;
        camera.FieldOfView = 30;
        var sparks = thing.Add<ParticleSystem>();
        sparks.Life = new(1, 2);
        sparks.Bursts = [new(0.5f, 20)];
        sparks.ColorOverLife = new(Color.Red, Color.Blue);

        var read = SceneReader.Read(SceneWriter.Write(thing))[0];
        Assert.Equal((camera.View, camera.Clear, camera.FieldOfView), (read.Get<Camera>()!.View, read.Get<Camera>()!.Clear, read.Get<Camera>()!.FieldOfView));
        var again = read.Get<ParticleSystem>()!;
        // The gradient is asked at its end, where blue shows that more than the first colour was
        // kept.
        Assert.Equal((sparks.Life, sparks.Bursts[0], Color.Blue), (again.Life, again.Bursts[0], again.ColorOverLife.At(1)));
    }
}
