import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What has been packed is piled up at the stern, behind the captain. */
const cargo = Array.from({ length: 11 }, (_, i) =>
  sprite(`${i + 2}a=cargo${i + 2}`, {
    at: spot(262 + (i % 4) * 50 + (i > 7 ? 27 : 0), 560 - (i % 4) * 12 - Math.floor(i / 4) * 50),
    scale: 0.68,
    active: false,
  }),
);

export default duelScene({
  id: -24286,
  level,
  texts,
  replies: 4,
  pictured: 13,
  things: [sprite('space=space', { at: spot(500, 390), opacity: 0 })],
  people: {
    role: { at: spot(500, 668), tall: 300, scale: 1.04 },
    boy: { at: spot(716, 726), tall: 300, scale: 0.96, z: 2 },
  },
  innocent: [sprite('tv=tv', { at: spot(822, 712), ownOrigin: true, z: 2 })],
  front: [
    ...cargo,
    sprite('flames=flames', { at: spot(496, 606), ownOrigin: true, active: false, scale: 0.84 }),
    sprite('ship=ship', { at: spot(496, 606), ownOrigin: true, scale: 0.84 }),
    sprite('mum=mum', { at: spot(730, 682), ownOrigin: true, angle: 70, active: false, z: 3 }),
    sprite('plug=plug', { active: false }),
    // What the captain asks about, large, before the stern.
    ...['dashboard', 'stars'].map((name) =>
      sprite(`${name}=${name}`, { at: spot(276, 408), scale: 0.76, active: false, z: 4 }),
    ),
  ],
});
