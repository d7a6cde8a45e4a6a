/** Replies of a duel that are too many to stand there at once: a list to scroll. */
import { Button } from '../../engine/parts/Button.ts';
import { Mask } from '../../engine/parts/Mask.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { has, label, node, type Prefab, ref, sprite, type XY } from '../../engine/scene/prefab.ts';

/** Room for a reply of a list: the last one that fits is cut, so that one sees that there are more. */
export const ROW = 78;
/** From the middle of one of two columns to the next. */
const PITCH = 355;

/** Short replies stand in two columns. */
export function replyList(count: number, columns: 1 | 2): Prefab[] {
  const size: XY = [columns > 1 ? PITCH - 6 : 704, ROW - 6];
  const placeOf = (i: number): XY => [
    columns > 1 ? ((i % 2) - 0.5) * PITCH : 0,
    -ROW * (Math.floor(i / columns) + 0.5),
  ];
  return [
    sprite('places', { picture: 'common/slot-empty', at: [0, -312], size: [732, 296], inner: true }),
    node(
      'answerScrollView',
      { at: [0, -312], size: [716, 276], z: 30 },
      [has(Mask, { radius: 16 }), has(ScrollView, { content: ref('chooseLayer') })],
      node(
        'chooseLayer',
        { active: false, size: [716, ROW * Math.ceil(count / columns)], anchor: [0.5, 1] },
        ...Array.from({ length: count }, (_, i) =>
          sprite(
            'choose',
            { picture: 'common/answer', at: placeOf(i), size, inner: true },
            [has(Button, { leastTouch: size[1] })],
            label('lbl', '', { at: [0, 3], size: [size[0] - 44, 52], fontSize: 36 }),
          ),
        ),
      ),
    ),
  ];
}
