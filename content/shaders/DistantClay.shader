// Clay far away in the mist. Its light is computed at the corners of its triangles, which costs a third of what near clay does.
uniform vec4 _Color = vec4(1);
@vertex
uniform vec3 ToSun = vec3(.3841, .7682, -.5121);
uniform vec3 SunLight = vec3(1, .93, .82);
uniform vec3 AboveLight = vec3(.80, .90, 1);
uniform vec3 BelowLight = vec3(.70, .55, .56);
uniform vec4 Mist = vec4(0);
uniform vec4 MistReach = vec4(0);
void main() {
    vec4 world = ToWorld * vec4(vertexPosition, 1);
    vec3 up = normalize(mat3(ToWorld) * vertexNormal), paint = vertexColor.rgb * _Color.rgb;
    float sun = smoothstep(-.35, 1., dot(up, ToSun));
    vec3 light = paint * paint * (mix(BelowLight, AboveLight, up.y * .5 + .5) * .62 * mix(vertexColor.a, 1., .5) + SunLight * sun * .85);
    light = sqrt(clamp(light / (1. + light * .18) * 1.12, 0., 1.));
    float distance = length(Eye - world.xyz);
    color = vec4(mix(light, Mist.rgb, clamp((distance - MistReach.x) * MistReach.y, 0., 1.) * Mist.a), 1);
    gl_Position = ToClip * world;
}
@fragment
void main() { result = color; }
