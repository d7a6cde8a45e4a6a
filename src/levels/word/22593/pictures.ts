/** A classroom at seven in the evening; the chairs are too small and the questions are not. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  type Looks,
  line,
  type Mood,
  note,
  type PersonOptions,
  type PoseName,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  slipper,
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

/** What a child draws beside its question. */
const crayon = (colour: string, ...drawn: (Drawing | false)[]) =>
  stack(
    cel(roundRect(-62, -62, 124, 124, 12), '#FFFFFF', { line: 4 }),
    fill(roundRect(-54, 30, 108, 24, 8), colour),
    drawn,
  );
const potato = stack(
  cel('M-44,6C-48,-34 -10,-40 10,-30C34,-24 36,16 14,26C-6,36 -40,34 -44,6z', '#B98A4E'),
  line('M22,18Q50,26 48,-8', '#B98A4E', 12),
  fill(ellipse(-22, -6, 4, 6) + ellipse(-4, -8, 4, 6), '#3D2436'),
  line('M-22,10Q-12,18 0,8M-26,30V44M0,32V44', '#3D2436', 5),
);
const wellington = cel('M-24,-44H10V6Q40,8 42,34H-24z', '#FFC94D', { inside: line('M-24,-30H10', '#FFF6E3', 7) });
const DESK_MATE: PersonOptions = { sex: 'f', age: 'child', hair: 'bun', outfit: 'school' };
const small = (look: PersonOptions, scale = 0.5) => at(head(look), 0, 0, { scale });

/** On a chair for seven-year-olds. */
const examined = (...moods: readonly (readonly [PoseName, Mood])[]): Looks => ({
  whole: moods.map(([arms, mood]) => ({ pose: 'sit', armsDo: [arms, arms], mood })),
});
const PEN = prop('pencil', 50);

export default pictures('f22593', {
  bg: scene(
    place('classroom.rows', { time: 'evening', things: 'none' }),
    put(
      stack(
        cel(roundRect(-280, -70, 560, 140, 8), '#3F8A6A'),
        at(words('家长考试  不许讲话', 46, { colour: '#FFFFFF' }), 0, 0),
      ),
      430,
      410,
    ),
  ),
  guo: rival(
    'chengGuo',
    { look: -1, mood: 'smug' },
    {
      whole: [
        { pose: 'hips', mood: 'smug' },
        { pose: 'scold', mood: 'angry', holds: [undefined, prop('straight-ruler', 80)] },
        { pose: 'crossed', mood: 'doubt' },
        { pose: 'hold', mood: 'shy' },
      ],
    },
  ),
  mum: rival(
    'yanLi',
    { look: 1, holds: [undefined, PEN] },
    examined(['think', 'doubt'], ['cheeks', 'scared'], ['hips', 'calm'], ['cover', 'shock'], ['hold', 'sick']),
  ),
  nuo: rival(
    'chengNuo',
    { look: -1, holds: [undefined, PEN] },
    examined(['cover', 'scared'], ['hold', 'smug'], ['think', 'doubt'], ['ears', 'shy'], ['shrug', 'shock']),
  ),
  song: rival(
    'teacher',
    { holds: [PEN, undefined] },
    examined(['hold', 'happy'], ['ears', 'shock'], ['think', 'doubt'], ['cheeks', 'cry']),
  ),
  desk: stack(
    line('M-70,6V60M70,6V60', '#8A5A36', 12),
    cel(roundRect(-92, -12, 184, 24, 8), '#E2A45C'),
    cel('M-44,-20H30L40,-10H-52z', '#FFFFFF', { line: 4 }),
  ),
  q1: crayon('#9AD08A', small({ ...LOOKS.chengGuo, mood: 'sick' })),
  q2: crayon('#F2C98A', potato),
  q3: crayon('#BFD8F2', prop('hourglass-done', 84)),
  q4: crayon('#F2B9A8', prop('amphora', 80, { turn: 24 }), line('M-50,46l14,-8M30,44l16,6M-10,50h14', '#D9774A', 8)),
  q5: crayon('#F2E38A', at(small(DESK_MATE, 0.44), 0, -14), at(words('安静', 28), 0, 44)),
  q6: crayon('#A8D0B0', prop('sauropod', 84)),
  q7: crayon('#F2A8B8', small({ ...LOOKS.yanLi, mood: 'angry' })),
  q8: crayon(
    '#C9B8E8',
    cel(roundRect(-48, -22, 96, 26, 8), '#7FB8E0'),
    line('M-44,6V36M44,6V36', '#8A5A36', 8),
    at(slipper(40, '#5A6FA8'), 0, 26),
  ),
  q9: crayon('#F2C98A', note(['60'], { width: 74, height: 84, turn: -6 })),
  q10: crayon('#BFD8F2', small({ ...LOOKS.chengGuo, mood: 'sleep' }, 0.42), prop('ice-cream', 44, { x: 38, y: 30 })),
  q11: crayon('#8FC9F2', wellington, line('M-52,44q12,-12 24,0M30,44q12,-12 24,0', '#3F8FC8', 6)),
  q12: crayon('#8A8FC8', prop('crescent-moon', 70), prop('zzz', 34, { x: 34, y: -34 })),
  q13: crayon('#9AD08A', prop('kite', 84)),
  img_right: stack(line('M-28,2L-8,24L32,-26', '#FFFFFF', 24), line('M-28,2L-8,24L32,-26', '#E0342A', 13)),
  img_error: stack(
    line('M-24,-24L24,24M24,-24L-24,24', '#FFFFFF', 24),
    line('M-24,-24L24,24M24,-24L-24,24', '#E0342A', 13),
  ),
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
