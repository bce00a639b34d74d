@queue 3000
@blend alpha
@cull none
@depth test
uniform sampler2D _MainTex;
uniform vec4 _MainTexPlace = vec4(1, 1, 0, 0);
uniform vec4 _Color = vec4(1);
@vertex
void main() {
    uv = vertexUv * _MainTexPlace.xy + _MainTexPlace.zw;
    tint = vertexColor * _Color;
    tint.rgb *= tint.a;
    gl_Position = ToClip * (ToWorld * vec4(vertexPosition, 1));
}
@fragment
void main() { result = texture(_MainTex, uv) * tint; }
