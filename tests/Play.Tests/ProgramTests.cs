/*
 * Runs the built program as a process on a virtual screen and judges it from outside, by pixel
 * colours, exit codes and files. Each test makes a RealProgram, which starts the screen and then
 * the program, sends clicks and keys through xdotool, and takes fresh screenshots in WaitUntil
 * until a colour shows. That wait fails once the program has ended or 60 seconds have passed.
 * Disposing kills a program that still runs, so an exit code has to be fetched with WaitForEnd
 * before that.
 */
namespace Play.Tests;

public class ProgramTests
{
    [Fact]
    public void AChildStartsPlaysRestsAndLeaves()
    {
        using var program = new RealProgram();
        program.WaitUntil(SeesCar, "the home scene has its buttons");
        program.Click(carX, carY);
        program.WaitUntil(() => program.ColorAt(92, 60) is { r: > 0.9f, g: > 0.6f and < 0.85f, b: < 0.5f }, "a game is on its way, with a button back");
        program.Do("key", "Escape");
        program.WaitUntil(SeesCar, "the child has changed its mind and is home again");

        // The search prints one window id per line, and the first is used.
        string window = program.Do("search", "--name", "Zorbly").Split('\n')[0];
        program.Do("windowunmap", "--sync", window);
        program.Do("windowmap", "--sync", window);
        // RealProgram starts no window manager on this screen, so nothing else hands the focus
        // back after mapping, and the Escape below goes to the focused window.
        program.Do("windowfocus", "--sync", window);
        program.WaitUntil(SeesCar, "it goes on where it was");

        program.Do("key", "Escape");
        // The same colour has to come and then go. Without this first wait, the one after the
        // click could be met before the question had even appeared.
        program.WaitUntil(() => program.ColorAt(415, 495) is { r: < 0.6f, g: > 0.7f, b: > 0.9f }, "it asks whether to leave");
        program.Click(507, 495);
        program.WaitUntil(() => program.ColorAt(415, 495) is not { r: < 0.6f, g: > 0.7f, b: > 0.9f }, "the gate is there");
        // This sends SIGTERM. A process that the signal simply ends reports 128 + 15 = 143, so 0
        // shows that the program closed in an orderly way.
        program.AskToEnd(); // as the system does when the parents switch off
        Assert.Equal(0, program.WaitForEnd());

        bool SeesCar() => program.ColorAt(carX, carY) is { r: > 0.7f, g: < 0.45f, b: < 0.45f };
    }

    [Fact]
    public void AWindowThatIsLeftFillsItsNewSizeAndGoesOnWithTheNextClick()
    {
        using var program = new RealProgram();
        program.WaitUntil(SeesCar, "the home scene has its buttons");
        string window = program.Do("search", "--name", "Zorbly").Split('\n')[0];
        program.Do("windowfocus", window);
        program.WaitUntil(SeesCar, "it has the focus");
        program.Do("search", "--maxdepth", "0", "", "windowfocus"); // the empty screen behind it
        program.Do("windowsize", "--sync", window, "640", "360");
        // 640 by 360 is half of the screen each way, so each place halves too: the car at (472,
        // 622) is now at (236, 311), and the back button's (92, 60) becomes (46, 30).
        program.WaitUntil(() => IsRed(program.ColorAt(carX / 2, carY / 2)), "the whole picture is in the smaller window");
        program.Click(carX / 2, carY / 2);
        program.WaitUntil(() => program.ColorAt(46, 30) is { r: > 0.9f, g: > 0.6f and < 0.85f, b: < 0.5f }, "a game is on its way, with a button back");

        bool SeesCar() => IsRed(program.ColorAt(carX, carY));
    }

    /// <summary>
    /// An empty screenshot makes ColorAt return default, which is not red, so WaitUntil just looks
    /// again.
    /// </summary>
    static bool IsRed(Color color) => color is { r: > 0.7f, g: < 0.45f, b: < 0.45f };

    [Theory]
    [InlineData("ZORBLY_DATA", 0)] // plays, and remembers nothing
    [InlineData("ZORBLY_CONTENT", 1)] // has nothing to play
    public void AFolderThatCantBeUsedEndsNothingByACrash(string folder, int result)
    {
        // GetTempFileName creates the file, so the path exists but can't serve as a folder.
        string file = Path.GetTempFileName();
        // RealProgram applies this setting after its own ZORBLY_DATA, so the file replaces the
        // temporary folder in the first case.
        using var program = new RealProgram((folder, file), "--until-scene");
        Assert.Equal(result, program.WaitForEnd());
        File.Delete(file);
    }

    [Theory]
    [InlineData("LANG", "en_US.UTF-8@", 0)]
    [InlineData("ZORBLY_LANGUAGE", "x", 0)]
    [InlineData("ZORBLY_DATA", "", 0)]
    [InlineData("LANG", "C", 2, "--date", "nonsense")]
    public void AnOddSettingEndsNothingByACrash(string name, string value, int result, params string[] options)
    {
        using var program = new RealProgram((name, value), ["--until-scene", .. options]);
        Assert.Equal(result, program.WaitForEnd());
    }

    [Fact]
    public void ASecondProgramLeavesTheDataToTheFirst()
    {
        string data = TempFolder.Make();
        using (var first = new RealProgram(("ZORBLY_DATA", data)))
        {
            // The second program may start only when this file shows that the first holds the
            // folder; otherwise either could win.
            first.WaitUntil(() => File.Exists(Path.Combine(data, ".running")), "it has the data");
            string link = Path.Combine(TempFolder.Make(), "link");
            File.CreateSymbolicLink(link, data);
            // The link and the final slash spell the same folder differently, so comparing the
            // paths as text would not reveal the first program.
            using var second = new RealProgram(("ZORBLY_DATA", link + "/"));
            Assert.Equal(0, second.WaitForEnd());
        } // killed
        string picture = Path.Combine(data, "picture.png");
        // The first was killed and had no chance to tidy up, yet its folder must be usable again.
        using var third = new RealProgram(("ZORBLY_DATA", data), "--picture", picture, "--after", "0.1");
        Assert.Equal(0, third.WaitForEnd());
        Assert.True(File.Exists(picture), "It plays.");
    }

    [Fact]
    public void ADamagedFirstSceneIsTold()
    {
        string scenes = Directory.CreateDirectory(Path.Combine(TempFolder.Make(), "scenes")).FullName;
        File.WriteAllText(scenes + "/build.txt", "first");
        // The array and the object are opened and never closed, so the scene can't be read.
        File.WriteAllText(scenes + "/first.scene", "[{");
        // The content folder is the parent of scenes, not scenes itself.
        using var program = new RealProgram(("ZORBLY_CONTENT", Path.GetDirectoryName(scenes)!));
        program.WaitUntil(() => program.ColorAt(540, 457) is { r: < 0.5f, g: > 0.7f, b: < 0.5f }, "it tells with a green button");
        program.Click(640, 457);
        Assert.Equal(0, program.WaitForEnd());
    }

    /// <summary>The red door of the car on the second button, however large that is at the moment.</summary>
    const int carX = 472, carY = 622;
}
