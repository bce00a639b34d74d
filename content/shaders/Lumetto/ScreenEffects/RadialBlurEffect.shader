// Smears a picture away from a point, then mixes it with the sharp one, more so further out.
@queue 3000
@cull none
@depth off
uniform sampler2D _MainTex, _BlurTex;
uniform vec4 _BlurCenter = vec4(.5, .5, 0, 0);
uniform float _BlurFactor = .03, _BlurIteration = 3, _LerpFactor = 1.5;
@fragment
void main() {
    vec2 way = (uv - _BlurCenter.xy) * _BlurFactor;
    vec4 sum = vec4(0);
    for (float i = 0.; i < _BlurIteration; i++) sum += texture(_MainTex, uv - way * i);
    result = sum / max(_BlurIteration, 1.);
}
@pass
@fragment
void main() { result = mix(texture(_MainTex, uv), texture(_BlurTex, uv), clamp(_LerpFactor * distance(uv, _BlurCenter.xy), 0., 1.)); }
