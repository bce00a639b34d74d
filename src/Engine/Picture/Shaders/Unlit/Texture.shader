// A picture as it is, without light.
uniform sampler2D _MainTex;
uniform vec4 _MainTexPlace = vec4(1, 1, 0, 0);
uniform vec4 _Color = vec4(1);
@fragment
void main() { result = vec4(texture(_MainTex, uv * _MainTexPlace.xy + _MainTexPlace.zw).rgb * _Color.rgb, 1); }
