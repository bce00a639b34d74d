namespace UserLogCollection;

/// <summary>Scripts know its name. It does nothing.</summary>
public class UserControlCollection;
