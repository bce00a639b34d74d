// Adds its light to what is behind it: sparks, fire, stars.
@queue 3000
@blend add
@cull none
@depth test
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
@fragment
void main() { result = texture(_MainTex, uv) * tint * vec4(_Color.rgb * _Color.a, _Color.a); }
