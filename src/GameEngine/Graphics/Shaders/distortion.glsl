// The picture so far, swaying.
uniform sampler2D _MainTex;
uniform float _Distortion;
uniform float _Scale;
uniform float _Speed;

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
    float t = _EngineTime * _Speed;
    // Long waves: the picture leans and swells, but never folds.
    vec2 sway = vec2(sin(vUv.y * 3.0 + t * 0.5) + 0.25 * sin(vUv.y * 7.0 - t * 0.7), cos(vUv.x * 2.5 + t * 0.4) + 0.25 * sin(vUv.x * 6.0 + t * 0.6));
    vec2 uv = (vUv - 0.5) * _Scale + 0.5 + sway * _Distortion * 0.6;
    oColor = vec4(texture(_MainTex, clamp(uv, 0.001, 0.999)).rgb, 1.0);
}
#endif
