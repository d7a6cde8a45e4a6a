/** A phone that glows on the back seat of the night bus: fourteen missed calls, and not one name. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  framed,
  gradient,
  LOOKS,
  line,
  pictures,
  place,
  portrait,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const NOTES = [
  '别接',
  '接了就得吃',
  '三秒内接',
  '接着聊电扇',
  '月底才响',
  '还隔一条河',
  '说没事就有事',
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
  hers: stack(
    cel(roundRect(-270, -92, 540, 184, 30), '#FFF0F5', { line: 6 }),
    at(portrait({ ...LOOKS.chengNuo, mood: 'shock' }), -184, 12),
    at(words('已原谅', 68, { colour: '#E36AA0' }), 60, 6),
    prop('red-heart', 46, { x: 232, y: -78, turn: 14 }),
  ),
  frame: stack(
    fill(ellipse(0, 0, 38), '#B9B4D6'),
    line(ellipse(0, 0, 38), '#6B6490', 4, { dash: '9 7' }),
    at(words('？', 40, { colour: '#FFFFFF' }), 0, 14),
  ),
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
