/*
 * Drops a stone twice on a wave: the first StoneDown must lift limit1 from 3 to above 30 within a
 * second, the second is let run out.
 */
using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

public class WaterTests
{
    [GameFact]
    public void AStoneWakesTheWaterWhichThenRestsAsBefore()
    {
        var water = new SceneObject("Water");
        water.Add<MeshRenderer>().Mesh = MeshShapes.Box(new(10));
        water.Active = false;
        var wave = water.Add<Wave>();
        wave.Enabled = false;
        wave.limit1 = 3;
        wave.limit2 = -3;
        water.Active = true;
        var stone = new SceneObject("Stone").Add<Stone>();
        stone.bolang = wave;
        Play.Frames(2);
        stone.StoneDown();
        Play.Seconds(1);
        Assert.True(wave.limit1 > 30);
        stone.StoneDown();
        Play.Seconds(3);
        // Three seconds after the second drop both limits are back at 3 and -3.
        Assert.Equal((3, -3, 1), (wave.limit1, wave.limit2, wave.WaveRange));
    }
}
