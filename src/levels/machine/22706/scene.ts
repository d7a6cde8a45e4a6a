import { actor, radicalScene, sprite } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

export default radicalScene({
  id: -22706,
  level,
  texts,
  spelling: SPELLING,
  orderRandom: true,
  people: [
    sprite('pole=pole', { at: [-322, -262] }),
    actor('aunt', [-252, -428], { scale: 0.56 }),
    actor('pig', [284, -322]),
    sprite('finale=finale', { at: [0, -150], ownOrigin: true, active: false }),
  ],
});
