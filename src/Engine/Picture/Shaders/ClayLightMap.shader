// Clay under light that was painted beforehand.
uniform vec4 _Color = vec4(1);
uniform sampler2D _LightMap;
uniform vec4 _LightMapPlace = vec4(1, 1, 0, 0);
@vertex
layout(location = 4) in vec2 vertexUv2;
out vec2 uv2;
void main() {
    vec4 world = ToWorld * vec4(vertexPosition, 1);
    place = world.xyz;
    normal = mat3(ToWorld) * vertexNormal;
    uv2 = vertexUv2;
    color = vertexColor;
    gl_Position = ToClip * world;
}
@fragment
@include ClayLight
in vec2 uv2;
void main() {
    vec3 light = texture(_LightMap, uv2 * _LightMapPlace.xy + _LightMapPlace.zw).rgb;
    result = vec4(inClayLight(color.rgb * _Color.rgb, color.a, normalize(normal), place) * light, 1);
}
