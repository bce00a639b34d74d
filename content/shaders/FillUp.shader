// A picture that is full of its own colour up to a height, and empty glass above it.
@queue 3000
@blend alpha
@cull none
@depth test
uniform sampler2D _MainTex;
uniform float _FillAmount = 1;
@fragment
void main() {
    vec4 full = texture(_MainTex, uv) * tint;
    float light = dot(full.rgb, vec3(.3, .55, .15));
    vec4 empty = vec4(mix(vec3(.35, .6, .8) * full.a, vec3(full.a), light * .6), full.a) * .55;
    float wave = _FillAmount + sin(uv.x * 12. + Time.y * 4.) * .012;
    result = mix(full, empty, smoothstep(wave - .01, wave + .01, uv.y));
}
