import { change, cutTo, effect, hide, pause, type StripOptions } from '../../../common/drag/index.ts';

/** The note goes to whoever has just come. */
const pay = (id: number, [dx, dy]: readonly [number, number] = [-30, -6]) =>
  change('tenner', (note) => {
    const one = note.parent?.child('bg')?.child(String(id));
    if (one)
      note
        .tween()
        .to(0.45, { x: one.x + dx, y: one.y + dy, angle: note.angle - 360 }, { ease: 'quadInOut' })
        .start();
  });

/** 方冬梅 has found the note: she begins, and in the end has a close look at it. The boy gathers his things for the front row. */
export default {
  initShowNodeList: ['21'],
  // They have come to be paid, and hold on to whoever stood there first.
  sits: { 1: [10], 3: [7], 8: [4], 9: [5], 11: [2] },
  waits: true,
  touchMoveOffset: 40,
  runs: Object.fromEntries(
    Array.from({ length: 11 }, (_, i) => [i + 1, i > 3 && i < 7 ? [pay(i + 1), hide('spilt', 0.2)] : [pay(i + 1)]]),
  ),
  closing: [pay(21, [-114, 200]), pause(0.6), effect('kidsYay'), cutTo('party')],
} satisfies StripOptions;
