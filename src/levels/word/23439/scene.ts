import { actor, lastScene, on, screenSpot, spot, sprite, standing, swapScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What somebody carries: on whom, where, and whether they are the first to be served. */
const CARRIED = [
  ['boy', 'hair'],
  ['pupil', 'rightHand'],
  ['clerk', 'rightHand'],
  ['boy', 'rightHand'],
  ['sleepless', 'leftHand'],
  ['clerk', 'leftHand'],
  ['sleepless', 'hair'],
  ['wet', 'rightHand'],
  ['pupil', 'leftHand'],
  ['sailor', 'rightHand'],
  ['late', 'rightHand'],
  ['late', 'leftHand'],
  ['cook', 'rightHand'],
  ['cook', 'hair'],
  ['regular', 'hair'],
] as const;
const later = { active: false };

export default swapScene({
  id: -23439,
  level,
  texts,
  gallery: [
    actor('waits', spot(772, 356), { scale: 0.5 }),
    actor('wet', spot(590, 400), { scale: 0.7 }),
    actor('sleepless', spot(906, 590), { scale: 0.94 }),
    actor('teacher', spot(392, 560), { scale: 0.92 }),
    actor('boy', spot(286, 750), { scale: 1.12 }),
    actor('pupil', spot(528, 760), { scale: 1.04 }),
    actor('clerk', spot(764, 780), { scale: 1.1 }),
    actor('sailor', spot(842, 390), { scale: 0.74, ...later }),
    actor('cook', spot(476, 640), { scale: 1, ...later }),
    actor('late', spot(280, 740), { scale: 1.04, ...later }),
    actor('regular', spot(680, 780), { scale: 1.16, ...later }),
    actor('meng', spot(84, 780), { scale: 1.2 }),
    ...CARRIED.map(([who, where], i) =>
      sprite(`worry${i + 1}=worry${i + 1}`, { at: on(who, where), ownOrigin: true, active: i < 9 }),
    ),
    standing('counter', spot(500, 668)),
    ...level.names.map((_, i) =>
      standing(`cup=cup${i + 1}`, spot(186 + i * 56, 654 + (i % 2) * 10), { scale: 1.3, active: false }),
    ),
  ],
  above: [
    lastScene(
      'again',
      actor('she', screenSpot(348, 1272), { scale: 1.36 }),
      actor('he', screenSpot(652, 1272), { scale: 1.36 }),
      standing('stall', screenSpot(0, 0)),
    ),
  ],
});
