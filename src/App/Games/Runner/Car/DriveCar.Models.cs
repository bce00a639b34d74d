namespace Lumetto.Zorbly;

// The cars that the gates give.
public partial class DriveCar
{
    int carIndex;
    public SceneObject[] _cars = [];

    /// <summary>The paraglider's pattern for each car.</summary>
    public Texture?[] _textures = [];
    [NotAuthored] public SceneObject _currentCarModel = null!;

    /// <summary>Which car is driven.</summary>
    public int CarIndex
    {
        get => carIndex;
        set
        {
            carIndex = value;
            var effects = EffectManager.Instance;
            for (int i = 0; i < _cars.Length; i++)
            {
                _cars[i].Active = i == value;
                if (i != value) continue;
                _currentCarModel = _cars[i];
                ShowModel(true);
                if (i < effects._weiqi.Length) effects._weiqi[i].Active = true;
                if (i < _textures.Length) effects.Transform.Find("降落伞")?.Get<Renderer>()?.Material.MainTexture = _textures[i];
                if (i > 0) Transform.Find("车")!.LocalPosition = new(0, -0.1f, 0);
            }
        }
    }

    /// <summary>Gives the child another car, slowly and in the middle of the road.</summary>
    /// <param name="next">Which one.</param>
    /// <param name="seconds">Until it is seen. Meanwhile there is none.</param>
    internal void Exchange(int next, float seconds)
    {
        if (currentPowerProp != null) currentPowerProp.Destroy();
        canSpeedUp = true;
        _currentCarModel.Transform.Find("无敌")?.Object.Active = false;
        SetSpeed(4, 0.1f);
        ShowModel(false);
        ShowOnGround(false);
        Mid(false);
        Tweens.DelayedCall(seconds, () => CarIndex = next, this);
    }

    /// <summary>A gate hides the old car behind its sparks; if it gives the same one back, that is seen again.</summary>
    void ShowModel(bool isShown)
    {
        foreach (var part in _currentCarModel.GetAllInChildren<MeshRenderer>(includeInactive: true)) part.Enabled = isShown; // what it carries
        if (_currentCarModel.GetInChildren<SkinnedMeshRenderer>(includeInactive: true) is { } skin) skin.Enabled = isShown;
    }
}
