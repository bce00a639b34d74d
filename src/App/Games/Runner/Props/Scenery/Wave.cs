using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Water that ripples when something falls into it: a band that widens, and fades when it has reached the shores.</summary>
public class Wave : Component
{
    public enum WaveDirection { X = 0, Y = 1, Z = 2 }
    public enum WaveType { entity = 0, Squash = 1 }

    const float widest = 67;      // the band from the middle to each side, in units
    const float seconds = 1.2f;   // for growing, and the same for becoming calm

    public WaveDirection FixedAxis, WaveAxis = WaveDirection.Y;
    public WaveType WaveMold;
    public float WaveRange = 1, WaveSpeed = 1;

    /// <summary>The band along x that moves.</summary>
    public float limit1, limit2;
    public float _piValue = 2, _weightValue = 2;
    /// <summary>For scenes.</summary>
    public Transform[] points = [];
    public float offert;
    public int count;

    [NotAuthored] public bool _isCanWave, _isWaveing;
    [NotAuthored] public float _weight, _2PI, oldWaveRange, oldLimit1, oldLimit2;
    [NotAuthored] public int countNum;
    [NotAuthored] public MeshRenderer _mesh = null!;

    /// <summary>Moves the whole water once, along the chosen axes. Ripples don't use it: theirs run along x and rise along y.</summary>
    [NotAuthored] public Action? Waveing;

    Vector3[] _vertices = [];
    Routine? ripple;

    public void BeginBolang()
    {
        countNum++;
        _isWaveing = true;
        if (Tweens.IsTweening(this)) (limit1, limit2) = (oldLimit1, oldLimit2);
        else (oldLimit1, oldLimit2) = (limit1, limit2);
        Tweens.Of(this).Kill();
        Tweens.Change(limit2, -widest, seconds, value => limit2 = value).Ease(Ease.Linear).OwnedBy(this);
        Tweens.Change(limit1, widest, seconds, value => limit1 = value).Ease(Ease.Linear).OwnedBy(this)
            .OnEnd(() => Tweens.Change(1, 0, seconds, value => WaveRange = value).OwnedBy(this).OnEnd(Rest));
    }

    /// <summary>Reads the chosen axes. Water ripples along one into another: two equal ones keep it still.</summary>
    public void WaveReady()
    {
        _weight = 0;
        _2PI = _piValue * MathF.PI;
        _isCanWave = FixedAxis != WaveAxis && WaveMold is WaveType.entity or WaveType.Squash;
        Waveing = _isCanWave ? () => Bend((int)FixedAxis, (int)WaveAxis, WaveMold, float.NegativeInfinity, float.PositiveInfinity) : null;
    }

    protected override void OnStarted()
    {
        _mesh = Get<MeshRenderer>()!;
        _vertices = [.. _mesh.Mesh!.Positions];
        // Its own: others may show the same water.
        _mesh.Mesh = new()
        {
            Positions = [.. _vertices], Normals = _mesh.Mesh.Normals, Colors = _mesh.Mesh.Colors, Uvs = _mesh.Mesh.Uvs, Triangles = _mesh.Mesh.Triangles,
        };
        WaveReady();
        oldLimit1 = limit1;
        oldLimit2 = limit2;
        oldWaveRange = WaveRange;
    }

    protected override void OnFrame()
    {
        if (DeveloperKeys.WentDown(Key.Space)) BeginBolang();
        if (!_isCanWave || !_isWaveing) return;
        _isWaveing = false;
        // One is enough, however many stones fall.
        ripple ??= StartRoutine(Ripple());
    }

    protected override void OnDestroyed() => _mesh?.Mesh?.Unload();

    IEnumerator Ripple()
    {
        while (true)
        {
            _weight = _weight < _2PI ? _weight + Time.Delta * WaveSpeed : 0;
            Bend(0, 1, WaveType.entity, limit2, limit1);
            yield return Wait.EndOfFrame;
        }
    }

    /// <param name="along">Number of the axis that the sine follows.</param>
    /// <param name="into">Number of the axis that it moves.</param>
    void Bend(int along, int into, WaveType mold, float from, float to)
    {
        var positions = _mesh.Mesh!.Positions;
        for (int i = 0; i < positions.Length; i++)
        {
            var rest = positions[i] = _vertices[i];
            if (!(rest[along] >= from && rest[along] <= to)) continue;
            float wave = WaveRange * MathF.Sin((rest[along] + _weight) * _weightValue);
            positions[i][into] = mold == WaveType.Squash ? wave : rest[into] + wave;
        }
        _mesh.Mesh.MarkChanged();
    }

    void Rest()
    {
        _isWaveing = false;
        _weight = 0;
        WaveRange = oldWaveRange;
        limit1 = oldLimit1;
        limit2 = oldLimit2;
    }
}
