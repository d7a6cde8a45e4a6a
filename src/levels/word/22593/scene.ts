/*
 * Puts the classroom in a cropped window at the top, the question sheet in a scroll below it and
 * the hand-in button under both. The rows are made from SHEET, so their number and order come from
 * texts.ts. Their buttons start empty, and index.ts deals the answers into them once the level is
 * ready. The gate is a separate last scene, which index.ts cuts to after a win.
 */
import {
  actor,
  bubbleOf,
  framedTo,
  label,
  lastScene,
  levelScene,
  mask,
  node,
  screenSpot,
  scroll,
  spot,
  sprite,
  wide,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts, { SHEET } from './texts.ts';

/** Lower edge of the picture; below it the sheet scrolls. */
const FOOT = 24;
/**
 * The scroll is 372 high, so little more than two rows show at once and the next question has to
 * be scrolled into view.
 */
const CELL = [724, 158] as const;

/**
 * The order puts the pupil between chair and desk. Offsets grow with the scale: for mum, at 1.12,
 * the chair lies about 40 above her spot and the desk about 10.
 */
const atDesk = (name: string, chair: number, [x, y]: readonly [number, number], scale: number) => [
  sprite(`chair${chair}=chair${chair}`, { at: spot(x, y - 36 * scale), ownOrigin: true, scale: scale * 0.88 }),
  actor(name, spot(x, y), { scale }),
  sprite(`desk=desk${chair}`, { at: spot(x, y - 9 * scale), scale: scale * 0.78 }),
];

/**
 * Buttons stand at -130, 8, 146 and 284; the last ends at 350, inside the half width of 362. The
 * judge sign has z 2 to lie over them.
 */
const question = (text: string, i: number) =>
  node(
    'node_groups',
    { size: CELL },
    sprite('rule', { picture: 'common/ink', at: [0, -78], size: [690, 3], opacity: 60 }),
    sprite(`q${i + 1}=drawing`, { at: [-282, 2], scale: 1.06 }),
    label('prompt', `${i + 1}  ${text}`, {
      at: [68, 42],
      size: [530, 50],
      fontSize: 34,
      weight: 900,
      fit: 'shrink',
      align: 'left',
    }),
    ...[0, 1, 2, 3].map((k) =>
      sprite(
        'pre_chooseItem',
        { picture: 'common/answer', at: [-130 + k * 138, -28], size: [132, 72] },
        label('lbl', '', { at: [0, 3], size: [112, 50], fontSize: 32, fit: 'shrink' }),
      ),
    ),
    node(
      'node_judge',
      { active: false, z: 2 },
      sprite('img_right=img_right', { active: false }),
      sprite('img_error=img_error'),
    ),
  );

/**
 * The 13 on the button is written out and has to match SHEET, because index.ts first replaces it
 * after a mark.
 */
export default levelScene(
  {
    id: -22593,
    level,
    texts,
    above: [
      lastScene(
        'gate',
        actor('song2', screenSpot(776, 1130), { scale: 0.82 }),
        actor('nuo2', screenSpot(664, 1220), { scale: 1.0 }),
        actor('mum2', screenSpot(482, 1270), { scale: 1.3 }),
        sprite('sheet=sheet', { at: screenSpot(492, 996), ownOrigin: true, scale: 0.9 }),
        sprite('grips=grips', { at: screenSpot(492, 1000), ownOrigin: true, scale: 0.9 }),
        actor('signs', screenSpot(222, 1330), { scale: 1.26 }),
      ),
    ],
  },
  ...framedTo(
    FOOT,
    mask(
      'window',
      { at: [0, (455 + FOOT) / 2], size: [750, 455 - FOOT] },
      wide(),
      node(
        'map',
        { at: [0, 118], size: [1000, 780] },
        sprite('bg=bg', { size: [1000, 780] }),
        ...atDesk('nuo', 2, [270, 632], 0.78),
        ...atDesk('song', 3, [626, 624], 0.7),
        // She is the matter: the largest pupil on the smallest chair.
        ...atDesk('mum', 1, [450, 684], 1.12),
        actor('guo', spot(778, 680), { scale: 0.96 }),
      ),
    ),
  ),
  bubbleOf('严丽', [-40, 404], { size: [340, 84], tail: 0 }),
  bubbleOf('程诺', [-190, 396], { size: [340, 84], tail: -40 }),
  bubbleOf('宋芬', [110, 396], { size: [340, 84], tail: 20 }),
  bubbleOf('程果', [184, 392], { size: [340, 84], tail: 90 }),
  sprite('paper', { picture: 'common/relationship.bg', at: [0, -180], size: [744, 396] }),
  scroll(
    'mask',
    { at: [0, -180], size: [724, 372], content: 'groups' },
    ...SHEET.map(([text], i) => question(text, i)),
  ),
  sprite('passed=passed', { at: [0, -120], z: 5, active: false }),
  sprite('failed=failed', { at: [0, -120], z: 5, active: false }),
  sprite(
    'btn_push',
    { picture: 'common/answer', at: [0, -424], size: [300, 76], tint: 0xffd75e },
    label('lbl', '交卷 0/13', { at: [0, 4], fontSize: 38, weight: 900 }),
  ),
);
