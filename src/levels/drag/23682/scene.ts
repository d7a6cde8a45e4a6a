/*
 * Lays out the terrace: each numbered thing gets a spot here, its two pictures from the pictures
 * file and its needs and effects from the level. The name given to lastScene must be the one that
 * the level's closing cuts to.
 */
import { actor, lastScene, screenSpot, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Thing 11 is the one with a `to`: it ends at (-196, -29), far from where it started.
 */
export default tokenScene({
  id: -23682,
  level,
  texts,
  token: 'token',
  innocent: [
    actor('guo', [100, -84], { scale: 0.8 }),
    thing('stone', [-118, -312]),
    // On his brother's knees, where everybody sees what he is writing.
    thing('diary', [108, 14], { z: 2, scale: 0.9 }),
  ],
  things: {
    1: { at: [6, -334], scale: 1.24 },
    2: [-262, 84],
    3: [-130, 146],
    4: { at: [-300, -338], scale: 0.72 },
    5: { at: [172, -322], scale: 0.9 },
    6: [0, 72],
    7: { at: [236, 14], z: 1 },
    8: [270, 318],
    9: { at: [33, -51], scale: 0.86, z: 3 },
    10: [-184, -320],
    11: { at: [262, -94], to: [-196, -29], scale: 0.66, z: 3 },
    12: { at: [306, -336], scale: 1.04 },
    14: { at: [0, -176], scale: 1.3 },
  },
  figures: ['14'],
  above: [lastScene('excursion', actor('teacher', screenSpot(816, 1326), { scale: 1 }))],
});
