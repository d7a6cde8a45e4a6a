import { actor, guessScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default guessScene({
  id: -24272,
  level,
  texts,
  things: [
    sprite('chair=chair', { at: spot(330, 652), ownOrigin: true }),
    actor('duanAn', spot(330, 650), { scale: 0.9 }),
    actor('rabbit', spot(640, 560)),
    sprite('second=second', { at: spot(950, 600), active: false }),
    sprite('landed=landed', { at: spot(452, 630), active: false }),
  ],
});
