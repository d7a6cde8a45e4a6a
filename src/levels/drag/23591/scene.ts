/*
 * Places a woman to be dressed beside a dark mirror and leaves the play to Wardrobe. The layers
 * all get their spot at FIGURE, where she stands herself, because their pictures share one frame.
 * The areas for dropping are counted from her feet instead, through part.
 */
import { actor, lastScene, node, screenSpot, sprite, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { Wardrobe } from './Wardrobe.ts';

/** The middle of all layers; her feet are 318 lower. */
const FIGURE = [4, 0] as const;
/**
 * Glass, touch area and the spot of 35 all start from here, so they move together.
 */
const LAMP = [-272, -20] as const;
/** From the skin outward. */
const LAYERS = [34, 15, 13, 17, 11, 16, 14, 5, 1, 4, 2, 3, 39, 12, 6, 7, 8, 9, 10, 18, 19];
/** A part of her, so far right and up from between her feet. */
const part = (name: string, x: number, y: number, size: readonly [number, number]) =>
  node(name, { at: [FIGURE[0] + x, y - 318], size });

/**
 * 34, 39 and 35 have spots but are not on the strip: what she wears at first, her own hair and the
 * lamp. The spot of 35 is 30 above LAMP to match the frame of its picture. The waist, 180 to 260
 * above her feet, lies wholly within the body, 60 to 320.
 */
export default stripScene({
  id: -23591,
  level,
  texts,
  kind: Wardrobe,
  placed: 'on',
  size: [600, 700],
  sizes: { 35: [240, 300] },
  plates: false,
  strip: [1, 2, 3, 4, 5, 6, 7, 8, 10, 9, 11, 12, 13, 14, 15, 16, 17, 18, 19],
  board: [
    sprite('wall=wall'),
    standing('glass', LAMP),
    thing('aunt', FIGURE),
    sprite('broom=sweeper', { at: [-190, -222] }),
  ],
  innocent: [
    node('poster', { at: [-272, 234], size: [184, 212] }),
    node('broom', { at: [-220, -290], size: [120, 110] }),
    actor('boss', [314, -300], { scale: 0.86 }),
    standing('drape', [194, 370]),
  ],
  spots: [...LAYERS.map((id) => [id, FIGURE] as const), [35, [LAMP[0], LAMP[1] + 30]]],
  front: [
    node(
      'areaLayer',
      {},
      part('face', 0, 430, [150, 130]),
      part('hair', 0, 540, [230, 110]),
      part('ears', 0, 440, [270, 130]),
      part('neck', 0, 345, [130, 70]),
      part('shoulders', 0, 320, [200, 90]),
      part('waist', 0, 220, [150, 80]),
      part('body', 0, 190, [200, 260]),
      part('leftHand', -160, 250, [120, 140]),
      part('rightHand', 160, 250, [120, 140]),
      part('feet', 0, 20, [220, 100]),
    ),
    node('lampTouch', { at: [...LAMP], size: [200, 280] }),
  ],
  above: [
    lastScene(
      'end',
      standing('diva', screenSpot(634, 1170)),
      actor('star', screenSpot(226, 1220), { scale: 0.95 }),
      thing('case', screenSpot(180, 1270)),
      standing('crowd', screenSpot(700, 1530)),
    ),
  ],
});
