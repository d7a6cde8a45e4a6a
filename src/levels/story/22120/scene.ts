/*
 * Lays out the room that AngerLevel plays in: a picture of 1000 by 780 with the people, the things
 * to carry and the places to drop them, the buy button above it, and the anger bar as a node of
 * its own. Nothing acts here; the names are the link, since solution.ts taps and drags by them.
 * For the fridge and the bin the sprite is only the picture, and a sized node beside it is what a
 * drop aims at. Pieces with active: false wait until play brings them out.
 */
import {
  actor,
  closeUp,
  label,
  levelScene,
  node,
  pictureWindow,
  spot,
  sprite,
  thing,
} from '../../../common/story/index.ts';
import { AngerLevel } from './AngerLevel.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The name after the equals sign is the node's, the one before it the picture's. clean has the
 * very spot of toilet, so one can replace the other without a jump. In the bar, the frame is 500
 * wide around x 90 and so begins at -160; fill begins at -148, 12 inside it.
 */
export default levelScene(
  {
    id: -22120,
    type: AngerLevel,
    level,
    texts,
    above: [closeUp('showLayer', sprite('cart=cart'), thing('btn_buy', [0, -196], 'pay'))],
  },
  ...pictureWindow(
    node(
      'imgNode',
      { size: [1000, 780] },
      sprite('bg=bg', { size: [1000, 780] }),
      thing('5_touchShowNode', spot(770, 120), [190, 90]),
      label('degree', '24°', { at: spot(802, 124), fontSize: 34, weight: 900, colour: '#3F9BE0' }),
      sprite('toilet=sk_1', { at: spot(900, 590), ownOrigin: true }),
      sprite('clean=sk_2', { at: spot(900, 590), ownOrigin: true, active: false }),
      node('node_wc', { at: spot(900, 490), size: [130, 200] }),
      sprite('fridge=node_ice', { at: spot(790, 560), ownOrigin: true }),
      node('ice', { at: spot(790, 440), size: [120, 220] }),
      thing('104_touchShowNode', spot(332, 196), 'bow', { z: 4 }),
      thing('7_touchShowNode', spot(190, 560), 'crate'),
      thing('107_touchShowNode', spot(190, 500), 'tape', { active: false, z: 4 }),
      actor('man', spot(350, 700), { scale: 0.84 }),
      actor('girl', spot(600, 700), { scale: 0.84 }),
      sprite('smoke=smoke', { at: spot(600, 350) }),
      thing('1_touchShowNode', spot(690, 560), 'mobile'),
      sprite('bin=node_bin', { at: spot(700, 704), ownOrigin: true }),
      node('bin', { at: spot(700, 654), size: [120, 120] }),
      thing('101_touchShowNode', spot(186, 640), 'durian', { z: 4 }),
      thing('102_touchShowNode', spot(466, 650), 'hot', { z: 4 }),
      thing('cold', spot(790, 440), 'cold', { active: false, z: 4 }),
      thing('103_touchShowNode', spot(840, 670), 'plunger', { z: 4 }),
      thing('105_touchShowNode', spot(530, 676), 'slipper', { z: 3 }),
      thing('gift', spot(520, 670), 'parcel', { active: false, z: 4 }),
      thing('106_touchShowNode', spot(284, 680), 'rubbish', { z: 4 }),
    ),
  ),
  node(
    'node_pb',
    { at: [0, -358] },
    label('text', '怒气值', {
      at: [-270, 0],
      fontSize: 40,
      weight: 900,
      colour: '#FFFFFF',
      outline: { colour: '#3D2436', width: 9 },
    }),
    sprite('frame', { picture: 'common/pill', at: [90, 0], size: [500, 76], tint: 0x3d2436 }),
    node('fill', { at: [-148, 0] }, sprite('flame=flame', { ownOrigin: true })),
  ),
);
