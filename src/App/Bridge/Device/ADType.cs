namespace Lumetto.Product;

/// <summary>On what occasion an advertisement would be shown.</summary>
public enum ADType
{
    STARTUP = 1, SHUTDOWN, INFIX, WELCOME_RE, GAME_RE, PUSH, BOX, INTRODUCTION, UNLOCK, REST, WELCOME, WELFARE, HomeRe,
    MV = 16,
    STARTUPRE = 19,
}
