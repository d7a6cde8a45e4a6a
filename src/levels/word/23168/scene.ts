import {
  actor,
  duelScene,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the singers and the board leave room for those who sing along. */
const STICKS = [212, 790, 398, 600, 240, 764, 376, 622, 196, 812, 416, 582, 226];

/** The rounds in which somebody holds up a board who has not come for the song. */
const STRANGERS = [6, 9, 11];

export default duelScene({
  id: -23168,
  level,
  texts,
  replies: 6,
  list: 2,
  things: [
    standing('far', spot(0, 0)),
    ...STICKS.map((x, i) => standing(`stick=stick${i + 1}`, spot(x, 384 + (i % 3) * 14), { active: false })),
    ...Array.from({ length: 13 }, (_, i) =>
      standing(`cue${i + 1}`, STRANGERS.includes(i + 1) ? spot(436, 384) : spot(496, 400), {
        active: false,
        scale: STRANGERS.includes(i + 1) ? 0.78 : 1,
      }),
    ),
    ...STRANGERS.map((i) => standing(`other${i}`, spot(564, 384), { active: false, scale: 0.78 })),
  ],
  people: {
    crowd: { at: spot(500, 650), tall: 200, scale: 1 },
    boy: { at: spot(300, 728), tall: 414, scale: 0.92, z: 2 },
    girl: { at: spot(700, 728), tall: 414, scale: 0.9, z: 2 },
  },
  innocent: [
    standing('prompter', spot(500, 716), { z: 2 }),
    // Wherever they hold them.
    node('hisMic', { at: spot(262, 580), size: [140, 150], z: 3 }),
    node('herMic', { at: spot(704, 580), size: [124, 130], z: 3 }),
  ],
  front: [
    standing('boards', spot(0, 0), { z: 1 }),
    // The umbrellas, and what they hold up.
    thing('hall', spot(500, 490), [270, 300]),
    sprite('mic=carried', { active: false, z: 4 }),
    sprite('foot=foot', { active: false, z: 3 }),
  ],
  above: [
    lastScene(
      'asked',
      actor('he', screenSpot(264, 1440), { scale: 1.08 }),
      actor('she', screenSpot(744, 1440), { scale: 1.08 }),
    ),
  ],
});
