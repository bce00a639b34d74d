/*
 * Plays a looping test film behind the scene and on a television inside it. The film is made by
 * ffmpeg, which must be installed, and is kept in the cache folder for later runs; both pictures
 * come from one VideoPlayer.
 */
using System.Diagnostics;

namespace Gallery;

sealed class FilmScene : GalleryScene
{
    public override string Title => "A film behind a scene, and once more on a television that stands in it";

    public override float PictureAt => 1;

    public override void Build()
    {
        string file = Path.Combine(Folders.Cache, "gallery.mp4");
        if (!File.Exists(file))
        {
            using var maker = Process.Start("ffmpeg", ["-v", "error", "-f", "lavfi", "-i", "testsrc2=size=640x360:rate=30:duration=4", "-f", "lavfi", "-i", "sine=duration=4", "-pix_fmt", "yuv420p", "-y", file]);
            maker.WaitForExit();
        }
        var player = new SceneObject("Film").Add(new VideoPlayer { Path = file, Loop = true, Camera = LookFrom(0, 0, -8) });
        // The television needs the player's texture, so it is built once the film is prepared; the
        // handler is attached before Play.
        player.Prepared += _ =>
        {
            var screen = new SceneObject("Television").Add(new SpriteRenderer { Sprite = new((Texture2D)player.Texture!) });
            screen.Transform.Position = new(1.5f, -0.5f, 0);
            screen.Transform.LocalScale = new(0.35f);
            screen.Transform.LocalEuler = new(0, 35, 0);
        };
        player.Play();
        player.Volume = 0.2f;
    }
}
