// A picture as it is, with its clear parts, in place of what was there.
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
@fragment
void main() { result = texture(_MainTex, uv) * vec4(_Color.rgb * _Color.a, _Color.a); }
