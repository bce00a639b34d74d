// Reveals a picture under a brush.
@queue 3000
@blend alpha
@cull none
@depth off
uniform sampler2D _MainTex, _Brush;
@fragment
void main() {
    if (any(notEqual(uv, clamp(uv, 0., 1.)))) discard;
    // The stamp lies in the texture where the picture does, also where it runs over a seam.
    vec4 picture = texture(_MainTex, place.xy);
    result = picture * texture(_Brush, uv).a;
}
