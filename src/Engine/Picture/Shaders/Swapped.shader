// A picture that has blue where red should be, pixel by pixel.
@queue 3000
@cull none
@depth off
uniform sampler2D _MainTex;
@fragment
void main() { result = texelFetch(_MainTex, ivec2(uv * vec2(textureSize(_MainTex, 0))), 0).bgra; }
