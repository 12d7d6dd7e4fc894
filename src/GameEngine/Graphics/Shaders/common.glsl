// Stands before every shader. Attributes that a mesh lacks read as white, full light and no normal.
#define HAS(keyword) ((_Keywords & keyword) != 0)

uniform int _Keywords;
uniform float _EngineTime;
uniform vec4 _FogColor;
uniform vec4 _FogRange;
uniform mat4 _ViewProjection;
uniform mat4 _LocalToWorld;
uniform vec3 _CameraPosition;

#ifdef VERTEX
layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec4 aColor;
layout(location = 2) in vec2 aUv0;
layout(location = 3) in vec2 aUv1;
layout(location = 4) in vec2 aUv2;
layout(location = 5) in vec3 aNormal;
layout(location = 6) in vec4 aTangent;

#ifdef SKINNED
layout(location = 7) in uvec4 aBones;
layout(location = 8) in vec4 aWeights;
uniform vec4 _Bones[192];

vec3 byBone(uint bone, vec4 v) {
    int row = int(bone) * 3;
    return vec3(dot(_Bones[row], v), dot(_Bones[row + 1], v), dot(_Bones[row + 2], v));
}

vec3 toWorld(vec4 v) {
    vec3 p = byBone(aBones.x, v) * aWeights.x;
    if (aWeights.x < 1.0) p += byBone(aBones.y, v) * aWeights.y + byBone(aBones.z, v) * aWeights.z + byBone(aBones.w, v) * aWeights.w;
    return p;
}
#else
vec3 toWorld(vec4 v) { return (_LocalToWorld * v).xyz; }
#endif

// From the camera to the point, for the fog.
out vec3 vAway;

void place(vec3 world) {
    vAway = world - _CameraPosition;
    gl_Position = _ViewProjection * vec4(world, 1.0);
}
#endif

#ifdef FRAGMENT
uniform sampler2D _ShadowMap;
uniform vec4 _ShadowX;
uniform vec4 _ShadowY;
uniform vec4 _ShadowZ;
uniform float _ShadowStrength;
uniform float _ShadowReach;
in vec3 vAway;
out vec4 oColor;

// 0: no fog, 1: nothing but fog.
float fog() {
    if (!HAS(USING_FOG)) return 0.0;
    return clamp((length(vAway) - _FogRange.x) / max(_FogRange.y - _FogRange.x, 0.001), 0.0, 1.0);
}

// How much light is left where something stands before the sun.
float sunlight() {
    if (!HAS(SHADOWS)) return 1.0;
    vec4 world = vec4(vAway + _CameraPosition, 1.0);
    vec3 at = vec3(dot(_ShadowX, world), dot(_ShadowY, world), dot(_ShadowZ, world)) * 0.5 + 0.5;
    if (any(lessThan(at, vec3(0.0))) || any(greaterThan(at, vec3(1.0)))) return 1.0;
    vec2 texel = 1.0 / vec2(textureSize(_ShadowMap, 0));
    float lit = 0.0;
    for (int x = 0; x < 2; x++)
        for (int y = 0; y < 2; y++)
            lit += at.z - 0.0012 <= texture(_ShadowMap, at.xy + (vec2(x, y) - 0.5) * texel).r ? 0.25 : 0.0;
    float fade = clamp((_ShadowReach - length(vAway)) / (_ShadowReach * 0.2), 0.0, 1.0);
    return 1.0 - (1.0 - lit) * _ShadowStrength * fade;
}

vec3 gray(vec3 c) { return vec3(dot(c, vec3(0.299, 0.587, 0.114))); }

// Texels with an alpha of 252 / 255 keep their own colour, whatever tint their block has: soil under tinted grass.
vec3 tintOf(vec3 tint, float alpha) {
    return alpha < 0.98 ? tint : mix(vec3(1.0), tint, clamp(alpha * 85.0 - 84.0, 0.0, 1.0));
}

// How areas and things are marked: not one's own, dangerous, warned.
vec3 marked(vec3 c) {
    if (HAS(GRAYSCALE)) c = gray(c) * 0.8;
    if (HAS(DANGEROUS)) c = mix(c, vec3(1.0, 0.1, 0.05) * (gray(c) + 0.25), 0.6);
    if (HAS(WARNING)) c = mix(c, vec3(1.0, 0.8, 0.1) * (gray(c) + 0.25), 0.6);
    return c;
}
#endif
