/** A classroom at seven in the evening; the chairs are too small and the questions are not. */
import {
  at,
  fill,
  head,
  LOOKS,
  line,
  note,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/** What the small teacher presses onto the sheet. */
const stamp = (text: string, colour: string) =>
  at(
    stack(
      fill(roundRect(-150, -80, 300, 160, 34), '#FFFFFF', { opacity: 0.85 }),
      line(roundRect(-138, -68, 276, 136, 26), colour, 12),
      words(text, 84, { colour }),
    ),
    0,
    0,
    { turn: -12 },
  );

export default pictures('f22593', {
  bg: scene(place('classroom.rows', { size: 'full', time: 'evening' })),
  passed: stamp('满分', '#E0342A'),
  failed: stamp('差一点', '#3F6FC8'),
  banner: poster(
    '#7FB069',
    'dots',
    [note(['考试'], { width: 110, height: 130, turn: -6 }), 76, 96],
    [head({ ...LOOKS.yanLi, mood: 'scared' }), 200, 98, { scale: 1.02 }],
    [prop('pencil', 80), 262, 130],
  ),
});
