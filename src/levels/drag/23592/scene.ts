/*
 * Lays out a letter with twelve gaps, over which shadows stand that help to fill them. Suitor,
 * bride and the linked shadows all rise from GROUND, so they shift together.
 */
import {
  actor,
  lastScene,
  screenSpot,
  sentences,
  sprite,
  standing,
  stripScene,
  thing,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The board is taken out because page is spread into a scene with a board of its own, which would
 * replace it; the words are added there by hand, after the shadows.
 */
const { board, ...page } = sentences(
  texts.names,
  [
    '亲爱的[1]：你[2]那一刻，',
    '我[3]起来了。排了一小时的[4]，',
    '只剩你的[5]。别人说你太[6]，',
    '我不信。你心里[7]，连你的[8]，',
    '我都留着。可是[9]不让我们见面。',
    '等到[10]，带上[11]，来娶[12]。',
  ],
  { top: 272, pitch: 55, left: -346 },
);

/** Where the shadows stand on the paper. */
const GROUND = -336;

/**
 * The links are heights above GROUND: 5 hangs at -336 + 238 = -98.
 */
export default stripScene({
  id: -23592,
  level,
  texts,
  ...page,
  plates: false,
  twins: [[5, 8]],
  links: { 5: [226, GROUND + 238], 9: [-10, GROUND + 134], 11: [-112, GROUND + 150] },
  board: [
    sprite('wall=wall'),
    actor('duanAn', [304, -356], { scale: 1 }),
    sprite('letter=letter', { ownOrigin: true }),
    sprite('fingers=fingers', { at: [290, -150], ownOrigin: true }),
    standing('suitor', [-236, GROUND], { scale: 2.2 }),
    standing('bride', [146, GROUND], { scale: 0.68 }),
    ...board,
  ],
  innocent: [thing('boxes', [338, 220]), thing('leaf', [286, 96])],
  above: [
    lastScene(
      'proposal',
      standing('ribs', screenSpot(716, 1320), { scale: 1.22 }),
      actor('meiShi', screenSpot(500, 1190), { scale: 1.36 }),
      actor('boss', screenSpot(280, 1326), { scale: 1.5 }),
    ),
  ],
});
