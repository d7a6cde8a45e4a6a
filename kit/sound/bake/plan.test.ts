/*
 * Plans the common sounds once, then plans small sets of recipes for a folder `f1` against that
 * one list and compares the resulting entries and file names. Expected values are mostly read from
 * the common list itself, so the checks follow the joining rules and not the particular length of
 * a sound.
 */
import { describe, expect, it } from 'vitest';
import { sounds } from '../../recipes.ts';
import { gm, hiss, type SoundRecipe, tone } from '../recipe.ts';
import { planCommon, planFolder } from './plan.ts';

const common = planCommon();
const planned = (recipes: Record<string, SoundRecipe>) => planFolder(sounds('f1', recipes), common.list);
/**
 * An unknown name gives NaN, which equals no real length.
 */
const lengthOf = (name: string) => common.list[name]?.seconds ?? Number.NaN;
const fileOf = (name: string) => common.list[name]?.parts[0]?.file;

describe('sounds of a level', () => {
  it('borrows common sounds by name without files of its own', () => {
    const { list, files } = planned({
      bgm: 'tune:love',
      big: 'dog@.5',
      fight: 'slap+scream@2',
      visit: 'knock, creak+cat',
      quiet: 'none',
      wet: 'tune:love+drizzle',
    });
    expect(files.size).toBe(0);
    expect(list.bgm).toEqual(common.list['tune:love']);
    // Speed divides length: at 0.5 a sound of 1 s lasts 2 s.
    expect(list.big).toMatchObject({ parts: [{ file: fileOf('dog'), rate: 0.5 }], seconds: lengthOf('dog') * 2 });
    expect(list.fight?.parts).toEqual([{ file: fileOf('slap') }, { file: fileOf('scream'), rate: 2 }]);
    expect(list.fight?.seconds).toBe(Math.max(lengthOf('slap'), lengthOf('scream') / 2));
    const knock = lengthOf('knock');
    // A comma starts the next group where the longest member before it ends; the first group
    // starts at 0 and gets no `at`.
    expect(list.visit?.parts.map(({ at }) => at)).toEqual([undefined, knock, knock]);
    expect(list.visit?.seconds).toBe(knock + Math.max(lengthOf('creak'), lengthOf('cat')));
    const [tune, rain] = list.wet?.parts ?? [];
    expect(list.wet).toMatchObject({ class: 'music', loop: common.list['tune:love']?.loop });
    expect(tune).toEqual(common.list['tune:love']?.parts[0]);
    expect(rain).toMatchObject({ file: fileOf('drizzle'), loop: common.list.drizzle?.loop, volume: 0.5 });
    expect(list.quiet).toMatchObject({ parts: [], seconds: 0 });
  });

  it('makes a file for a recipe of its own, another one when the recipe changes', () => {
    const pips = (f: number) =>
      planned({ 水下bgm: ['bed:2', hiss({ f: [f, f], t: 2 })], pip: ['ui', tone({ f: [900, f], t: 0.1 })] });
    const { list, files } = pips(500);
    // The loop starts after the margin of 0.1 s, so 2 s run from 0.1 to 2.1, while `seconds`
    // leaves the margins out.
    expect(list.水下bgm).toMatchObject({ class: 'bed', seconds: 2, loop: { start: 0.1, end: 2.1 } });
    expect([...files.keys()]).toEqual([expect.stringMatching(/^audio\/f1\/bgm-\w{8}\.mp3$/), list.pip?.parts[0]?.file]);
    expect(pips(500).list).toEqual(list);
    expect(pips(501).list.pip?.parts).not.toEqual(list.pip?.parts);
  });

  it('refuses what cannot sound, naming the key', () => {
    expect(() => planned({ hit: 'slapp' })).toThrow("'hit': there is no common sound 'slapp'");
    // Every plain object inherits `toString`, so the lookup must not take inherited properties for
    // sounds.
    expect(() => planned({ hit: 'toString' })).toThrow('no common sound');
    expect(() => planned({ storm: 'rain+thunder' })).toThrow("'storm': 'rain+thunder' joins an endless sound");
    // `Number('fast')` is NaN, which fails the test for being above 0.
    expect(() => planned({ fast: 'cat@fast' })).toThrow('no speed');
    // Here `gm` itself throws, before any planning, so the message has no key.
    expect(() => gm('marimba', 'H5')).toThrow("'H5' is no note");
  });
});
