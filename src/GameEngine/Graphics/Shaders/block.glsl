// Blocks of the world. Vertex colour: rgb tints, a is the face's brightness. Second coordinates: block light, sky light.
uniform sampler2D _MainTex;
uniform sampler2D _LightMap;
uniform vec4 _Color;
uniform float _SkyLightOffset;
uniform float _Cutoff;
uniform int _MaxMipMapLevel;

#ifdef VERTEX
out vec2 vUv;
out vec3 vTint;
out vec3 vLight;
out float vSun;

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    place(world);
    vUv = inPicture(aUv0);
    vTint = aColor.rgb;
    // Cells within solid blocks report less than no light.
    vec2 light = clamp(aUv1, 0.0, 1.0);
    float level = clamp(max(light.y + _SkyLightOffset, light.x), 0.0, 1.0);
    vLight = textureLod(_LightMap, vec2(level, light.y), 0.0).rgb * aColor.a * _Color.rgb;
    // Lamps shine where the sun doesn't: only what the sky lights can lie in its shadow.
    vSun = clamp((light.y + _SkyLightOffset - light.x) * 5.0, 0.0, 1.0);
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in vec3 vTint;
in vec3 vLight;
in float vSun;

// Tiles lie side by side without a gap: beyond the level at which a tile is still whole, its neighbours would show.
vec4 texel(vec2 uv) {
    vec2 size = vec2(textureSize(_MainTex, 0));
    vec2 dx = dFdx(uv) * size;
    vec2 dy = dFdy(uv) * size;
    float level = 0.5 * log2(max(max(dot(dx, dx), dot(dy, dy)), 1e-8));
#ifdef TILED
    uv = fract(uv);
#endif
    return textureLod(_MainTex, inTile(uv), clamp(level, 0.0, float(_MaxMipMapLevel)));
}

void main() {
    vec4 t = texel(vUv);
    float alpha = 1.0;
    float sun = sunlight();
#ifdef CUTOUT
    if (t.a < _Cutoff) discard;
    // From afar a texel's alpha is a mean, which says nothing about its tint.
    vec3 c = t.rgb * tintOf(vTint, textureLod(_MainTex, inTile(vUv), 0.0).a);
#else
    vec3 c = t.rgb * tintOf(vTint, t.a);
#endif
#ifdef BLENDED
    alpha = t.a * _Color.a;
#endif
    oColor = vec4(fogged(marked(c * vLight * mix(1.0, sun, vSun))), alpha);
}
#endif
