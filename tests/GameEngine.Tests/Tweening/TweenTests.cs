using System.Numerics;
using GameEngine.Tweening;
using Xunit;

namespace GameEngine.Tests.Tweening;

public sealed class TweenTests
{
    private readonly List<string> _calls = [];
    private float _value;

    private ValueTween<float> To(float end, float seconds) =>
        Tweens.To(() => _value, v => _value = v, end, seconds).SetEase(Ease.Linear);

    [Fact]
    public void ATweenWaitsRunsAndEndsExactlyOnItsEnd()
    {
        var tween = To(10, 2).SetDelay(1).SetTarget(this).OnComplete(() => _calls.Add("done"));
        Tweens.Step(0.5f);
        Assert.Equal(0, _value);
        _value = 4; // The start is taken when it begins, not when it was made.
        Tweens.Step(1.5f);
        Assert.Equal(7, _value);
        Assert.True(Tweens.IsTweening(this));
        Tweens.Step(5);
        Assert.Equal(10, _value);
        Assert.False(tween.IsActive || Tweens.IsTweening(this));
        Tweens.Step(1);
        Assert.Equal(["done"], _calls);
    }

    [Fact]
    public void ARunningTweenCanHeadElsewhereAndAllOfAnIdCanBeKilled()
    {
        var tween = To(10, 1).SetId(7);
        Tweens.Step(0.5f);
        tween.ChangeEnd(-5);
        Tweens.Step(0.5f);
        Assert.Equal(0, _value, 4);
        Assert.Equal(1, Tweens.Kill(7, complete: true));
        Assert.Equal(-5, _value);
        Assert.Equal(0, Tweens.Kill(7));
    }

    [Fact]
    public void RoundsRunBackAndForthEndlessly()
    {
        To(1, 1).SetLoops(-1, backAndForth: true);
        foreach (var expected in new[] { 0.75f, 0.5f, 0.25f, 1, 0.25f })
        {
            Tweens.Step(0.75f);
            Assert.Equal(expected, _value, 4);
        }
    }

    [Fact]
    public void ASequenceRunsItsPartsInOrderAndStartsOver()
    {
        var sequence = Tweens.Sequence().AppendInterval(1).Append(To(10, 1)).AppendCallback(() => _calls.Add("up"))
            .Append(To(0, 1)).SetLoops(-1).Paused();
        Tweens.Step(1.5f);
        Assert.Equal(0, _value);
        sequence.Play();
        Tweens.Step(1.5f);
        Assert.Equal(5, _value);
        Tweens.Step(1);
        Assert.Equal(5, _value);
        Assert.Equal(["up"], _calls);
        Tweens.Step(3);
        Assert.Equal(5, _value);
        Assert.Equal(["up", "up"], _calls);
        sequence.Restart();
        Assert.Equal(0, _value);
        sequence.Kill();
        Tweens.Step(1.5f);
        Assert.Equal(0, _value);
    }

    [Fact]
    public void AFailingTweenIsDroppedAndTheOthersGoOn()
    {
        Tweens.To(() => 0f, _ => throw new InvalidOperationException("gone"), 1, 1);
        To(2, 1);
        Assert.Throws<InvalidOperationException>(() => Tweens.Step(0.5f));
        Tweens.Step(0.5f);
        Assert.Equal(2, _value);
    }

    [Fact]
    public void WholeTurnsPunchesAndCurvesComeBackOrArriveWhereTheyShould()
    {
        var (turn, scale, place) = (Quaternion.Identity, Vector3.One, Vector3.Zero);
        Tweens.TurnBy(() => turn, v => turn = v, Vector3.UnitZ, 720, 1).SetEase(Ease.Linear);
        Tweens.Punch(() => scale, v => scale = v, new Vector3(0.4f), 1);
        Tweens.Along(() => place, v => place = v, [new(1, 0, 0), new(1, 1, 0)], 1).SetEase(Ease.Linear);
        Tweens.Step(0.125f);
        Assert.Equal(MathF.Sqrt(0.5f), turn.Z, 3);
        Assert.NotEqual(Vector3.One, scale);
        Tweens.Step(0.375f);
        Assert.Equal(new Vector3(1, 0, 0), place);
        Tweens.Step(1);
        Assert.Equal(1, MathF.Abs(turn.W), 3);
        Assert.Equal(Vector3.One, scale);
        Assert.Equal(new Vector3(1, 1, 0), place);
    }

    [Theory]
    [InlineData(Ease.Linear, 0.25)]
    [InlineData(Ease.InSine, 0.0761)]
    [InlineData(Ease.OutSine, 0.3827)]
    [InlineData(Ease.InOutSine, 0.1464)]
    [InlineData(Ease.InQuad, 0.0625)]
    [InlineData(Ease.OutQuad, 0.4375)]
    [InlineData(Ease.InCubic, 0.0156)]
    [InlineData(Ease.InOutElastic, 0.012)]
    public void EveryEasingLeadsFromStartToEndInItsOwnWay(Ease ease, double afterAQuarter)
    {
        Assert.Equal(0, ease.At(0), 1e-4);
        Assert.Equal(afterAQuarter, ease.At(0.25f), 1e-4);
        Assert.Equal(1, ease.At(1), 1e-4);
    }
}
