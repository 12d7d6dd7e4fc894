// The sky behind everything: its own colour above, the fog's at the horizon, a glow around a low sun.
uniform mat4 _InverseViewProjection;
uniform vec4 _SkyColor;
uniform vec4 _ScatteringColor;
uniform vec4 _SunDir;
uniform float _FogGradient;

#ifdef VERTEX
out vec3 vWay;

void main() {
    gl_Position = vec4(aPosition.xy, 0.0, 1.0);
    vec4 near = _InverseViewProjection * vec4(aPosition.xy, -1.0, 1.0);
    vec4 far = _InverseViewProjection * vec4(aPosition.xy, 1.0, 1.0);
    vWay = far.xyz / far.w - near.xyz / near.w;
}
#endif

#ifdef FRAGMENT
in vec3 vWay;

void main() {
    vec3 way = normalize(vWay);
    // The farther one sees, the narrower the band of haze.
    float haze = exp(-max(way.y, 0.0) * (2.0 + _FogGradient));
    vec3 c = mix(_SkyColor.rgb, _FogColor.rgb, haze);
    if (HAS(DYNAMIC_SKY)) {
        float near = max(dot(way, _SunDir.xyz), 0.0);
        float glow = (0.55 * pow(near, 4.0) + 0.45 * pow(near, 24.0)) * (0.35 + 0.65 * exp(-abs(way.y) * 5.0));
        c = mix(c, _ScatteringColor.rgb, clamp(glow * _ScatteringColor.a * 1.4, 0.0, 1.0));
    }
    oColor = vec4(c, 1.0);
}
#endif
