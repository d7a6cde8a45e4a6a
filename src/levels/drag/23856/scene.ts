/*
 * Sets out the street, the twelve matches and the twelve things to light, and hands them to
 * `tokenScene` with the level's rules and texts.
 */
import {
  actor,
  lastScene,
  screenSpot,
  sprite,
  standing,
  thing,
  tokenScene,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Eleven in the box, and the one that she holds. */
const MATCHES = Array.from({ length: 11 }, (_, i): XY => [((i % 6) - (i < 6 ? 2.5 : 2)) * 100, i < 6 ? -384 : -428]);
/**
 * Comes first in both lists below, so it is `held0` and the box holds `held1` to `held11`.
 */
const HAND: XY = [125, -162];

/**
 * `opening` in index.ts hides twelve `held` sprites by number, so that count has to match `HAND`
 * plus `MATCHES`. `sky` starts inactive and appears when 11 runs. The last scene must keep the
 * name `end`, to which `closing` cuts.
 */
export default tokenScene({
  id: -23856,
  level,
  texts,
  token: 'token',
  scenery: [thing('sky', [0, 350], { active: false }), standing('home', [270, -190]), thing('light', [-10, -220])],
  innocent: [
    actor('girl', [-10, -326], { scale: 1.04, z: 1 }),
    actor('fireman', [122, -14], { scale: 0.42 }),
    standing('ice', [-92, 176]),
    standing('haws', [88, 176], { scale: 0.7 }),
  ],
  tokens: [HAND, ...MATCHES],
  front: [
    sprite('purse', { picture: 'common/tray', at: [0, -404], size: [700, 120] }),
    // They are in sight while she offers them.
    ...[HAND, ...MATCHES].map((at, i) => sprite(`token=held${i}`, { at })),
  ],
  things: {
    1: [-270, -15],
    2: { at: [-176, -60], scale: 0.9 },
    3: [262, 175],
    4: [-270, -190],
    5: [-300, -338],
    6: { at: [0, 172], z: -1, scale: 0.64 },
    7: { at: [0, 50], to: [122, 290] },
    8: [270, -15],
    9: { at: [-176, -338], scale: 0.9 },
    10: [-262, 175],
    11: { at: [158, -338], scale: 0.8 },
    12: { at: [290, -338], scale: 0.66 },
  },
  figures: ['12', '12new'],
  above: [
    lastScene(
      'end',
      standing('dish', screenSpot(270, 988)),
      actor('ye', screenSpot(440, 1290)),
      actor('empty', screenSpot(764, 1290), { scale: 1.1 }),
    ),
  ],
});
