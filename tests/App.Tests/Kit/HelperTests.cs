/*
 * Checks the random number helpers by the ranges their results must fall in, and a three-digit
 * display that rolls before it stops at a number.
 */
namespace App.Tests.Kit;

public class HelperTests
{
    [GameFact]
    public void LotsComeFromTheirStretches()
    {
        Assert.Equal([4], XUtility.GetRandomDirNumbers(4, 4, 1));
        // A count of 0 gives the whole range in order.
        Assert.Equal(Enumerable.Range(0, 9), XUtility.GetRandomDirNumbers(0, 9, 0));
        var three = XUtility.GetRandomDirNumbers(0, 9, 3);
        // Three lots from 0 to 8 take one from each stretch of three. The last number of a stretch
        // is left out except in the final one, so 2 and 5 can't come.
        Assert.True(three is [0 or 1, 3 or 4, 6 or 7 or 8], string.Join(' ', three));
        Assert.Equal([3, 4, 5, 6], XUtility.GetRandomLists(3, 7).Order());
    }

    [GameFact]
    public void DigitsRollAndStop()
    {
        using var log = new LogRecorder();
        var display = SceneObject.NewTemplate("Display");
        for (int i = 0; i < 3; i++)
        {
            var digit = new SceneObject($"{i}", display.Transform);
            digit.Add<MeshRenderer>();
            digit.Add<ChangeNumber>();
        }
        // Each texture is named after its digit, which lets Shown read the display as text.
        display.Add<ChangeNumberManager>().TexList = [.. Enumerable.Range(0, 10).Select(static digit => new Texture2D(1, 1) { Name = $"{digit}" })];
        var numbers = display.Copy().Get<ChangeNumberManager>()!;
        string Shown() => string.Concat(numbers.Numbers.Select(static digit => digit.Get<MeshRenderer>()!.Material.MainTexture?.Name));
        Play.Frames();
        Assert.Equal("123", Shown());
        numbers.SetNeedNumbers(7);
        numbers.SetNeedNumbers(4567);
        numbers.SetNeedNumbers(-1);
        // 7 is padded to three places; 4567 has too many digits and -1 is negative, so neither
        // changes what is shown.
        Assert.Equal("007", Shown());
        numbers.Start_Change_Number();
        Play.Seconds(0.11f);
        Assert.NotEqual("007", Shown());
        // Setting a number also ends the rolling, so 089 still stands a second later.
        numbers.SetNeedNumbers(89);
        Play.Seconds(1);
        Assert.Equal("089", Shown());
    }
}
