/// <summary>
/// Creates one box and one ball mesh for shared use.
/// </summary>
static class Shapes { public static readonly Mesh Box = new(), Ball = new(); }
