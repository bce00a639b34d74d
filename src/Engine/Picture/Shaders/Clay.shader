// Soft wrapped sun, blue sky above and violet bounce below, a little warmth in the shade, rim light, small highlight.
// The vertex colour's alpha tells how open the surface is there.
uniform vec4 _Color = vec4(1);
@fragment
void main() {
    vec3 n = normalize(normal), toEye = normalize(Eye - place), toSun = normalize(vec3(.45, .9, -.6));
    vec3 paint = pow(color.rgb * _Color.rgb, vec3(2.2));
    float open = color.a, sun = smoothstep(-.35, 1., dot(n, toSun));
    vec3 sky = mix(vec3(.50, .42, .62), vec3(.80, .90, 1.), n.y * .5 + .5);
    vec3 light = paint * (sky * .62 * open + vec3(1., .93, .82) * sun * .85 * mix(.6, 1., open));
    light += paint * vec3(1., .35, .2) * .12 * (1. - sun) * open;
    light += vec3(.8, .9, 1.) * pow(1. - max(dot(n, toEye), 0.), 3.) * .28 * open;
    light += pow(max(dot(n, normalize(toSun + toEye)), 0.), 46.) * .22;
    light = light / (1. + light * .18) * 1.12;
    result = vec4(pow(clamp(light, 0., 1.), vec3(1. / 2.2)), 1);
}
