// Widgets: texture x colour. Texels keep straight, sharp edges at any magnification.
uniform sampler2D _MainTex;
uniform vec4 _Color;

#ifdef VERTEX
out vec2 vUv;
out vec4 vColor;

void main() {
    gl_Position = _ViewProjection * vec4(toWorld(vec4(aPosition, 1.0)), 1.0);
    vUv = aUv0;
    vColor = aColor * _Color;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in vec4 vColor;

void main() {
    // Between two texel centres the colour changes within one screen pixel instead of a whole texel.
    vec2 size = vec2(textureSize(_MainTex, 0));
    vec2 texel = vUv * size;
    vec2 seam = floor(texel + 0.5);
    vec2 width = max(fwidth(texel), vec2(1e-5));
    vec2 sharp = seam + clamp((texel - seam) / width, -0.5, 0.5);
    vec2 at = mix(sharp, texel, greaterThan(width, vec2(1.0))) / size;
    oColor = textureGrad(_MainTex, at, dFdx(vUv), dFdy(vUv)) * vColor;
}
#endif
