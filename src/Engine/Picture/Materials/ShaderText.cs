namespace Engine;

/// <summary>What stands before the code of every shader, so that files hold only what is their own.</summary>
static class ShaderText
{
    /// <summary>
    /// Matrices stand on the left of what they move. <c>color</c> is the vertex colour as it is, <c>tint</c> the same with its alpha multiplied in.
    /// </summary>
    public const string VertexStart = """
        #version 330
        layout(location = 0) in vec3 vertexPosition;
        layout(location = 1) in vec2 vertexUv;
        layout(location = 2) in vec3 vertexNormal;
        layout(location = 3) in vec4 vertexColor;
        uniform mat4 ToWorld, ToClip;
        uniform vec3 Eye;
        uniform vec4 Time;
        out vec2 uv;
        out vec3 place, normal;
        out vec4 color, tint;

        """;

    public const string UsualVertex = """
        void main() {
            vec4 world = ToWorld * vec4(vertexPosition, 1);
            place = world.xyz;
            normal = mat3(ToWorld) * vertexNormal;
            uv = vertexUv;
            color = vertexColor;
            tint = vec4(vertexColor.rgb * vertexColor.a, vertexColor.a);
            gl_Position = ToClip * world;
        }
        """;

    /// <summary><c>Time</c> holds game seconds, real seconds and the frame's delta.</summary>
    public const string FragmentStart = """
        #version 330
        uniform vec3 Eye;
        uniform vec4 Time;
        in vec2 uv;
        in vec3 place, normal;
        in vec4 color, tint;
        out vec4 result;

        """;
}
