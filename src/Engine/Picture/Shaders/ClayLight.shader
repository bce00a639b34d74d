uniform vec3 ToSun = vec3(.3841, .7682, -.5121);
uniform vec3 SunLight = vec3(1, .93, .82);
uniform vec3 AboveLight = vec3(.80, .90, 1);
uniform vec3 BelowLight = vec3(.70, .55, .56);
uniform vec3 Glint = vec3(1);
uniform vec4 Mist = vec4(0);
uniform vec4 MistReach = vec4(0);
uniform vec4 Ripples = vec4(0);

#ifdef UNDER_WATER
// A sine of parabolas. The real one would cost each pixel more than the sun does.
float wave(float angle) {
    float at = fract(angle * .15915494) * 2. - 1.;
    return 4. * at * (abs(at) - 1.);
}

// The net of light that waves throw on what lies under them.
float ripples(vec3 place) {
    vec2 at = (place.xz + place.y * .4) * Ripples.y;
    float one = wave(at.x + 1.3 * wave(at.y * .6 + Time.x * 1.1)), two = wave(at.y + 1.3 * wave(at.x * .7 - Time.x * .9));
    float line = 1. - abs(one + two) * .5;
    line *= line;
    return line * line;
}
#endif

// Soft wrapped sun, blue sky above and rosy bounce below, a little warmth in the shade, rim light, small highlight.
// Folds of bright clay light up each other in its own colour, so that yellow never shades to olive nor white to grey.
// Squares and roots stand for the screen's curve: they are a good deal cheaper than the exact powers.
vec3 inClayLight(vec3 paint, float open, vec3 normal, vec3 place) {
    vec3 toEye = Eye - place;
    float distance = length(toEye);
    toEye /= distance;
    paint *= paint;
    float sun = smoothstep(-.35, 1., dot(normal, ToSun));
    vec3 soft = mix(vec3(open), vec3(1), paint * .5);
    vec3 sky = mix(BelowLight, AboveLight, normal.y * .5 + .5);
    vec3 light = paint * (sky * .62 * soft + SunLight * sun * .85 * mix(.6, 1., open));
    light += paint * vec3(1., .35, .2) * Glint * .12 * (1. - sun) * open;
#ifdef UNDER_WATER
    light += (paint + .1) * SunLight * ripples(place) * sun * Ripples.x;
#endif
    float rim = 1. - max(dot(normal, toEye), 0.);
    light += AboveLight * rim * rim * rim * .28 * open;
    float shine = max(dot(normal, normalize(ToSun + toEye)), 0.);
    shine *= shine; shine *= shine; shine *= shine; shine *= shine; // to the 16th
    light += shine * shine * shine * .22 * Glint;
    light = sqrt(clamp(light / (1. + light * .18) * 1.12, 0., 1.));
    return mix(light, Mist.rgb, clamp((distance - MistReach.x) * MistReach.y, 0., 1.) * Mist.a);
}
