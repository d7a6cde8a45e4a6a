import { lastScene, screenSpot, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import { MIDDLE, STANDS } from './stands.ts';
import texts from './texts.ts';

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
    sprite('wall=wall', { at: [0, 170] }),
    sprite('trunk=trunk', { at: [-374, 26], ownOrigin: true }),
    sprite('branch=branch', { at: [-222, 200], ownOrigin: true }),
    sprite('legs=legs', { at: [222, -78], ownOrigin: true }),
    sprite('broom=broom', { at: [222, -78], scale: 0.86, ownOrigin: true }),
  ],
  innocent: [
    sprite('away=window', { at: [236, 244], ownOrigin: true }),
    sprite('paper=paper', { at: [226, 20], ownOrigin: true }),
    sprite('thinks=thinks', { at: [84, 186], ownOrigin: true }),
    sprite('coil=coil', { at: [-130, -226], ownOrigin: true }),
    sprite('cat=cat', { at: [128, -196], ownOrigin: true }),
  ],
  front: [
    sprite('chariot=chariot', { at: [24, -88], ownOrigin: true }),
    sprite('letter=letter', { at: [222, -72], scale: 0.9, ownOrigin: true, active: false }),
  ],
  above: [
    lastScene(
      'dusk',
      sprite('thinker=thinker', { at: screenSpot(222, 1326), ownOrigin: true }),
      sprite('helpers=helpers', { at: screenSpot(500, 875), ownOrigin: true }),
    ),
  ],
  spots: [
    ...STANDS.slice(0, 6).map(([id, at, scale]) => [id, { at, as: `on${id}`, acts: true, scale }] as const),
    [5, { at: [24, -206], as: 'on5' }],
    ...STANDS.slice(6).map(([id, at, scale]) => [id, { at, as: `on${id}`, acts: true, scale }] as const),
  ],
});
