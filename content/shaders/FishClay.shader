// Clay that can wear another look: a picture one pixel high, whose colours stand for dark to bright clay and whose alpha
// tells how much of the fish's own colour they cover. Hunters glow red along their rims.
uniform sampler2D _MainTex;
uniform float _RimIntensity = 0;
uniform vec4 _Middle = vec4(0); // of the fish; with it, the fish is pressed flat towards its depth
@vertex
void main() {
    vec4 world = ToWorld * vec4(vertexPosition, 1);
    place = world.xyz;
    normal = mat3(ToWorld) * vertexNormal;
    color = vertexColor;
    gl_Position = ToClip * world;
    gl_Position.z = mix(gl_Position.z, (ToClip * vec4(_Middle.xyz, 1)).z, .65 * _Middle.w);
}
@fragment
@include ClayLight
void main() {
    vec3 up = normalize(normal);
    vec4 look = texture(_MainTex, vec2(dot(color.rgb, vec3(.3, .55, .15)) * .9 + .05, .5));
    vec3 light = inClayLight(mix(color.rgb, look.rgb, look.a), color.a, up, place);
    float rim = 1. - max(dot(up, normalize(Eye - place)), 0.);
    result = vec4(mix(light, vec3(1, .16, .1), clamp(rim * rim * _RimIntensity * .4, 0., .9)), 1);
}
