import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Nine prints in the wet cement, shoes and paws, from near to far. */
const PRINTS = [
  [380, 716, 0.9, 'shoe'],
  [600, 712, 0.9, 'print'],
  [430, 674, 0.81, 'shoe'],
  [566, 664, 0.78, 'print'],
  [400, 632, 0.72, 'shoe'],
  [590, 612, 0.66, 'print'],
  [450, 588, 0.63, 'shoe'],
  [560, 562, 0.54, 'print'],
  [420, 545, 0.54, 'shoe'],
] as const;
/** Where the quarrel itself leaves new ones. */
const FRESH = [
  [340, 690],
  [660, 690],
  [350, 620],
  [650, 620],
  [500, 690],
  [380, 570],
  [620, 570],
  [470, 700],
  [540, 580],
] as const;

export default duelScene({
  id: -23685,
  level,
  texts,
  things: [
    // He has been sitting on it all the time.
    sprite('print=sat', { at: spot(500, 634), scale: 0.9 }),
    ...PRINTS.map(([x, y, scale, picture], i) => sprite(`${picture}=print${i + 1}`, { at: spot(x, y), scale })),
    ...FRESH.map(([x, y], i) =>
      sprite(`shoe=fresh${i + 1}`, { at: spot(x, y), scale: y / 780, angle: 60 - i * 35, active: false }),
    ),
  ],
  people: {
    panguan: { at: spot(500, 640), tall: 170 },
    nan: { at: spot(264, 706) },
    nv: { at: spot(736, 706) },
  },
  front: [
    sprite('mark=nan_pa', { at: spot(266, 386), angle: -14, active: false }),
    sprite('mark=nv_pa', { at: spot(740, 392), angle: 14, active: false }),
    sprite('paw=paw', { active: false }),
  ],
});
