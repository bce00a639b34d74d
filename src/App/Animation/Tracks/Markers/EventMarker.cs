/*
 * Holds the settings of a marker and gives them out to be read; from code they can be set only
 * while the marker is being created. It neither jumps nor calls anything itself, but tells its
 * reader what is wanted. IsExecuteJump follows from the jump type, and the two checks for calls
 * follow from the flags.
 */
namespace Lumetto.CodingTools;

/// <summary>A moment at which a timeline calls something, changes its speed or jumps.</summary>
public sealed class EventMarker : TimelineMarker
{
    /// <summary>
    /// Not flags: a marker has one kind of jump, or None.
    /// </summary>
    public enum JumpType { None = 0, JumpToMarker = 2, JumpToTime = 4 }

    /// <summary>
    /// Can be combined: EngineEvent and Action together are 2 + 4 = 6, and then both
    /// ExecuteEngineEvent and ExecuteStringAction are true.
    /// </summary>
    [Flags]
    public enum ExecuteType { None = 0, EngineEvent = 2, Action = 4 }

    [Authored] bool _retroactive, _emitOnce;
    [Authored] string _markerID = "";
    [Authored] JumpType _jumpType;
    [Authored] float _jumpTime;

    /// <summary>How often; below 0 always.</summary>
    [Authored] int _jumpCount = -1, _executeEventCount = -1;
    [Authored] bool _setSpeed;
    [Authored] float _speed;
    [Authored] ExecuteType _executeEventType;
    [Authored] int _targetEventIndex;
    [Authored] string _stringKey = "";

    /// <summary>Another marker of the timeline, as its ID: a file can't hold the marker itself twice.</summary>
    [Authored] string _jumpMarker = "";

    public bool Retroactive { get => _retroactive; init => _retroactive = value; }
    public bool EmitOnce { get => _emitOnce; init => _emitOnce = value; }
    public string MarkerID { get => _markerID; init => _markerID = value; }
    public JumpType MarkerJumpType { get => _jumpType; init => _jumpType = value; }
    public string JumpMarker { get => _jumpMarker; init => _jumpMarker = value; }
    public float JumpTime { get => _jumpTime; init => _jumpTime = value; }
    /// <summary>
    /// The default of -1 sets no limit; 0 is not below 0 and so does not mean always.
    /// </summary>
    public int JumpCount { get => _jumpCount; init => _jumpCount = value; }
    public bool IsExecuteJump => _jumpType != JumpType.None;
    public bool SetSpeed { get => _setSpeed; init => _setSpeed = value; }
    public float Speed { get => _speed; init => _speed = value; }
    public ExecuteType ExecuteEventType { get => _executeEventType; init => _executeEventType = value; }
    public int TargetEventIndex { get => _targetEventIndex; init => _targetEventIndex = value; }
    public string StringKey { get => _stringKey; init => _stringKey = value; }
    public int ExecuteEventCount { get => _executeEventCount; init => _executeEventCount = value; }
    /// <summary>
    /// True even for ExecuteType.None, so ask the two properties below what is to be called.
    /// </summary>
    public bool IsExecuteEvent => true;
    public bool ExecuteEngineEvent => _executeEventType.HasFlag(ExecuteType.EngineEvent);
    public bool ExecuteStringAction => _executeEventType.HasFlag(ExecuteType.Action);

    public override bool IsRetroactive => _retroactive;
    public override bool IsToldOnce => _emitOnce;
}
