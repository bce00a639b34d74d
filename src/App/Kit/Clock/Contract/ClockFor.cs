/// <summary>What a clock is asked for.</summary>
public enum ClockFor { NormalClock, MakeEnemy, CountDown }
