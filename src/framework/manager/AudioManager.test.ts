/*
 * Checks the music handling of `AudioManager` on a silent sound. `open` builds a new manager and
 * runs `init`; the tests then give orders and await `loaded` before they look at what plays,
 * because music starts only after the sound lists have arrived.
 */
import { expect, it } from 'vitest';
import type { SoundList } from '../../engine/art.ts';
import { headlessHost } from '../../testing/HeadlessHost.ts';
import { SilentSound } from '../../testing/SilentSound.ts';
import { AudioManager } from './AudioManager.ts';
import { UserManager } from './UserManager.ts';

const entry = (file: string) => ({ seconds: 20, class: 'music', parts: [{ file }] });
const LIST = { bgmMain: entry('a'), bgmOther: entry('b'), click: entry('c') } as unknown as SoundList;

function open() {
  const sound = new SilentSound({ lists: async (folder) => (folder === 'shell' ? LIST : {}) });
  const muted = { music: false, effects: false };
  // Must be in place before `init`, which applies the switches at once. Only the last value of
  // each bus is kept.
  sound.setMuted = (bus, isMuted) => {
    muted[bus] = isMuted;
  };
  const audio = new AudioManager(sound, new UserManager(headlessHost()));
  audio.init();
  const loaded = () => new Promise((resolve) => setImmediate(resolve));
  return { sound, muted, audio, loaded };
}

it('one music plays at a time, and comes back after a pause', async () => {
  const { sound, audio, loaded } = open();
  audio.playMusic(audio.currentBgm);
  audio.setMusicMute(0);
  await loaded();
  expect(sound.playing()).toEqual([]);
  audio.playMusic('audio/bgmOther');
  // Overtakes the start before it: that one holds turn 2, this one turn 4, so after loading 2 !==
  // 4 and only bgmMain enters the history.
  audio.playMusic('audio/bgmMain');
  await loaded();
  expect(sound.history.map(({ name }) => name)).toEqual(['bgmMain']);
  audio.stopMusic();
  expect([sound.playing().length, audio.currentBgm]).toEqual([0, 'audio/bgmMain']);
  audio.playMusic(audio.currentBgm);
  audio.stopMusic();
  await loaded();
  expect(sound.playing()).toEqual([]);
  audio.playMusic(audio.currentBgm);
  await loaded();
  sound.advance(60);
  audio.playMusic(audio.currentBgm);
  await loaded();
  expect(sound.playing()).toHaveLength(1);
});

it('the end of an ad does not turn on the music that the player turned off', () => {
  const { muted, audio } = open();
  audio.setMusicMute(1);
  expect(muted).toEqual({ music: true, effects: false });
  audio.setMusicMute(0);
  expect(muted.music).toBe(false);
  audio.musicMute = true;
  audio.setMusicMute(1);
  // The ad is over, but the saved switch still counts: false || true keeps the music silent.
  audio.setMusicMute(0);
  expect(muted).toEqual({ music: true, effects: false });
});
