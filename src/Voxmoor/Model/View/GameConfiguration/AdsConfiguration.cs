/*
 * Maps the advertising part of the configuration, with general limits and a list of networks.
 * Numbers and switches that the document leaves out stay 0 or false.
 */
using System.Xml.Serialization;
using Voxmoor.Ads;

namespace Voxmoor.Model.View.GameConfiguration;

public class AdsConfiguration
{
    [XmlAttribute("enabled")]
    public bool Enabled { get; set; }

    /// <summary>
    /// A document without this element gets the top position.
    /// </summary>
    [XmlElement("bannerPosition")]
    public OffsetDirection BannerPosition { get; set; } = OffsetDirection.Top;

    /// <summary>In seconds.</summary>
    [XmlElement("fullscreenCooldown")]
    public int FullscreenCooldown { get; set; }

    [XmlElement("bannerStartFrom")]
    public int BannerStartFrom { get; set; }

    [XmlElement("fullscreenStartFrom")]
    public int FullscreenStartFrom { get; set; }

    [XmlElement("disableSmartBanners")]
    public bool DisableSmartBanners { get; set; }

    /// <summary>In megabytes.</summary>
    [XmlElement("minRAMForVideoAds")]
    public int MinRamForVideoAds { get; set; }

    /// <summary>
    /// Repeated ad elements sit directly under the parent, with no wrapping element around them.
    /// </summary>
    [XmlElement("ad")]
    public List<AdSettings> Ads { get; set; } = [];

    [XmlElement("nativeAdsAppKey")]
    public string? NativeAdsAppKey { get; set; }
}
