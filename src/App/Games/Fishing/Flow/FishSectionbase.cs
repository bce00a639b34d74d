namespace Gofishing;

/// <summary>One part of the game. Only the sections of the loaded scene exist.</summary>
public interface FishSectionbase
{
    void Enter();

    /// <summary>Another section, or the same once more, is about to be entered.</summary>
    void Exit();
}
