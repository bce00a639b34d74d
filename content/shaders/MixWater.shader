// Water that rises in a bowl: _high tells how much there is. At 0 there is none, and it never stands above the rim.
uniform vec4 _Color = vec4(.4, .8, .95, 1);
uniform float _high = 0;
@vertex
void main() {
    uv = vertexPosition.xz * 40.;
    float full = min(_high * 8., 1.);
    place = (ToWorld * vec4(vertexPosition * (.5 + .4 * full), 1)).xyz + vec3(0, .055 * full, 0);
    color = vertexColor;
    gl_Position = ToClip * vec4(place, 1);
}
@fragment
void main() {
    if (_high <= .0005) discard;
    float ring = sin(length(uv) * 4. - Time.x * 4.) * .5 + .5;
    result = vec4(_Color.rgb * color.rgb + ring * ring * .08, 1);
}
