/*
 * Loops a timeline that moves three balls and blends their colours. Each ball has a move track and
 * a paint track, and the track's name is the key that SetBinding uses to tie it to its target. Hop
 * and Paint wrap start and end values into clips for these tracks.
 */
using Lumetto.CodingTools;

namespace Gallery;

sealed class TimelineScene : GalleryScene
{
    public override string Title => "A timeline lets three balls hop over each other and change their colour, again and again";
    public override float PictureAt => 1.5f;

    public override void Build()
    {
        LookFrom(0, 2, -9).Clear = CameraClear.Sky;
        var player = new SceneObject("Player").Add(new TimelinePlayer { Wrap = TimelineWrap.Loop });
        var tracks = new List<TimelineTrack>();
        for (int i = 0; i < 3; i++)
        {
            var ball = new SceneObject($"Ball {i}").Add(new MeshRenderer { Mesh = MeshShapes.Ball(0.7f) });
            // The goal is the next ball's place, and the last ball wraps round: i = 2 goes from
            // 2.2 to -2.2.
            float here = i * 2.2f - 2.2f, there = (i + 1) % 3 * 2.2f - 2.2f;
            // The hops run from 0.2 to 1.0 and from 1.2 to 2.0. The second ends where the first
            // began, so the loop closes without a jump.
            tracks.Add(new CurveMoveTrack { Name = $"hop {i}", Clips = [Hop(0.2f, here, there), Hop(1.2f, there, here)] });
            tracks.Add(new RendererShaderTrack { Name = $"paint {i}", Clips = [Paint(0xff8a2a, 0x3aa0ff)] });
            // Must match the track's name letter for letter; a move track gets the transform, a
            // paint track the renderer.
            player.SetBinding($"hop {i}", ball.Transform);
            player.SetBinding($"paint {i}", ball);
        }
        player.Timeline = new() { Tracks = [.. tracks] };
    }

    static TimelineClip Hop(float start, float from, float to)
    {
        var clip = new CurveMoveClip { template = new() { Curve = new(Ease.InOutSine), Multiplier = 1 } };
        clip.template.StartValue.position = new(from, 0, 0);
        clip.template.EndValue.position = new(to, 0, 0);
        return new() { Start = start, Length = 0.8f, Content = clip };
    }

    static TimelineClip Paint(int from, int to)
    {
        var clip = new RendererShaderClip { template = new() { PropertyName = "_Color", ClipPropertyType = RendererShaderBehaviour.PropertyType.Color, LoopType = TweenLoopType.PingPong, LoopDuration = 1 } };
        clip.template.StartValue.SetValue(Color.Hex(from));
        clip.template.EndValue.SetValue(Color.Hex(to));
        // As long as the end of the second hop, so both tracks finish together.
        return new() { Length = 2, Content = clip };
    }
}
