using Lumetto.Yiro;

namespace Studio;

/// <summary>Carries out a change of scenes. What is seen meanwhile comes with <see cref="LoadingViewScene"/> or another scene.</summary>
sealed class LoadingScene : SceneDesign
{
    public override string Name => YiroSceneLoader.LOADING_SCENE_NAME;

    protected override void Build()
    {
        // Until the view is there, its sky.
        Root("Sky").Add(new Camera { Background = Color.Hex(LoadingViewScene.Sky), Depth = -10 });
        Root("Loading").Add<YiroLoading>();
    }
}
