namespace Engine;

/// <summary>Compares a parameter with a number. For a bool or trigger, 1 stands for true.</summary>
[Serializable]
public sealed class AnimatorCondition
{
    public string Parameter = "";
    public AnimatorTest Test;
    public float Value = 1;

    internal bool Holds(float now) => Test switch
    {
        AnimatorTest.Is => now == Value,
        AnimatorTest.IsNot => now != Value,
        AnimatorTest.Greater => now > Value,
        _ => now < Value,
    };
}
