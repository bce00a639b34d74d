// Soft wrapped sun, blue sky above and rosy bounce below, a little warmth in the shade, rim light, small highlight.
// Folds of bright clay light up each other in its own colour, so that yellow never shades to olive nor white to grey.
// Squares and roots stand for the screen's curve: they are a good deal cheaper than the exact powers.
vec3 inClayLight(vec3 paint, float open, vec3 normal, vec3 toEye) {
    const vec3 toSun = vec3(.3841, .7682, -.5121);
    paint *= paint;
    float sun = smoothstep(-.35, 1., dot(normal, toSun));
    vec3 soft = mix(vec3(open), vec3(1), paint * .5);
    vec3 sky = mix(vec3(.70, .55, .56), vec3(.80, .90, 1.), normal.y * .5 + .5);
    vec3 light = paint * (sky * .62 * soft + vec3(1., .93, .82) * sun * .85 * mix(.6, 1., open));
    light += paint * vec3(1., .35, .2) * .12 * (1. - sun) * open;
    float rim = 1. - max(dot(normal, toEye), 0.);
    light += vec3(.8, .9, 1.) * rim * rim * rim * .28 * open;
    float shine = max(dot(normal, normalize(toSun + toEye)), 0.);
    shine *= shine; shine *= shine; shine *= shine; shine *= shine; // to the 16th
    light += shine * shine * shine * .22;
    return sqrt(clamp(light / (1. + light * .18) * 1.12, 0., 1.));
}
