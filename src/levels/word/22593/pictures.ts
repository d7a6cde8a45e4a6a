/** A classroom at seven in the evening; the chairs are too small and the questions are not. */
import { head, LOOKS, note, pictures, place, poster, prop, scene } from '../../../../kit/index.ts';

export default pictures('f22593', {
  bg: scene(place('classroom.rows', { size: 'full', time: 'evening' })),
  banner: poster(
    '#7FB069',
    'dots',
    [note(['考试'], { width: 110, height: 130, turn: -6 }), 76, 96],
    [head({ ...LOOKS.yanLi, mood: 'scared' }), 200, 98, { scale: 1.02 }],
    [prop('pencil', 80), 262, 130],
  ),
});
