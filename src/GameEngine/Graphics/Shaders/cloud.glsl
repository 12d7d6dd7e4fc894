// Clouds: the vertex colour shades their sides, the fog takes them later than the ground.
uniform vec4 _Color;
uniform float _FogScale;

#ifdef VERTEX
out vec4 vColor;
out float vFog;

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    gl_Position = _ViewProjection * vec4(world, 1.0);
    vColor = aColor * _Color;
    vFog = HAS(USING_FOG) ? smoothstep(0.4, 1.0, distance(world.xz, _CameraPosition.xz) * _FogScale / max(_FogRange.y, 1.0)) : 0.0;
}
#endif

#ifdef FRAGMENT
in vec4 vColor;
in float vFog;

void main() { oColor = vec4(mix(vColor.rgb, _FogColor.rgb, vFog), vColor.a * (1.0 - vFog)); }
#endif
