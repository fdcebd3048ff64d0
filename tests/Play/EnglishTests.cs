using data;
using form;
using Xunit;

namespace Noren.Tests;

/// <summary>The game played in English.</summary>
public sealed class EnglishTests
{
    [Theory]
    [InlineData("「<0>」のできあがり！　つるつるです。", "塩", "\"Salt\" is ready! Smooth as can be.")]
    [InlineData("製麺開始\t塩", "", "Make noodles|Salt")]
    public void WhatPeopleSayIsTranslatedBeforeItIsFilled(string text, string arg, string said)
    {
        using var play = new PlayedGame("en");
        play.WaitFor<TitleForm>();
        Assert.Equal(said, string.Join('|', SubForm.MakeTalkForm(text, arg, Talk.TYPE_DOCTOR, 0, "").textAry_));
    }
}
