/** Twice a day a rocket leaves from the county's station, and everybody brings what can't be had up there. */
import {
  at,
  C,
  cel,
  centred,
  clipTo,
  ellipse,
  fill,
  guest,
  headOf,
  line,
  note,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const rocket = stack(
  cel('M-70,90L-118,190L-52,166zM70,90L118,190L52,166z', C.red),
  cel('M0,-230C70,-170 86,-60 70,170H-70C-86,-60 -70,-170 0,-230z', '#FFF6E3', {
    inside: stack(fill('M-100,-240H100V-126H-100z', '#E0453A'), fill('M-100,110H100V136H-100z', '#4FA3E0')),
  }),
  cel(ellipse(0, -60, 38), '#5A6A8C'),
  fill(ellipse(0, -60, 28), '#BFE9F2'),
  at(words('月球', 34, { colour: '#3D2436' }), 0, 30),
  at(words('末班', 28, { colour: '#E0453A' }), 0, 74),
  cel(roundRect(-34, 168, 68, 26, 6), '#8A84A0'),
);
const quilts = stack(
  [0, 1, 2].map((i) =>
    cel(`M-64,${34 - i * 32}q-14,16 0,30H64q14,-14 0,-30z`, ['#FF8FB0', '#7FB8E0', '#FFCB3D'][i] as string, {
      inside: stack([-40, 0, 40].map((x) => fill(ellipse(x, 50 - i * 32, 7), '#FFFFFF'))),
    }),
  ),
  line('M-20,-34V66M20,-34V66', '#3D2436', 5),
);

export default pictures('f21973', {
  bg: scene(
    place('village', { time: 'evening', things: 'none' }),
    put(
      cel(roundRect(-160, -20, 320, 40, 8), '#FFCB3D', {
        inside: line(
          'M-150,30l40,-60M-100,30l40,-60M-50,30l40,-60M0,30l40,-60M50,30l40,-60M100,30l40,-60',
          '#3D2436',
          12,
        ),
      }),
      560,
      572,
    ),
  ),
  conductor: guest('检票员', {
    sex: 'f',
    hair: 'bun',
    outfit: 'police',
    colour: '#35BDB2',
    wears: ['police'],
    mood: 'calm',
    pose: 'hold',
    holds: [undefined, prop('ticket', 62)],
  }),
  rocket,
  inside: stack(cel(roundRect(-90, -110, 180, 230, 6), '#FFE3B0'), cel(roundRect(-70, 60, 140, 18, 4), '#C98A4E')),
  door: stack(
    cel(roundRect(-90, -110, 180, 230, 6), '#9AA7B8', {
      inside: line('M-90,-80H90M-90,-50H90M-90,-20H90M-90,10H90M-90,40H90M-90,70H90M-90,100H90', '#7A879A', 6),
    }),
    cel(roundRect(-100, -146, 200, 44, 8), '#E0453A'),
    at(words('候车面馆', 30, { colour: '#FFF6E3' }), 0, -124),
  ),
  grip: cel(roundRect(-36, -10, 72, 20, 8), C.yellow),
  lever: stack(line('M0,-4V34', '#3D2436', 15), line('M0,-4V34', '#B9AFC6', 7), cel(ellipse(0, -14, 19), C.red)),
  looksUp: stack(
    fill(ellipse(0, 0, 42), '#FFE9A8'),
    clipTo(
      at(centred(headOf({ wears: ['helmet'], mood: 'doubt', look: 1 })), 0, 6, { scale: 0.52 }),
      ellipse(0, 0, 42),
    ),
    line(ellipse(0, 0, 44), '#3D2436', 9),
  ),
  banner: poster(
    '#F2935C',
    'rays',
    [rocket, 176, 106, { scale: 0.5 }],
    [
      person({
        age: 'old',
        hair: 'crew',
        hairColour: 'white',
        outfit: 'vest',
        mood: 'happy',
        pose: 'up',
        shadow: false,
      }),
      68,
      210,
      { scale: 0.44 },
    ],
    [quilts, 70, 60, { scale: 0.8 }],
  ),
  1: note(['请柬'], { width: 92, height: 64, colour: '#FF8A7A', turn: -6 }),
  2: quilts,
  3: stack(
    line('M-24,30L-36,-52M0,30V-60M24,30L38,-50', '#3D2436', 17),
    line('M-24,30L-36,-52M0,30V-60M24,30L38,-50', '#6DB35A', 9),
    line('M-24,30L-27,10M0,30V10M24,30L28,10', '#FFFFFF', 9),
    cel('M-44,26Q0,14 44,26Q52,54 0,56Q-52,54 -44,26z', '#8A5A3C'),
  ),
  4: stack(
    line('M0,130V-90Q0,-120 34,-120', '#3D2436', 19),
    line('M0,130V-90Q0,-120 34,-120', '#5A8A9C', 9),
    cel('M16,-122H70L60,-90H26z', '#FFF2A8'),
    line('M0,40Q50,60 70,100', '#E0453A', 6),
  ),
  5: prop('globe-showing-asia-australia', 84),
  6: stack(
    cel('M-40,-30C-64,0 -50,50 -30,54H30C50,50 64,0 40,-30z', '#8A5A3C'),
    cel(roundRect(-44, -46, 88, 20, 8), '#C9654A'),
    cel(roundRect(-24, -6, 48, 34, 4), '#E0453A', { line: 4 }),
    at(words('老坛', 18, { colour: '#FFF6E3' }), 0, 11),
  ),
  7: stack(
    at(prop('carrot', 66), -22, 0, { turn: -20 }),
    prop('carrot', 70),
    at(prop('carrot', 66), 22, 2, { turn: 20 }),
  ),
  8: stack(
    cel('M-14,-50H14V-24C34,-10 34,40 26,46H-26C-34,40 -34,-10 -14,-24z', '#D6F3FF'),
    cel(roundRect(-14, -64, 28, 18, 4), '#C98A4E', { line: 4 }),
    line('M-18,4q12,-12 22,0t14,-4M-16,22q12,-10 20,0t12,-2', '#5AA6C9', 5),
  ),
  9: prop('steaming-bowl', 96),
  10: prop('bicycle', 140),
  11: prop('rooster', 92),
  12: stack(
    line('M0,-120V-26', '#3D2436', 4),
    prop('old-key', 60),
    at(note(['关窗'], { width: 62, height: 40, turn: 10 }), 30, 26),
  ),
});
