/** The sounds of buttons, popups and cards. Short and dry: they are heard a thousand times. */
import { gm, hiss, type LayeredSound, rep, smp, tone } from '../recipe.ts';

/**
 * In `effects` this group is spread first, so a later group that uses one of these names replaces
 * the entry here. Most are of class `ui`, but `snap` and `last5` are `fx` and so end up about 2 dB
 * louder, whatever their `vol`: within an entry `vol` sets the balance of layers, while the class
 * sets the level of the whole. `popup` and `close` mirror each other, 260 to 620 and back, so
 * change them together. In `page` the second rustle starts at 0.17, before the first ends at 0.2,
 * which leaves no hole between them.
 */
export const interfaceSounds = {
  click: ['ui', gm('marimba', 'C6', { len: 0.1, vel: 80, tail: 0.12 }), tone({ f: [900, 500], t: 0.04, vol: 0.15 })],
  back: ['ui', gm('marimba', 'G5 C5', { step: 0.05, len: 0.1, vel: 80, tail: 0.12 })],
  tab: ['ui', gm('wood', 'G5', { len: 0.1, vel: 70, tail: 0.1 })],
  toggle: ['ui', gm('xylo', 'G5 C6', { step: 0.06, len: 0.08, vel: 75, tail: 0.15 })],
  page: [
    'ui',
    hiss({ f: [900, 4200], t: 0.2, a: 0.08, q: 1.2, k: 1.5, vol: 0.6 }),
    hiss({ f: [3500, 1500], t: 0.07, at: 0.17, q: 1.5, vol: 0.3 }),
  ],
  popup: [
    'ui',
    tone({ f: [260, 620], t: 0.13, a: 0.01, vol: 0.5 }),
    gm('vibes', 'G4,D5', { at: 0.07, len: 0.25, vel: 70, tail: 0.4 }),
  ],
  close: [
    'ui',
    tone({ f: [620, 260], t: 0.13, a: 0.01, vol: 0.5 }),
    gm('vibes', 'D5', { at: 0.02, len: 0.12, vel: 55, tail: 0.25 }),
  ],
  pick: [
    'ui',
    tone({ f: [330, 680], t: 0.09, a: 0.006, vol: 0.8 }),
    gm('marimba', 'E5', { len: 0.08, vel: 60, tail: 0.1 }),
  ],
  drop: [
    'ui',
    tone({ f: [640, 270], t: 0.1, vol: 0.8 }),
    gm('wood', 'C4', { at: 0.05, len: 0.08, vel: 80, tail: 0.1 }),
  ],
  snap: [
    'fx',
    gm('marimba', 'G5', { at: 0.02, len: 0.1, vel: 95, tail: 0.2 }),
    smp('perc_snap', { vol: 0.5, t: 0.15 }),
  ],
  goback: ['ui', gm('whistle', 'C6', { len: 0.25, vel: 70, bend: [0, -9], tail: 0.1 })],
  locked: [
    'ui',
    ...rep(
      2,
      0.09,
      gm('temple', 'D4', { len: 0.08, vel: 90, tail: 0.15 }),
      hiss({ f: [1500, 1100], t: 0.04, q: 3, vol: 0.25 }),
    ),
  ],
  tick: ['ui', gm('wood', 'C6', { len: 0.05, vel: 75, tail: 0.08 })],
  last5: ['fx', gm('temple', 'D4 - Bb3', { step: 0.12, len: 0.06, vel: 95, tail: 0.1 })],
  count: ['ui', gm('xylo', 'C6', { len: 0.05, vel: 70, tail: 0.1 })],
} satisfies Record<string, LayeredSound>;
