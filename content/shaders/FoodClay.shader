// Clay that roasts: golden at first, then brown with the marks of the grid, the more the higher its degree from 0 to 1.
uniform vec4 _Color = vec4(1);
uniform float _Degree = 0;
@vertex
out vec3 own;
void main() {
    vec4 world = ToWorld * vec4(vertexPosition, 1);
    place = world.xyz;
    normal = mat3(ToWorld) * vertexNormal;
    color = vertexColor;
    own = vertexPosition;
    gl_Position = ToClip * world;
}
@fragment
@include ClayLight
in vec3 own;
void main() {
    vec3 up = normalize(normal);
    float rim = 1. - max(dot(up, normalize(Eye - place)), 0.);
    vec3 paint = color.rgb * _Color.rgb;
    vec3 brown = mix(vec3(.86, .55, .22), vec3(.52, .26, .12), smoothstep(.15, .8, rim));
    paint = mix(paint, brown * (.55 + .45 * paint), _Degree * .62);
    float mark = smoothstep(.5, .8, sin((own.x + own.z) * 110.)) * smoothstep(.35, 1., _Degree);
    paint = mix(paint, vec3(.3, .15, .1), mark * .6);
    result = vec4(inClayLight(paint, color.a, up, place), 1);
}
