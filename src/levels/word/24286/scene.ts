import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What has been packed stands on deck, behind the captain and before her. */
const cargo = Array.from({ length: 11 }, (_, i) =>
  sprite(`${i + 2}a=cargo${i + 2}`, {
    at: spot(i < 2 ? 196 + i * 48 : 440 + ((i - 2) % 3) * 48, 566 - (i < 2 ? 0 : Math.floor((i - 2) / 3) * 44)),
    scale: 0.56,
    active: false,
  }),
);

export default duelScene({
  id: -24286,
  level,
  texts,
  replies: 4,
  pictured: 13,
  things: [sprite('space=space', { at: spot(500, 390), active: false })],
  people: { role: { at: spot(330, 650), tall: 300, scale: 1 }, boy: { at: spot(744, 706), tall: 300, scale: 0.96 } },
  front: [
    ...cargo,
    sprite('flames=flames', { at: spot(392, 694), active: false }),
    sprite('ship=ship', { at: spot(392, 640), ownOrigin: true }),
    sprite('plug=plug', { active: false }),
    // What the captain asks about, large, above his head.
    ...['dashboard', 'stars'].map((name) =>
      sprite(`${name}=${name}`, { at: spot(732, 286), scale: 0.74, active: false }),
    ),
  ],
});
