using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace Zorbly.Home;

/// <summary>
/// Answers the games that were started from home: brings the child back there, or lets a module that is complete go on.
/// Games with a host of their own are left to it.
/// </summary>
public class HomeFlow : Component
{
    protected override void OnCreated()
    {
        Object.Keep();
        Listen();
    }

    /// <summary>A script may have emptied the hubs.</summary>
    protected override void OnSceneLoaded(Scene scene) => Listen();

    void Listen()
    {
        NotificationManager<string, string>.Ins.ListenAnew(GameEvent.GAME_BACK, static (_, _) => GoHome());
        NotificationManager<string, string, Action>.Ins.ListenAnew(GameEvent.GAME_BACK, static (_, _, _) => GoHome());
        NotificationManager<string, string, Action>.Ins.ListenAnew(GameEvent.MODULE_COMPLETE, (_, _, goOn) => Answer(goOn));
        NotificationManager<string, string, string, Action>.Ins.ListenAnew(GameEvent.MODULE_COMPLETE, (_, _, _, goOn) => Answer(goOn));
    }

    static void GoHome()
    {
        if (SceneObject.First<IGameHost>() is null) Road.Home();
    }

    /// <summary>Only at the end of the frame: some games tell that they end and then change the scene themselves.</summary>
    void Answer(Action? answer)
    {
        var game = Scenes.Active;
        this.InvokeWaitForEndOfFrame(() =>
        {
            bool isLeaving = Scenes.IsChanging || LoadSceneManager.IsLoading || YiroSceneLoader.IsLoading || !ReferenceEquals(Scenes.Active, game);
            if (!isLeaving && SceneObject.First<IGameHost>() is null && !Bedtime.EndsAfterRound(this, LeadHome)) answer?.Invoke();
        });

        // The child may have gone elsewhere by then.
        void LeadHome()
        {
            if (ReferenceEquals(Scenes.Active, game)) Road.Home();
        }
    }
}
