/*
 * Taps the button that opens the host's list of films. It must open the list once for two quick
 * taps and not at all for a finger that slides off, and it removes itself where the package
 * doesn't ask for it.
 */
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Shell;

public class FilmButtonTests
{
    [GameFact]
    public void OneTapOpensTheFilmsOnceAndAFingerThatSlidesOffDoesNot()
    {
        int opened = 0;
        AndroidHost.Handler = (_, method, arguments) =>
        {
            if (method == "playVideoList") opened++;
            // These answers let the button stay: the package turns it on, and the host says yes to
            // what it is asked.
            return method switch
            {
                "readFromAssets" => System.Text.Encoding.UTF8.GetBytes($"[app]\n{LmProductConsts.KEY_MV_BUTTON} = true"),
                "openProtocol" => """{"Status":1,"Data":"1"}""",
                "getStringForKey" => "1",
                "getString" => "A001",
                _ => null,
            };
        };
        var button = new SceneObject("Films", new SceneObject("Canvas").Add<Canvas>().Transform);
        button.Add<Image>().Box.SizeDelta = new(200, 200);
        var films = button.Add<MVButton>();
        string heard = "";
        films.OnButtonDown += () => heard += "down ";
        films.OnButtonUp += () => heard += "up ";
        Play.Seconds(5); // the host's films aren't opened sooner

        var place = Fingers.PlaceOf(films);
        // The button is only 200 wide, so the finger is lifted far outside it. Down and up are
        // still told, but that is no tap.
        Fingers.Drag(place, place + new Vector2(400, 0));
        Play.Seconds(1);
        Assert.Equal(("down up ", 0), (heard, opened));
        Fingers.Tap(films);
        // The second tap comes before the list is up and must not open another one.
        Fingers.Tap(films);
        Play.Seconds(1);
        Assert.Equal(1, opened);
    }

    [GameFact]
    public void WithoutFilmsThereIsNoButton()
    {
        Package.Configure("[app]");
        var button = new SceneObject("Films");
        button.Add<MVButton>();
        Play.Frames();
        // The whole object has to go, not just the component, or its picture would stay behind.
        Assert.True(button.IsDestroyed);
    }
}
