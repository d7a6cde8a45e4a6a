/*
 * Describes the whole scene of this level in one stripScene call: props on the board, figures
 * before and above them, a closing dusk picture and the spots to be filled. Thirteen spots take
 * position and scale from STANDS, and spot 5 is written out here.
 */
import { lastScene, screenSpot, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { MIDDLE, STANDS } from './stands.ts';
import texts from './texts.ts';

/**
 * Spot 5 sits between the first six stands and the rest, so reordering STANDS changes who precedes
 * it. MIDDLE is 42, which makes size 84 high.
 */
export default stripScene({
  id: -22840,
  level,
  texts,
  mark: [10, 270],
  size: [112, 2 * MIDDLE],
  sizes: Object.fromEntries([5, ...STANDS.map(([id]) => id)].map((id) => [id, [126, 142] as const])),
  plates: false,
  clues: [0, 0],
  cluesGo: true,
  board: [
    thing('wall', [0, 170]),
    standing('sun', [30, -170]),
    standing('trunk', [-374, 26]),
    standing('branch', [-222, 200]),
    standing('legs', [222, -78]),
    standing('broom', [222, -78], { scale: 0.86 }),
    standing('paper=news', [226, 20]),
  ],
  innocent: [
    standing('away=window', [236, 244]),
    standing('thinks', [84, 186]),
    standing('coil', [-130, -226]),
    standing('cat', [128, -196]),
  ],
  front: [
    standing('chariot', [24, -88]),
    standing('hurry', [-112, 146], { active: false }),
    standing('letter', [222, -72], { scale: 0.9, active: false }),
  ],
  above: [lastScene('dusk', standing('thinker', screenSpot(222, 1326)), standing('helpers', screenSpot(500, 875)))],
  spots: [
    ...STANDS.slice(0, 6).map(([id, at, scale]) => [id, { at, as: `on${id}`, acts: true, scale }] as const),
    [5, { at: [24, -206], as: 'on5' }],
    ...STANDS.slice(6).map(([id, at, scale]) => [id, { at, as: `on${id}`, acts: true, scale }] as const),
  ],
});
