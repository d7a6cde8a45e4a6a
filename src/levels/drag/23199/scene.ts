/*
 * Places the meeting room for a token scene: the nine things, the people, and the drawn versions
 * that wait inactive until index.ts shows them or swaps them in. The bare nodes carry no picture;
 * they give the pan, board, boss and clerk an area of their own.
 */
import { actor, node, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The board starts at 0.44. In index.ts thing 7 takes it to 0.86 and 3 to 1.1; then 1, 5 and 9 add
 * 0.03 each, and 1.19 passes the 1.18 at which it spreads out.
 */
export default tokenScene({
  id: -23199,
  level,
  texts,
  token: 'token',
  innocent: [
    thing('slip', [-8, -110]),
    thing('projector', [20, -30]),
    node('wok', { at: [-292, -20], size: [110, 150], z: -11 }),
    node('drawn', { at: [0, 198], size: [400, 250], z: -12 }),
    node('chief', { at: [-200, 70], size: [120, 190], z: -10 }),
    node('clerk', { at: [190, 60], size: [100, 160], z: -10 }),
  ],
  scenery: [
    sprite('board=board', { at: [0, 198], scale: 0.44 }),
    sprite('cash=cash', { at: [0, 244], active: false, scale: 0.66 }),
    sprite('drawnRoom=drawnRoom', { active: false }),
    sprite('pan=pan', { at: [-292, -20] }),
    actor('boss', [-200, -180], { scale: 0.96 }),
    actor('nuo', [196, -190], { scale: 0.92 }),
    standing('drawnBoss', [0, -156], { scale: 1.1, active: false }),
    standing('drawnNuo', [-222, -176], { scale: 0.9, active: false }),
    standing('table', [0, -290]),
    standing('drawnTable', [0, -290], { active: false }),
  ],
  front: [
    sprite('bread=bread', { at: [-4, 30], active: false, scale: 0.94 }),
    sprite('mitts=mitts', { at: [-4, 30], active: false, scale: 0.94 }),
  ],
  things: {
    1: [-150, -148],
    2: [-150, -340],
    3: { at: [294, -106], scale: 1.2, z: -9 },
    4: [-320, -338],
    5: [100, -140],
    6: [70, -340],
    7: { at: [0, 130], to: [-284, 200], scale: 0.96 },
    8: [312, -338],
    9: [176, -160],
  },
});
