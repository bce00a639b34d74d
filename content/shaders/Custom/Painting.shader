// A brush in one colour.
@queue 3000
@blend alpha
@cull none
@depth off
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
@fragment
void main() {
    if (any(notEqual(uv, clamp(uv, 0., 1.)))) discard;
    result = texture(_MainTex, uv) * vec4(_Color.rgb * _Color.a, _Color.a);
}
