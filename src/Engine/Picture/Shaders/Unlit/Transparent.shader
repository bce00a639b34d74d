// A picture as it is, without light, with its clear parts.
@queue 3000
@blend alpha
@cull none
@depth test
uniform sampler2D _MainTex;
uniform vec4 _MainTexPlace = vec4(1, 1, 0, 0);
uniform vec4 _Color = vec4(1);
@fragment
void main() { result = texture(_MainTex, uv * _MainTexPlace.xy + _MainTexPlace.zw) * vec4(_Color.rgb * _Color.a, _Color.a); }
