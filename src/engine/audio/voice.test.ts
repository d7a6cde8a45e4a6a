/*
 * Holds the babble voice to its timing, loudness, silence, melody and distinct speakers. Foretold
 * lengths come from `speechSeconds`, beat lengths from `phrase`, and `speak` renders real samples
 * to measure. One speaker, made once from kind and name, serves most of the cases.
 */
import { describe, expect, it } from 'vitest';
import { phrase } from './phrasing.ts';
import { readVoiceTable } from './pronunciation.ts';
import { differ, speakerOf, speakersOf } from './speakers.ts';
import { speak, speechRate, speechSeconds } from './voice.ts';

/**
 * Covers every character of 妈没进过我房间, only 了 and 房 of the later lines and nothing of the last, so
 * found and missing entries are both tried.
 */
const table = readVoiceTable({
  na1: '妈',
  mei2: '没',
  sin4: '进',
  kuo4: '过',
  uo3: '我',
  ham2: '房',
  kiEm1: '间',
  ne5: '了',
});
const mother = speakerOf('woman', '严丽');

const peak = (samples: Float32Array): number => samples.reduce((top, sample) => Math.max(top, Math.abs(sample)), 0);

describe('the voice', () => {
  it('takes the same time with and without its table, and exactly the time it tells', () => {
    for (const text of ['妈没进过我房间', '真的了吗？', '三百年了，头回见这种房租', 'OK，3000元']) {
      const seconds = speechSeconds(text, mother);
      for (const { samples, seconds: taken } of [speak(text, mother), speak(text, mother, {}, table)]) {
        expect(taken).toBe(seconds);
        // Samples come in whole numbers, so the length may miss by 0.0005 s, about 11 samples at
        // 22050 a second.
        expect(samples.length / speechRate).toBeCloseTo(seconds, 3);
        expect(peak(samples)).toBeGreaterThan(0.1);
        expect(peak(samples)).toBeLessThanOrEqual(0.4);
      }
    }
  });

  it('fits into the time of its bubble and leaves a short line its natural pace', () => {
    const line = '就算你一口气说完这么长的一句话，也得赶上气泡';
    expect(speechSeconds(line, mother, { hold: 1.2 })).toBe(1.2);
    // `hold` is an upper limit: a line that is short enough is not stretched to 5 s.
    expect(speechSeconds('走', mother, { hold: 5 })).toBe(speechSeconds('走', mother));
  });

  it('does not say what stands in brackets, and pauses at dots', () => {
    expect(speechSeconds('喵（罐头放下，再谈）', speakerOf('cat'))).toBe(speechSeconds('喵', speakerOf('cat')));
    const silence = speak('……', mother);
    expect(silence.seconds).toBeGreaterThan(0.5);
    expect(peak(silence.samples)).toBe(0);
  });

  it('sings one character a note, held notes longer, for as long as there are characters', () => {
    // At 120 beats a minute a beat lasts 0.5 s. Three characters take C4, E4 held for two beats
    // and G4: 4 beats plus 0.1 s, so 2.1 s. A fourth character outlasts the written notes and adds
    // one beat.
    const song = { melody: 'C4 E4 - G4', bpm: 120 };
    expect(speechSeconds('一二三', mother, song)).toBeCloseTo(4 * 0.5 + 0.1);
    expect(speechSeconds('一二三四', mother, song)).toBeCloseTo(5 * 0.5 + 0.1);
    expect(speechSeconds('一二', mother, { ...song, melody: 'C4 D4 . E4 G4 - -' })).toBeCloseTo(4 * 0.5 + 0.1);
    expect(speechSeconds('一二三四', mother, { melody: '. -' })).toBeLessThan(1);
  });

  it('gives people who share a kind of voice voices that can be told apart', () => {
    const women = ['许可', '严丽', '何曼仪', '方冬梅', '梅诗', '宋芬', '钟立'].map((name) => speakerOf('woman', name));
    const men = ['程诺', '马尚', '施守', '贾豪'].map((name) => speakerOf('youngMan', name));
    const guests = speakersOf(['许可', ...'王李张刘陈杨赵黄周吴徐孙胡朱高林'].map((name) => ['woman', name]));
    // Being first in a group leaves a speaker the same voice as when made alone.
    expect(guests[0]).toEqual(women[0]);
    for (const group of [women, men, guests]) {
      const pairs = group.flatMap((one, i) => group.slice(i + 1).map((other) => [one, other] as const));
      expect(pairs.filter(([one, other]) => !differ(one, other))).toEqual([]);
    }
    expect(speakerOf('woman', '严丽')).toEqual(mother);
  });

  it('dwells on the syllable before a comma', () => {
    // The comma gets no beat, so 你 follows 呀 directly. A missing beat would give 0 and fail below.
    const [, , drawled = 0, next = 1] = phrase('你好呀，你很好', speakerOf('man')).beats.map(({ seconds }) => seconds);
    expect(drawled / next).toBeCloseTo(0.75 * 1.25);
  });
});
