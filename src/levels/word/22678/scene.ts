import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const bowls = Array.from({ length: 9 }, (_, i) =>
  sprite(`bowl=bowl${i + 1}`, { at: spot(512 + (i % 2) * 62, 588 - Math.floor(i / 2) * 24), active: false }),
);

export default duelScene({
  id: -22678,
  level,
  texts,
  people: { girl: { at: spot(256, 706), tall: 370 }, mon: { at: spot(740, 706), tall: 380, scale: 0.92 } },
  front: [
    sprite('table=table', { at: spot(500, 716), ownOrigin: true }),
    ...bowls,
    sprite('spoon=spoon', { active: false }),
  ],
});
