import { change, type StripOptions } from '../../../common/drag/index.ts';

/** The note goes to whoever has just come. */
const pay = (id: number) =>
  change('tenner', (note) => {
    const one = note.parent?.child('bg')?.child(String(id));
    if (one)
      note
        .tween()
        .to(0.45, { x: one.x + 36, y: one.y - 36, angle: note.angle - 360 }, { ease: 'quadInOut' })
        .start();
  });

/** 方冬梅 has the note: she begins. */
export default {
  initShowNodeList: ['21'],
  waits: true,
  touchMoveOffset: 70,
  runs: Object.fromEntries(Array.from({ length: 11 }, (_, i) => [i + 1, [pay(i + 1)]])),
  closing: [pay(21)],
} satisfies StripOptions;
