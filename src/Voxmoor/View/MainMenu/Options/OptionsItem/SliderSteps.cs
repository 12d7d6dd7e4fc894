using System.Globalization;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>The whole numbers that the places of a slider stand for.</summary>
internal readonly struct SliderSteps(int numberOfSteps, int firstElementValue)
{
    private readonly float _oneStepValue = 1f / (numberOfSteps - 1);

    public string Number(float position)
    {
        var number = _oneStepValue > 0 ? position / _oneStepValue + firstElementValue : firstElementValue;
        return ((int)MathF.Round(number)).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>As <see cref="Number"/>, but nothing for 0.</summary>
    public string NumberOrNothing(float position) => Number(position) is var number && number == "0" ? "" : number;
}
