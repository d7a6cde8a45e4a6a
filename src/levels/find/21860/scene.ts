/*
 * Arranges the meeting room, pairing covers with what they hide. The large leaf lies over find 1,
 * the blind over 10, the board over 9 and the glasses over 5, and the rules bare each in turn.
 * Pictures with ownOrigin are placed by the zero point they were drawn around, such as a stool's
 * feet.
 */
import { actor, breathing, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Find 4 shares (528, 676) with the request, which is swapped for it. The ruler's peek and find 9
 * also share a spot, so the end that shows belongs to the ruler found later. Quarter, growth, beam
 * and turned start inactive and wait for the rules or the closing. Find 7 is an area of 220 by 230
 * around the plant, not a picture of its own.
 */
export default findScene({
  id: -21860,
  level,
  texts,
  scenery: [
    sprite('quarter=quarter', { at: spot(500, 190), scale: 0.92, active: false }),
    sprite('9=peek', { at: spot(250, 168) }),
    sprite('chair=chair', { at: spot(500, 510), ownOrigin: true }),
    sprite('chief=chief', { at: spot(500, 366), ownOrigin: true }, breathing(3)),
    sprite('growth=growth', { at: spot(520, 340), ownOrigin: true, active: false }),
    sprite('stool=stool', { at: spot(306, 620), ownOrigin: true }),
    actor('boss', spot(306, 532), { scale: 0.62, by: 'lap' }),
    sprite('table=table', { at: spot(500, 500), ownOrigin: true }),
    sprite('request=request', { at: spot(528, 676) }),
  ],
  innocent: [
    sprite('plastic=plastic', { at: spot(424, 612) }),
    sprite('cactus=cactus', { at: spot(592, 616) }),
    actor('xuKe', spot(224, 770), { scale: 0.8, z: 2 }),
    // Where the large leaf is once it has seen the sun.
    node('turned', { at: spot(600, 156), size: [140, 130], active: false }),
    node('elder', { at: spot(300, 470), size: [120, 190] }),
    node('boy', { at: spot(800, 590), size: [100, 260] }),
  ],
  finds: {
    1: { at: spot(500, 200), hidden: true },
    2: spot(360, 486),
    3: spot(556, 520),
    4: { at: spot(528, 676), hidden: true },
    5: { at: spot(500, 440), hidden: true },
    6: spot(690, 452),
    7: { at: spot(500, 380), size: [220, 230], hidden: true, painted: true },
    8: { at: spot(552, 348), angle: 0 },
    9: { at: spot(250, 168), hidden: true },
    10: { at: spot(752, 200), hidden: true },
  },
  things: {
    can: { picture: 'can', at: spot(722, 618) },
    '13_touchShowNodelong': { picture: 'board', at: spot(262, 200) },
    '14_touchShowNodelong': { picture: 'leafBig', at: spot(500, 160), ownOrigin: true },
    '15_touchShowNodelong': { picture: 'blind', at: spot(752, 206), ownOrigin: true },
    eyeNode: { picture: 'shades', at: spot(500, 430) },
  },
  front: [
    sprite('beam=beam', { at: spot(0, 0), ownOrigin: true, active: false }),
    actor('chengNuo', spot(796, 770), { scale: 0.8 }),
  ],
  last: [
    actor('gardener', spot(345, 606), { scale: 0.74 }),
    sprite('water=water', { at: spot(520, 348), ownOrigin: true }),
  ],
});
