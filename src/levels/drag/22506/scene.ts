import { lastPicture, rankScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const place = (x: number, y: number) => ({
  at: [x, y] as const,
  size: [348, 220] as const,
  seats: [x, y - 42] as const,
});

export default rankScene({
  over: [lastPicture('teacher')],
  vacant: 'nobody',
  placed: 'done',
  id: -22506,
  level,
  texts,
  size: [104, 117],
  places: {
    1: place(-182, 232),
    2: place(182, 232),
    3: place(-182, 2),
    4: place(182, 2),
    5: place(-182, -228),
    6: place(182, -228),
  },
});
