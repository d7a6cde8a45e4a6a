/** A phone that glows on the back seat of the night bus: fourteen missed calls, and not one name. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  gavel,
  gradient,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  person,
  pictures,
  place,
  portrait,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  washboard,
  words,
} from '../../../../kit/index.ts';

const NOTES = [
  '别接',
  '接了就得吃',
  '三秒内接',
  '接着聊电扇',
  '月底才响',
  '还隔一条河',
  '没事准有事',
  '他没丢东西',
  '借我西装的',
  '先站直再接',
  '挑刺送水果',
  '裁判',
  '要零花钱',
  '先认错',
];
const call = (text: string, i: number) => {
  const [x, y] = [(i < 7 ? -0.5 : 0.5) * 318, ((i % 7) - 3) * 91];
  return at(
    stack(
      fill(roundRect(-150, -43, 300, 86, 18), i % 2 ? '#FFFFFF' : '#EAF2FF'),
      at(words(text, 33, { width: 190 }), 42, 2),
    ),
    x,
    y,
  );
};
const screen = stack(
  cel(roundRect(-345, -372, 690, 744, 60), '#2B2357', { line: 6 }),
  fill(roundRect(-328, -352, 656, 704, 40), gradient(['#8FB8FF', '#C7B4FF'])),
  NOTES.map(call),
  // He holds it with both hands, and well away from himself.
  [-1, 1].map((side) =>
    at(
      cel('M-26,90V-20Q-24,-56 4,-56T32,-20V90z', '#FBCBA6', {
        line: 6,
        inside: cel('M-12,-18Q-10,-42 4,-42T20,-18V-8H-12z', '#FFE3D0', { line: 3 }),
      }),
      side * 356,
      150,
      { turn: side * -34 },
    ),
  ),
);
/** What he needs for whoever calls, in the order of the notes. */
const NEEDS = [
  'no-entry',
  'bowl-with-spoon',
  'stopwatch',
  'battery',
  'money-with-wings',
  'motor-scooter',
  'stethoscope',
  'magnifying-glass-tilted-left',
  'necktie',
  'straight-ruler',
  'red-apple',
  'balance-scale',
  'coin',
  'folded-hands',
] as const;
/** Who calls, as the other one has saved it; 270 × 470. */
const handset = (name: string, colour: string, ...picture: Drawing[]) =>
  stack(
    cel(roundRect(-135, -235, 270, 470, 36), '#2B2357'),
    clipTo(stack(fill(roundRect(-119, -215, 238, 430, 22), colour), picture), roundRect(-119, -215, 238, 430, 22)),
    at(words(name, 58), 0, -158),
    cel(ellipse(-56, 166, 32), '#FF5C6A', { line: 5 }),
    cel(ellipse(56, 166, 32), '#5CC94C', { line: 5 }),
  );
const bus = scene(place('bus.back', { size: 'full', time: 'night', weather: 'rain' }));

export default pictures('f22910', {
  wall: framed(stack(at(bus, 0, 300), at(screen, 0, 17)), -500, -420, 1000, 840),
  /** Her telephone: who has been calling all the time, and his name there. */
  ...Object.fromEntries(
    Array.from({ length: 14 }, (_, i) => [
      `clue${i + 1}`,
      stack(cel(ellipse(0, 0, 18), C.red, { line: 3.5 }), words('1', 24, { colour: '#FFFFFF' })),
    ]),
  ),

  ...Object.fromEntries(
    NEEDS.map((thing, i) => [
      `back${i + 1}`,
      stack(
        fill(ellipse(0, 0, 40), '#D9D4F2'),
        line(ellipse(0, 0, 40), '#6B6490', 4, { dash: '9 7' }),
        prop(thing, 60),
      ),
    ]),
  ),
  /** The last row of the night bus, seen over the seats before it. */
  lap: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#2B2357', '#4A3F78'])),
    cel(roundRect(150, 380, 780, 330, 40), '#6B6490', {
      inside: stack(
        fill(roundRect(176, 404, 728, 282, 24), '#1A1E48'),
        Array.from({ length: 26 }, (_, i) =>
          fill(
            ellipse(190 + ((i * 271) % 700), 420 + ((i * i * 37 + i * 11) % 250), 7 + (i % 4) * 5),
            ['#FFCB3D', '#FF86AE', '#8FD8F5'][i % 3] ?? '#FFFFFF',
            { opacity: 0.35 },
          ),
        ),
      ),
    }),
    fill('M0,790Q500,730 1000,790V1750H0z', '#3F6FA8'),
    line('M0,790Q500,730 1000,790', INK, 7),
  ),
  he: live('chengNuo', {
    mood: 'shock',
    look: 1,
    tilt: 8,
    shows: at(
      handset(
        '先认错',
        '#FFD3DC',
        at(
          person({
            ...LOOKS.xuKe,
            mood: 'angry',
            shadow: false,
            armsDo: ['hips', 'up'],
            holds: [undefined, gavel(110)],
          }),
          0,
          222,
          { scale: 0.8 },
        ),
      ),
      0,
      0,
      { scale: 0.46 },
    ),
  }),
  she: live('xuKe', {
    mood: 'smug',
    look: -1,
    tilt: -8,
    shows: at(
      handset(
        '已原谅',
        '#CFF3E0',
        at(washboard(130), 0, 96),
        at(person({ ...LOOKS.chengNuo, mood: 'shy', pose: 'kneel', shadow: false }), 0, 92, { scale: 0.62 }),
        line(ellipse(0, -108, 46, 13), '#FFCB3D', 11),
      ),
      0,
      0,
      { scale: 0.46 },
    ),
  }),
  /** The seats of the row before them. */
  row: cel(roundRect(-520, 0, 1040, 300, 34), '#35588C', { line: 7, inside: line('M0,0V300', '#27436E', 9) }),
  ...Object.fromEntries(
    (
      [
        'boss',
        'grandma',
        'yanLi',
        'grandpa',
        'landlady',
        'rider',
        'doctor',
        'duanAn',
        'jiaHao',
        'teacher',
        'heManyi',
        'zhongLi',
        'chengGuo',
        'xuKe',
      ] as const
    ).map((who, i) => [
      i + 1,
      portrait({
        ...LOOKS[who],
        mood: (
          [
            'talk',
            'happy',
            'angry',
            'smug',
            'calm',
            'laugh',
            'calm',
            'doubt',
            'smug',
            'happy',
            'smug',
            'wink',
            'laugh',
            'doubt',
          ] as const
        )[i],
      }),
    ]),
  ),
  banner: poster('#2B2357', 'night', [
    stack(
      cel(roundRect(-62, -112, 124, 224, 20), '#3D2436'),
      fill(roundRect(-52, -98, 104, 196, 12), '#8FB8FF'),
      at(words('别接', 44, { colour: '#FFFFFF', line: 6 }), 0, -20),
      at(stack(fill(ellipse(0, 0, 20), C.green), prop('telephone-receiver', 24, { line: 0 })), 26, 50),
      at(fill(ellipse(0, 0, 20), C.red), -26, 50),
    ),
    151,
    112,
    { turn: 8 },
  ]),
});
