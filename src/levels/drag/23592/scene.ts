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

const { board, ...page } = sentences(
  texts.names,
  [
    '亲爱的[1]：',
    '　你[2]那一刻，我[3]起来',
    '了。排了一小时的[4]，只剩',
    '你的[5]。别人说你太[6]，',
    '我不信。你心里[7]，连你的',
    '[8]，我都留着。可是[9]',
    '不让我们见面。等到[10]，',
    '我带上[11]，来娶[12]。',
  ],
  { top: 276, pitch: 53, left: -176 },
);

/** Where the shadows stand on the paper. */
const GROUND = -336;

export default stripScene({
  id: -23592,
  level,
  texts,
  ...page,
  plates: false,
  twins: [[5, 8]],
  links: { 5: [300, GROUND + 254], 9: [96, GROUND + 104], 11: [6, GROUND + 106] },
  board: [
    sprite('wall=wall'),
    actor('duanAn', [-282, -346], { scale: 0.98 }),
    sprite('letter=letter', { ownOrigin: true }),
    sprite('fingers=fingers', { at: [-209, -86], ownOrigin: true }),
    standing('suitor', [-84, GROUND], { scale: 1.36 }),
    standing('bride', [238, GROUND], { scale: 0.53 }),
    ...board,
  ],
  innocent: [thing('boxes', [-298, 236]), thing('leaf', [316, 146])],
  above: [
    lastScene(
      'proposal',
      actor('reader', screenSpot(232, 1050), { scale: 0.92 }),
      standing('ribs', screenSpot(722, 1310)),
      actor('meiShi', screenSpot(500, 1200), { scale: 1.3 }),
      actor('boss', screenSpot(268, 1320), { scale: 1.3 }),
    ),
  ],
});
