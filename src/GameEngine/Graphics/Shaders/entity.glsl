// Bodies, items and armour. "_Color" is the light that falls on them, "_AddColor" a dye.
uniform sampler2D _MainTex;
uniform sampler2D _NoiseTex;
uniform vec4 _Color;
uniform vec4 _AddColor;
uniform vec4 _EnchantmentColor;
uniform float _Cutoff;

#ifdef VERTEX
out vec2 vUv;
out vec4 vColor;
out vec3 vPlace;

// The same steps as the faces of blocks have.
float shade(vec3 n) {
    if (dot(n, n) < 0.0001) return 1.0;
    n = normalize(n);
    vec3 s = n * n;
    return s.x * 0.8 + s.z * 0.68 + s.y * (n.y > 0.0 ? 1.0 : 0.5);
}

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    place(world);
    vUv = inPicture(aUv0);
    vColor = vec4(aColor.rgb, aColor.a * shade(toWorld(vec4(aNormal, 0.0))));
    vPlace = aPosition;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in vec4 vColor;
in vec3 vPlace;

void main() {
    vec4 t = tileAt(_MainTex, vUv);
    float alpha = HAS(IGNORE_TEXTURE_ALPHA) ? 1.0 : t.a;
    float sun = sunlight();
    // From afar a texel's alpha is a mean, which says nothing about its tint.
    vec3 dye = tintOf(_AddColor.rgb * vColor.rgb, textureLod(_MainTex, inTile(vUv), 0.0).a);
#ifdef CUTOUT
    if (alpha < min(_Cutoff, 0.9)) discard;
#endif
    // With this keyword the picture's alpha marks what shines by itself: eyes in the dark.
    vec3 light = HAS(ALPHA_TINT) ? mix(_Color.rgb * vColor.a, vec3(1.0), t.a) : _Color.rgb * vColor.a;
    vec3 c = marked(t.rgb * dye * light * sun);
    if (HAS(ENCHANTMENT)) {
        vec2 at = (vPlace.xy + vPlace.zz) * 0.7;
        float glint = texture(_NoiseTex, at + vec2(_EngineTime * 0.11, _EngineTime * 0.07)).r * texture(_NoiseTex, at * 0.6 - vec2(_EngineTime * 0.09, 0.0)).r;
        c += _EnchantmentColor.rgb * smoothstep(0.1, 0.5, glint);
    }
#ifdef BLENDED
    alpha *= _AddColor.a * _Color.a;
#else
    alpha = 1.0;
#endif
    oColor = vec4(fogged(c), alpha);
}
#endif
