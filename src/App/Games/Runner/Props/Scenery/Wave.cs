using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Water that ripples when something falls into it: a band that widens, and fades when it has reached the shores.</summary>
public class Wave : Component
{
    public enum WaveDirection { X = 0, Y = 1, Z = 2 }
    public enum WaveType { entity = 0, Squash = 1 }

    const float widest = 67;      // the band from the middle to each side, in units
    const float seconds = 1.2f;   // for growing, and the same for becoming calm

    /// <summary>Water ripples along one axis into another: two equal ones keep it still.</summary>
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

    MeshRenderer water = null!;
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

    protected override void OnStarted()
    {
        water = Get<MeshRenderer>()!;
        _vertices = [.. water.Mesh!.Positions];
        // Its own: others may show the same water.
        water.Mesh = new()
        {
            Positions = [.. _vertices], Normals = water.Mesh.Normals, Colors = water.Mesh.Colors, Uvs = water.Mesh.Uvs, Triangles = water.Mesh.Triangles,
        };
        _2PI = _piValue * MathF.PI;
        _isCanWave = FixedAxis != WaveAxis && WaveMold is WaveType.entity or WaveType.Squash;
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

    protected override void OnDestroyed() => water?.Mesh?.Unload();

    IEnumerator Ripple()
    {
        while (true)
        {
            _weight = _weight < _2PI ? _weight + Time.Delta * WaveSpeed : 0;
            var positions = water.Mesh!.Positions;
            for (int i = 0; i < positions.Length; i++)
            {
                positions[i] = _vertices[i];
                if (_vertices[i].X >= limit2 && _vertices[i].X <= limit1) positions[i].Y += WaveRange * MathF.Sin((_vertices[i].X + _weight) * _weightValue);
            }
            water.Mesh.MarkChanged();
            yield return Wait.EndOfFrame;
        }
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
