// Looks for rims that run in steps through the pixels, and mixes each with its neighbours along the rim.
@queue 3000
@cull none
@depth off
uniform sampler2D _MainTex;
@fragment
// Clear counts as darker than black, so that models before nothing get smooth rims too.
float light(vec4 paint) { return dot(paint, vec4(.3, .55, .15, .5)); }
float at(ivec2 pixel) { return light(texelFetch(_MainTex, pixel, 0)); }
void main() {
    vec2 size = vec2(textureSize(_MainTex, 0));
    ivec2 here = ivec2(uv * size), low = max(here - 1, 0), high = min(here + 1, ivec2(size) - 1);
    result = texelFetch(_MainTex, here, 0);
    float a = at(ivec2(low.x, high.y)), b = at(high), c = at(low), d = at(ivec2(high.x, low.y)), own = light(result);
    float darkest = min(own, min(min(a, b), min(c, d))), brightest = max(own, max(max(a, b), max(c, d)));
    if (brightest - darkest < .05) return;
    vec2 along = vec2(c + d - a - b, a + c - b - d);
    along /= min(abs(along.x), abs(along.y)) + max((a + b + c + d) * .01, .008);
    along = clamp(along, -8., 8.) / size;
    vec4 near = (texture(_MainTex, uv + along / 6.) + texture(_MainTex, uv - along / 6.)) * .5;
    vec4 far = (near + (texture(_MainTex, uv + along * .5) + texture(_MainTex, uv - along * .5)) * .5) * .5;
    float found = light(far);
    result = found < darkest || found > brightest ? near : far;
}
