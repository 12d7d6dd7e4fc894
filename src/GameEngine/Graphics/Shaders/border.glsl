// A border around the marked area, as wide as "_Outline" pixels.
uniform sampler2D _MainTex;
uniform vec4 _OutlineColor;
uniform float _Outline;

#ifdef VERTEX
out vec2 vUv;

void main() {
    gl_Position = vec4(aPosition.xy, 0.0, 1.0);
    vUv = aUv0;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;

void main() {
    if (texture(_MainTex, vUv).a > 0.5) discard;
    vec2 pixel = 1.0 / vec2(textureSize(_MainTex, 0));
    float near = 0.0;
    for (int i = 0; i < 16; i++) {
        float angle = float(i) * 0.3927;
        vec2 way = vec2(cos(angle), sin(angle)) * pixel * _Outline;
        near = max(near, max(texture(_MainTex, vUv + way).a, texture(_MainTex, vUv + way * 0.5).a));
    }
    if (near < 0.01) discard;
    oColor = vec4(_OutlineColor.rgb, _OutlineColor.a * near);
}
#endif
