/*
 * Checks the player of tests on its own simulated clock, so that no test waits for real time.
 * Before each test a new player loads 'f1', the one folder with a list, and `play` starts a sound
 * whose end shows in the object it returns. The tests then move the clock with `advance`, which is
 * also what calls the ends, and compare the ends with `history`, `unknown` and the log.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type { SoundList } from '../engine/art.ts';
import { speakerOf } from '../engine/audio/speakers.ts';
import { SilentSound } from './SilentSound.ts';

const file = (name: string) => [{ file: `audio/common/${name}.mp3` }];
const list: SoundList = {
  click: { class: 'ui', parts: file('click'), seconds: 0.2 },
  knock: { class: 'fx', parts: file('knock'), seconds: 0.6 },
  rain: { class: 'bed', parts: file('rain'), seconds: 3, loop: { start: 0.1, end: 3.1 } },
  bgm: { class: 'music', parts: file('comic'), seconds: 32, loop: { start: 0.1, end: 32.1 } },
};

let sound: SilentSound;
let log: string[];

beforeEach(async () => {
  log = [];
  sound = new SilentSound({
    // The rejection is on purpose: the player turns it into an empty list, so `load('f2')` gives
    // {} instead of failing.
    lists: async (folder) => (folder === 'f1' ? list : Promise.reject(new Error('no such file'))),
    log: (text) => log.push(text),
  });
  await sound.load('f1');
});

/** Plays a sound and tells when it ended on the clock of the test. */
function play(name: string, options = {}): { id: number; over: boolean } {
  // Callers have to keep the object itself: `over` turns true only in a later `advance`, and a
  // copy of the value taken earlier would stay false.
  const state = { id: 0, over: false };
  state.id = sound.play('f1', name, { ...options, onEnd: () => (state.over = true) });
  return state;
}

describe('playing sounds', () => {
  it('ends a sound on time, muted or not, and endless ones only when asked to play once', () => {
    sound.setMuted('effects', true);
    // The clock stands at 0.59, 0.6, 32 and 132 seconds in turn. The knock of 0.6 ends at the
    // second stop, the music without its loop at the third, and the looping rain never does.
    const [knock, rain, once] = [play('knock'), play('rain'), play('bgm', { loop: false })];
    sound.advance(0.59);
    expect(knock.over).toBe(false);
    sound.advance(0.01);
    expect(knock.over).toBe(true);
    sound.advance(31.4);
    expect(once.over).toBe(true);
    sound.advance(100);
    expect(rain.over).toBe(false);
    expect(sound.playing()).toEqual([rain.id]);
    expect(sound.history.map(({ name, volume }) => [name, volume])).toEqual([
      ['knock', 0],
      ['rain', 0],
      ['bgm', 1],
    ]);
  });

  it('keeps background music under the switch for music', () => {
    sound.setMuted('effects', true);
    play('bgm');
    sound.speak('别跟它说年纪', speakerOf('grandpa'));
    expect(sound.history.map(({ volume }) => volume)).toEqual([1, 0]);
  });

  it('stops without telling, and holds everything while paused', () => {
    // The knock has run 0.3 seconds at the pause, and the 10 held seconds do not count. So it
    // stands at 0.59 after the next step and is over at 0.61.
    const [stopped, held] = [play('click'), play('knock')];
    sound.stop(stopped.id);
    sound.advance(0.3);
    sound.pauseAll();
    sound.advance(10);
    expect(held.over).toBe(false);
    sound.resumeAll();
    sound.advance(0.29);
    expect(held.over).toBe(false);
    sound.advance(0.02);
    expect([stopped.over, held.over]).toEqual([false, true]);
  });

  it('lets an unknown sound end at once and names it once', async () => {
    expect(await sound.load('f2')).toEqual({});
    const ends: string[] = [];
    // 'toString' is inherited by every plain object, so a lookup that does not ask for own keys
    // would take it for a sound.
    for (const [folder, name] of [
      ['f1', 'toString'],
      ['f2', 'knock'],
      ['f2', 'knock'],
    ] as const)
      sound.play(folder, name, { onEnd: () => ends.push(name) });
    expect(ends).toEqual([]);
    sound.advance(0);
    expect(ends).toHaveLength(3);
    expect(log).toEqual(["no sound 'f1/toString'", "no sound 'f2/knock'"]);
    expect(sound.unknown).toEqual(['f1/toString', 'f2/knock', 'f2/knock']);
  });

  // The doubled knock is not written down, yet it gets an id and an end of its own, so whoever
  // waits for it is not left hanging.
  it('does not double a sound within 50 ms, but starts stopped music again at once', () => {
    const first = play('knock');
    const second = play('knock');
    sound.stop(play('bgm').id);
    play('bgm');
    expect(sound.history.map(({ name }) => name)).toEqual(['knock', 'bgm', 'bgm']);
    expect(second.id).not.toBe(first.id);
    sound.advance(0.6);
    expect([first.over, second.over]).toEqual([true, true]);
  });

  it('goes on when something fails after a sound, and with what a sound starts at its end', () => {
    let last: { over: boolean } | undefined;
    sound.play('f1', 'click', {
      onEnd: () => {
        last = play('knock');
        throw new Error('broken level');
      },
    });
    // Ends in the same `advance` as the click, after whose error it still has to be told. The
    // knock started by the click begins with the clock at 0.6 and so needs the second step.
    const other = play('knock');
    sound.advance(0.6);
    expect(other.over).toBe(true);
    expect(log.join()).toContain('broken level');
    sound.advance(0.6);
    expect(last?.over).toBe(true);
  });
});
