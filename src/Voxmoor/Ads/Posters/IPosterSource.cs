namespace Voxmoor.Ads.Posters;

public interface IPosterSource
{
    /// <summary>The next poster in turn, in the present language. None when there is nothing to advertise or no picture can be read.</summary>
    Poster? Next();
}
