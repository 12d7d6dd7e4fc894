// A border around the marked area: "_Outline" pixels wide, and fading over "_Blur" more.
uniform sampler2D _MainTex;
uniform vec4 _OutlineColor;
uniform float _Outline;
uniform float _Blur;

const int Directions = 16;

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
    float strength = 0.0;
    for (int i = 0; i < Directions; i++) {
        float angle = 6.2832 * float(i) / float(Directions);
        vec2 way = vec2(cos(angle), sin(angle)) * pixel;
        for (int ring = 1; ring <= 4; ring++) {
            float part = float(ring) * 0.25;
            if (texture(_MainTex, vUv + way * _Outline * part).a > 0.5) strength = 1.0;
            if (texture(_MainTex, vUv + way * (_Outline + _Blur * part)).a > 0.5) strength = max(strength, 1.0 - part * 0.8);
        }
    }
    if (strength <= 0.0) discard;
    oColor = vec4(_OutlineColor.rgb, _OutlineColor.a * strength);
}
#endif
