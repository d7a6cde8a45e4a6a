import { sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Half its width; and the heights of four rows, whose names have room above the tray. */
const [OUT, IN] = [276, 92];
const [TOP, HIGH, LOW, FOOT] = [262, 94, -74, -238] as const;

export default stripScene({
  id: -22633,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 300] }), sprite('ring=ring')],
  frame: 'nobody',
  front: [sprite('tenner=tenner', { at: [36 - OUT, TOP - 36] })],
  clues: [-44, 44],
  cluesGo: true,
  spots: {
    21: [-OUT, TOP],
    1: [-IN, TOP],
    2: [IN, TOP],
    3: [OUT, TOP],
    4: [OUT, HIGH],
    5: [OUT, LOW],
    6: [OUT, FOOT],
    7: [IN, FOOT],
    8: [-IN, FOOT],
    9: [-OUT, FOOT],
    10: [-OUT, LOW],
    11: [-OUT, HIGH],
  },
});
