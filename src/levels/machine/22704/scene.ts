import { actor, lastPicture, radicalScene } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

export default radicalScene({
  id: -22704,
  level,
  texts,
  spelling: SPELLING,
  sheet: 'door',
  colours: ['#9184CE', '#FFE58F'],
  people: [
    actor('nuo', [-288, -428], { scale: 0.64 }),
    actor('ghost', [280, -420], { scale: 0.6 }),
    lastPicture('home', 44),
  ],
});
