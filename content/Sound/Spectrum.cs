/*
 * Cuts a wave into overlapping blocks and turns each into energies per frequency, once, in the
 * constructor. ShareBelow and Level then only read that table, indexed first by time and then by
 * frequency. Level compares with the largest single energy, and its added 1e-9 sets a floor of -90
 * decibels.
 */
using System.Numerics;

namespace Noren.Content.Sound;

/// <summary>Which frequencies a wave has, and when.</summary>
public sealed class Spectrum
{
    /// <summary>
    /// Size must stay a power of two, because Transform halves it down to 1.
    /// </summary>
    private const int Size = 4096, Step = 2048;

    private readonly double[][] energies;
    private readonly double loudest;

    public Spectrum(Wave wave)
    {
        double[] window = [.. Enumerable.Range(0, Size).Select(i => 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / Size))];
        // AsOrdered keeps a block's index in step with its time, which Level relies on. 44,100
        // samples give 21 blocks; the last reaches past the end and keeps zeros there.
        energies = [.. ParallelEnumerable.Range(0, Math.Max(1, wave.Samples.Length / Step)).AsOrdered().Select(block =>
        {
            var values = new Complex[Size];
            for (int i = 0; i < Size && block * Step + i < wave.Samples.Length; i++)
            {
                values[i] = wave.Samples[block * Step + i] * window[i];
            }
            Transform(values);
            // For real samples the upper half mirrors the lower, so it is dropped.
            return (double[])[.. values.Take(Size / 2).Select(value => value.Magnitude * value.Magnitude)];
        })];
        loudest = energies.Max(block => block.Max());
    }

    /// <summary>The part of all energy that lies below a frequency, 0 to 1.</summary>
    public double ShareBelow(double frequency) => energies.Sum(block => block.Take(IndexOf(frequency)).Sum()) / energies.Sum(block => block.Sum());

    /// <summary>How loud a frequency is at a time, in decibels under the loudest moment.</summary>
    public double Level(double seconds, double frequency) =>
        10 * Math.Log10(energies[Math.Min((int)(seconds * Wave.Rate / Step), energies.Length - 1)][Math.Min(IndexOf(frequency), Size / 2 - 1)] / loudest + 1e-9);

    /// <summary>
    /// Rounds down to a step of about 10.8 Hz: 440 Hz gives 40.87, so 40.
    /// </summary>
    private static int IndexOf(double frequency) => (int)(frequency * Size / Wave.Rate);

    /// <summary>The fast Fourier transform, in place.</summary>
    private static void Transform(Span<Complex> values)
    {
        if (values.Length == 1)
        {
            return;
        }
        int half = values.Length / 2;
        var even = new Complex[half];
        var odd = new Complex[half];
        for (int i = 0; i < half; i++)
        {
            (even[i], odd[i]) = (values[2 * i], values[2 * i + 1]);
        }
        Transform(even);
        Transform(odd);
        for (int i = 0; i < half; i++)
        {
            // Half a turn further on the factor only changes its sign, so one product serves both
            // results.
            var turned = Complex.FromPolarCoordinates(1, -Math.PI * i / half) * odd[i];
            (values[i], values[i + half]) = (even[i] + turned, even[i] - turned);
        }
    }
}
