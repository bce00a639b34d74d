/*
 * Plays one round of the game with a simulated player and writes a timeline of it to a text file.
 * Environment variables choose the player, the length and the random seed. Round.Play calls back
 * for each frame, and that callback first moves the game on and then notes its state. Nothing is
 * asserted, so the text is there to be read.
 */
using Lumetto.LittleGame.FishEatFish;
namespace App.Tests.Games.FishEatFish;
[Trait("local","yes")] public class TraceTests
{
    [GameFact]
    public void Trace()
    {
        var path = "/tmp/trace.txt";
        File.WriteAllText(path, "");
        var who = Environment.GetEnvironmentVariable("WHO") ?? "careful";
        float most = float.Parse(Environment.GetEnvironmentVariable("MOST") ?? "300");
        Log.Written += line => { if (line.Level >= LogLevel.Warning) File.AppendAllText(path, $"{Time.RealNow:f1} LOG {line}\n"); };
        WholeApp.Start();
        Chance.Seed = int.Parse(Environment.GetEnvironmentVariable("SEED") ?? "5");
        var guide = new FishGuide();
        string last = "";
        int frame = 0;
        var round = Round.Play(guide, Player.Named(who), most, () =>
        {
            Play.Frames();
            var game = EatFishGameManager.Instance;
            string now = Scenes.Active.Name;
            if (game != null)
            {
                var ui = UIController.Instance!;
                now += $" {ui.uIState} start={game.isGameStart} need={game.isNeedGuide} guide={game.isInGuide} big={ui.guideUI.isInBigFishGuide} pts={game.currentPoint}/{game.goldenPoint} lvl={game.PlayerLevel} gold={AIFishCreator.Instance!.isInGoldenTime} susp={AIFishCreator.Instance.isSuspend} eaten={game.playerFish?.isBeEaten} revive={ui.reviveUI.Object.ActiveInScene} result={ui.gameoverUI.Object.ActiveInScene} danger={ui.dangerEffect.isDangerEffectPlaying}";
            }
            // A changed state is written at once. The counter moves only on unchanged frames, so a
            // state that lasts is written again every 600 of them.
            if (now != last || frame++ % 600 == 0)
            {
                last = now;
                // These values move almost constantly, so they stay out of the compared text;
                // otherwise nearly each frame would write a line.
                string fish = game != null && game.playerFish != null ? $" at {game.playerFish.Transform.Position:f1} n={AIFishCreator.Instance!.activeAIFishList.Count} bigger={AIFishCreator.Instance.GetBiggerFishCount()} finger {Input.MousePosition:f0} {Input.IsDown()}" : "";
                File.AppendAllText(path, $"{Time.RealNow:f1} {now}{fish}\n");
            }
        });
        File.AppendAllText(path, $"{round} {guide}\n");
    }
}
