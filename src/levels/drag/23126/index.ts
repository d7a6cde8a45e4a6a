import { change, pause, type StripOptions } from '../../../common/drag/index.ts';

/** The whole pile leans to one side, and back. */
const sway = change('bg', (pile) => {
  pile.tween().by(0.2, { angle: 1.1 }).by(0.4, { angle: -2.2 }).by(0.3, { angle: 1.1 }).start();
});
/** From head to head, and home. */
const stairs = [14, 13, 11, 8, 5, 2, 56];
const walk = change('cat', (cat) => {
  const down = cat.tween();
  for (const id of stairs) {
    const head = cat.parent?.child('bg')?.child(String(id));
    if (head)
      down.to(0.24, { x: head.x + (id === 56 ? 130 : 0), y: head.y + (id === 56 ? -20 : 108) }, { ease: 'quadIn' });
  }
  down.start();
});

/** 鲍奶奶 stands at the bottom already. Nobody has to carry the cat. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['56'],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, [sway]])),
  closing: [walk, pause(1.7)],
} satisfies StripOptions;
