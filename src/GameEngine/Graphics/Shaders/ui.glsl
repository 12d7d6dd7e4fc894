// Pictures and letters of windows: texture × colour.
uniform sampler2D _MainTex;
uniform sampler2D _NoiseTex;
uniform vec4 _Color;
uniform vec4 _EnchantmentColor;

#ifdef VERTEX
out vec2 vUv;
out vec4 vColor;
out vec2 vPlace;

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    place(world);
    vUv = inPicture(aUv0);
    vColor = aColor * _Color;
    vPlace = gl_Position.xy;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in vec4 vColor;
in vec2 vPlace;

void main() {
    vec4 t = tileAt(_MainTex, vUv);
#ifdef FONT
    oColor = vec4(vColor.rgb, vColor.a * t.a);
#else
    float alpha = t.a;
#ifdef SOLID_TEXELS
    alpha = 1.0;
#endif
    // In smaller copies a texel's alpha is a mean, which says nothing about its tint.
    vec3 c = t.rgb * tintOf(vColor.rgb, textureLod(_MainTex, inTile(vUv), 0.0).a);
    if (HAS(GRAYSCALE)) c = gray(c);
    if (HAS(ENCHANTMENT)) {
        vec2 at = vPlace * 3.0;
        float glint = texture(_NoiseTex, at + vec2(_EngineTime * 0.11, _EngineTime * 0.07)).r * texture(_NoiseTex, at * 0.6 - vec2(_EngineTime * 0.09, 0.0)).r;
        c += _EnchantmentColor.rgb * smoothstep(0.1, 0.5, glint);
    }
    oColor = vec4(c, alpha * vColor.a);
#endif
}
#endif
