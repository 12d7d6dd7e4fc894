// Clouds: the vertex colour shades their sides, the fog takes them later than the ground.
// They are few and far apart, so they are seen as far as in clear air even where the land ends soon.
const float ClearAir = 135.0;
uniform vec4 _Color;
uniform float _FogScale;

#ifdef VERTEX
out vec4 vColor;

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    place(world);
    vColor = aColor * _Color;
}
#endif

#ifdef FRAGMENT
in vec4 vColor;

void main() {
    float far = HAS(USING_FOG) ? smoothstep(0.4, 1.0, length(vAway.xz) * _FogScale / max(_FogRange.y, ClearAir)) : 0.0;
    oColor = vec4(mix(vColor.rgb, skyAt(normalize(vAway)), far), vColor.a * (1.0 - far));
}
#endif
