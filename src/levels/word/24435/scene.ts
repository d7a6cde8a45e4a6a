import { duelScene, label, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24435,
  level,
  texts,
  people: { boy: { at: spot(300, 690) }, guard: { at: spot(700, 690) } },
  front: [
    ...[410, 186, 476].map((x, i) => sprite(`dog=dog${i + 1}`, { at: spot(x, 712), ownOrigin: true, active: false })),
    sprite('snow=snow', { at: spot(700, 500), active: false }),
    sprite('bowls=bowls', { at: spot(500, 690), active: false }),
    // Nobody has to remember anything while the task is still being read.
    sprite(
      'startArea',
      { picture: 'common/ink', size: [1000, 780], opacity: 225 },
      label('start', '点击屏幕开始', { fontSize: 52, weight: 900, colour: '#FFF6E3', inner: true }),
    ),
  ],
});
