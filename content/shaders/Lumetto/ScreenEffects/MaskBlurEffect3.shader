// Blurs up and down, then sideways; the last pass keeps what the mask leaves dark sharp.
@queue 3000
@cull none
@depth off
uniform sampler2D _MainTex, _BlurTex, _MaskTex;
uniform float _BlurSize = 1;
@fragment
void main() {
    vec2 step = vec2(0, 1) * _BlurSize / vec2(textureSize(_MainTex, 0));
    result = texture(_MainTex, uv) * .28 + (texture(_MainTex, uv + step) + texture(_MainTex, uv - step)) * .22
        + (texture(_MainTex, uv + step * 2.) + texture(_MainTex, uv - step * 2.)) * .11 + (texture(_MainTex, uv + step * 3.) + texture(_MainTex, uv - step * 3.)) * .03;
}
@pass
@fragment
void main() {
    vec2 step = vec2(1, 0) * _BlurSize / vec2(textureSize(_MainTex, 0));
    result = texture(_MainTex, uv) * .28 + (texture(_MainTex, uv + step) + texture(_MainTex, uv - step)) * .22
        + (texture(_MainTex, uv + step * 2.) + texture(_MainTex, uv - step * 2.)) * .11 + (texture(_MainTex, uv + step * 3.) + texture(_MainTex, uv - step * 3.)) * .03;
}
@pass
@fragment
void main() { result = mix(texture(_MainTex, uv), texture(_BlurTex, uv), texture(_MaskTex, uv).r); }
