@queue 3000
@blend alpha
@cull none
@depth test
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
@fragment
void main() {
    result = texture(_MainTex, uv) * tint * vec4(_Color.rgb * _Color.a, _Color.a);
}
