/*
 * Runs one command, chosen by the shape of the argument list. No arguments and "renew" both end in
 * Make, which has ContentBuild.Run fill the build folders; the other commands write a sheet, a
 * picture or films. All fixed paths are relative, so start it from the folder that holds content
 * and build. The exit code is 0 after a command and 1 if no pattern fits.
 */
using Studio;

Kiln.Folder = "build/clay";

switch (args)
{
    case []:
        Make();
        return 0;
    case ["renew", var files]:
        const string note = "build/content.code";
        // Skips only if both hold: with build/content deleted, the content is made again even when
        // the note still fits.
        if (Directory.Exists("build/content") && UsedCode.IsSame(note, files)) return 0;
        using (var code = new UsedCode())
        {
            Make();
            // Comes after Make, so a run that throws leaves no note for content that isn't
            // complete.
            code.Write(note, files);
        }
        return 0;
    case ["sheet", var file]:
        ContactSheet.Save(file);
        return 0;
    case ["sheet", var file, var game]:
        ContactSheet.Save(file, ContentBuild.Games.First(each => each.Name == game));
        return 0;
    case ["try", var name, var file]:
        var makers = Cast.Models.Concat(Cast.Story).Concat(ContentBuild.Games.SelectMany(static game => game.Models));
        // The query is lazy: makers run one by one until the name fits, and those behind it build
        // nothing. An unknown name makes First throw.
        using (var motions = ContactSheet.Motions(makers.Select(static make => make()).First(model => model.Name == name)))
            ContactSheet.Save(motions, file);
        return 0;
    case ["picture", var name, var height, var file]:
        var pictures = Cast.Pictures.Concat(ContentBuild.Games.SelectMany(static game => game.Pictures));
        using (var picture = pictures.First(each => each.Name == name).Take(int.Parse(height)))
            ContactSheet.Save(picture, file);
        return 0;
    case ["film", .. var names]:
        // Only the first name counts; without one, null is passed on for all films.
        StoryFilms.Shoot("content/films", names.FirstOrDefault(), 1280);
        return 0;
    case ["draft", var folder, .. var names]:
        StoryFilms.Shoot(folder, names.FirstOrDefault(), 480);
        return 0;
    default:
        Console.Error.WriteLine("""
            studio                                  all that the app loads, into build/content
            studio renew FILES                      the same, unless neither the code that makes it nor FILES, any text, has changed
            studio sheet FILE.png [GAME]            all models and pictures at a glance, or those of one game
            studio try MODEL FILE.png               one model from all sides, and its motions
            studio film [NAME]                      the stories' films, or one, into content/films; takes minutes
            studio draft FOLDER [NAME]              the same, small and quick
            studio picture NAME HEIGHT FILE.png     one flat picture
            """);
        return 1;
}

static void Make()
{
    Console.WriteLine("Making the content...");
    var clock = System.Diagnostics.Stopwatch.StartNew();
    int changed = ContentBuild.Run("content", "build/content", "build/server");
    Console.WriteLine($"Content: {changed} new files in {clock.Elapsed.TotalSeconds:0.0} s");
}
