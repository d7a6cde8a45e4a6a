import { change, cutTo, pause, type StripOptions, screenSpot } from '../../../common/drag/index.ts';
import { HEADS } from './staging.ts';

/** The whole pile leans to one side, and back. */
const sway = change('bg', (pile) => {
  pile.tween().by(0.2, { angle: 1.1 }).by(0.4, { angle: -2.2 }).by(0.3, { angle: 1.1 }).start();
});
/** From head to head, like a staircase; he rests on the second one. */
const walk = change('stroller', (cat) => {
  const down = cat.tween();
  for (const [x, y] of [...HEADS].reverse().slice(0, 3)) {
    const [left, up] = screenSpot(x, y);
    down.to(0.34, { x: left, y: up }, { ease: 'quadIn' }).delay(0.12);
  }
  down.start();
});

/** 鲍奶奶 stands at the bottom already. Nobody has to carry the cat. */
export default {
  initShowNodeList: ['56'],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, [sway]])),
  closing: [cutTo('stairs'), walk, pause(1.4)],
} satisfies StripOptions;
