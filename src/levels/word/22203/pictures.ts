/** A door in heavy snow, a row of white scooters, and a rider who reads his own chest. */
import {
  cel,
  enlarged,
  fill,
  head,
  LOOKS,
  line,
  pictures,
  place,
  poster,
  repaired,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const WOOL = '#E8605A';
const stitches = Array.from({ length: 15 }, (_, row) =>
  Array.from({ length: 22 }, (_, i) => `M${i * 40 - 440},${row * 44 - 300}l20,22l20,-22`).join(''),
).join('');
const ribs = (from: number, to: number, top: number, height: number) =>
  Array.from({ length: Math.floor((to - from) / 26) }, (_, i) => `M${from + 14 + i * 26},${top}v${height}`).join('');

/** So large that the whole grid is knitted into it. */
const sweater = stack(
  cel('M-110,-330Q-300,-320 -440,-230V330H440V-230Q300,-320 110,-330Q0,-260 -110,-330z', WOOL, {
    shift: [0, 0],
    inside: stack(
      line(stitches, '#D44B48', 6),
      fill('M-440,286H440V340H-440z', '#C9403F'),
      line(ribs(-440, 440, 286, 50), '#E8605A', 6),
    ),
  }),
  cel('M-122,-352Q0,-280 122,-352L112,-312Q0,-236 -112,-312z', '#C9403F'),
);

export default pictures('f22203', {
  bg: scene(place('street', { size: 'full', weather: 'snow', time: 'evening' })),
  // The sweater hides all of him but his face.
  rider: enlarged(
    repaired(
      'rider',
      { outfit: 'hoodie', colour: WOOL, shadow: false },
      {
        whole: [
          { mood: 'doubt' },
          { mood: 'calm' },
          { mood: 'happy' },
          { mood: 'shy' },
          { mood: 'sad' },
          { mood: 'cry' },
          { mood: 'laugh' },
        ],
      },
    ),
    1.6,
  ),
  sweater,
  banner: poster(
    '#8FB8D9',
    'night',
    [sweater, 151, 214, { scale: 0.42 }],
    [head({ ...LOOKS.rider, mood: 'shy' }), 151, 56, { scale: 0.74 }],
    [words('慢点骑', 46, { colour: '#FFFFFF' }), 151, 146],
  ),
});
