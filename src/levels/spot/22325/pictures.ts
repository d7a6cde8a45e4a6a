/** Nine square metres on the night of the lanterns, and the only window in town with a view of the fireworks. */
import {
  airConditioner,
  at,
  boxBed,
  bust,
  C,
  card,
  cel,
  centred,
  clipTo,
  crowd,
  door,
  ellipse,
  fill,
  framed,
  line,
  live,
  onFeet,
  type PersonOptions,
  path,
  person,
  pictures,
  pile,
  pillow,
  place,
  prop,
  put,
  roundRect,
  rug,
  scene,
  stack,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

const people = crowd(24, 7);
const face = (i: number, scale: number, more: PersonOptions = {}) =>
  at(bust({ ...people[i % people.length], ...more }, 60), 0, 46 * scale, { scale });
const bus = stack(
  cel(roundRect(-150, -64, 300, 108, 18), '#F2B44C', { inside: line('M-150,22H150', '#E0453A', 9) }),
  [-112, -62, -12, 38, 88].map((x) =>
    stack(
      cel(roundRect(x - 21, -48, 42, 46, 6), '#BFE8F5', { line: 3.5 }),
      at(face(Math.abs(x), 0.28, { mood: 'happy' }), x, -12),
    ),
  ),
  cel(ellipse(-92, 46, 18), '#3D2436', { line: 4 }),
  cel(ellipse(92, 46, 18), '#3D2436', { line: 4 }),
);
const cleaner = (i: number, hair: string) =>
  at(
    bust(
      {
        ...people[i],
        hairColour: hair,
        as: 'cleaner',
        pose: 'wave',
        mood: 'happy',
        holds: [undefined, prop('sponge', 50)],
      },
      84,
    ),
    0,
    60,
    { scale: 0.62 },
  );
const opening = fill(roundRect(-140, -38, 280, 66, 5), '#4A2B3B');
const panel = cel(roundRect(-176, -36, 352, 68, 5), '#C98A4E', {
  inside: line('M-60,-34V30M58,-34V30M-20,0h20', '#8A5236', 4),
});
const vest = stack(
  cel('M-26,-26L-10,-30L0,-16L10,-30L26,-26L24,28H-24z', '#5CC94C', {
    line: 4,
    inside: line('M-24,4H24M0,-14V28', '#FFF2A8', 5),
  }),
);
const inspector = at(person({ animal: 'cat', as: 'conductor', pose: 'hips', age: 'child', shadow: false }), 0, 62, {
  scale: 0.5,
});
const firemen = stack(
  line('M0,-210V90', '#3D2436', 20),
  line('M0,-210V90', '#C9D3E2', 12),
  Array.from({ length: 10 }, (_, i) =>
    at(
      face(i + 3, 0.3, { wears: ['helmet'], as: 'firefighter', mood: i % 3 ? 'happy' : 'shock' }),
      i % 2 ? 26 : -26,
      66 - i * 28,
    ),
  ),
);
const closet = (open: boolean) =>
  open
    ? stack(
        centred(wardrobe({ width: 160, height: 330, colour: '#9FB58F' })),
        fill(roundRect(-66, -146, 132, 276, 6), '#3D2F45'),
        [0, 1, 2, 3, 4].map((i) =>
          at(
            face(i + 5, 0.52, { mood: (['shy', 'happy', 'shock', 'wink', 'calm'] as const)[i] }),
            i % 2 ? 26 : -24,
            104 - i * 52,
          ),
        ),
      )
    : centred(wardrobe({ width: 160, height: 330, colour: '#9FB58F' }));
const wc = stack(
  fill(roundRect(-70, -146, 140, 292, 4), '#BFE6E2'),
  line(roundRect(-70, -146, 140, 292, 4), '#3D2436', 5),
);
const queue = stack(
  wc,
  clipTo(
    pile((i) => face(i + 2, 0.5, { mood: i === 4 ? 'sick' : 'calm' }), [3, 3, 3, 4], 42, 66),
    roundRect(-70, -146, 140, 292, 4),
  ),
);
const tickets = stack(
  [14, 9, 4, 0].map((d, i) =>
    at(cel(roundRect(-44, -28, 88, 56, 5), ['#F7C64A', '#FFE08A'][i % 2] ?? C.yellow, { line: 4 }), d, d),
  ),
  at(words('站票', 24, { colour: '#8A4A12' }), 0, -4),
  at(words('×50', 17, { colour: '#8A4A12' }), 0, 16),
);
const label2 = stack(
  cel(roundRect(-30, -34, 60, 68, 5), '#FFFFFF', { line: 4 }),
  fill('M-22,-22h44v12h-44z', '#5CC94C'),
  at(words('2级', 19, { colour: '#3D2436' }), 0, 8),
);
const family = stack(
  cel(roundRect(-130, -190, 260, 380, 34), '#4A3A5C', { line: 6 }),
  fill(roundRect(-114, -168, 228, 336, 18), '#FFE3B8'),
  clipTo(
    at(
      pile((i) => face(i, 0.52, { mood: i % 2 ? 'laugh' : 'happy' }), [4, 4, 4, 4, 3], 54, 60),
      0,
      20,
    ),
    roundRect(-114, -168, 228, 336, 18),
  ),
);
const sandals = stack([-30, 30].map((x, _i) => stack(cel(ellipse(x, 14, 34, 13), '#4FB3F0', { line: 4 }))));
const rocket = (x: number, y: number, r: number, colour: string) =>
  stack(
    Array.from({ length: 16 }, (_, i) => {
      const [dx, dy] = [Math.cos((i * Math.PI) / 8), Math.sin((i * Math.PI) / 8)];
      const far = i % 2 ? r : r * 0.72;
      return stack(
        line(path`M${x + dx * r * 0.24},${y + dy * r * 0.24}L${x + dx * far},${y + dy * far}`, colour, r / 13),
        fill(ellipse(x + dx * (far + r * 0.14), y + dy * (far + r * 0.14), r / 16), '#FFFFFF'),
      );
    }),
  );
/** The lamp is out, and everybody has found a place, but one. */
const show = stack(
  fill('M-500,-390h1000v780h-1000z', '#3A2F5C'),
  fill(roundRect(-380, -330, 760, 470, 10), '#1F1F5C'),
  rocket(-210, -170, 118, '#FF86AE'),
  rocket(60, -120, 168, '#FFCB3D'),
  rocket(280, -210, 96, '#7FE0D2'),
  line(roundRect(-380, -330, 760, 470, 10), '#3D2436', 30),
  line(roundRect(-380, -330, 760, 470, 10), '#FFF6E3', 19),
  cel(roundRect(-420, 130, 840, 26, 8), '#FFF6E3'),
  [0, 1, 2].flatMap((row) =>
    Array.from({ length: 10 - row }, (_, i) => i - (9 - row) / 2)
      .filter((x) => row < 2 || Math.abs(x) > 1)
      .map((x, i) =>
        at(person({ ...people[(row * 9 + i) % people.length], back: true }), x * 92, 290 + row * 84, { scale: 0.74 }),
      ),
  ),
);

export default pictures('f22325', {
  end: framed(show, -500, -390, 1000, 780),
  bg: scene(
    place('oneRoom.room', {
      time: 'night',
      without: ['window', 'wardrobe', 'bath', 'fridge', 'table', 'stool', 'board', 'bed'],
    }),
    put(boxBed({ width: 366, colour: '#6FB9F2' }), 390, 588),
    put(fill(roundRect(-176, -36, 352, 68, 5), '#4A2B3B'), 396, 553),
    put(airConditioner(), 650, 130),
    put(wc, 930, 356),
  ),
  night: stack(
    fill('M-150,-110h300v220h-300z', '#2F2F7A'),
    fill(ellipse(-100, -70, 3) + ellipse(-20, -88, 2.5) + ellipse(60, -60, 3) + ellipse(110, -90, 2.5), '#FFFFFF'),
    fill('M-150,50h300v60h-300z', '#4A4A96'),
    prop('full-moon', 46, { x: 84, y: -56 }),
  ),
  frame: stack(
    line(roundRect(-134, -100, 268, 200, 8), '#3D2436', 22),
    line(roundRect(-134, -100, 268, 200, 8), '#FFF6E3', 13),
    line('M0,-98V98', '#3D2436', 14),
    line('M0,-98V98', '#FFF6E3', 7),
    cel(roundRect(-158, 98, 316, 18, 6), '#FFF6E3'),
  ),
  bus,
  curtain: cel(
    'M-140,-106H140Q132,0 142,110Q104,120 72,108Q36,120 0,108Q-36,120 -72,108Q-104,120 -142,110Q-132,0 -140,-106z',
    '#FF9A6B',
    {
      inside: line(
        'M-84,-106Q-76,0 -86,106M-30,-106Q-22,0 -32,106M26,-106Q34,0 24,106M80,-106Q88,0 78,106',
        '#D9683F',
        4,
      ),
    },
  ),
  panel,
  pillow: pillow(112, '#FFF6E3'),
  vest,
  cat1: onFeet(prop('cat', 84)),
  cat2: onFeet(prop('black-cat', 84)),
  rug: at(rug({ width: 270, height: 66, colour: '#9B78F0' }), 0, 0),
  lid: cel(ellipse(0, 0, 62, 22), '#8FA3C4', { inside: line('M-40,-6H40M-44,6H44', '#5E70AC', 5) }),
  pit: stack(cel(ellipse(0, 0, 62, 22), '#3D2436')),
  shutCloset: closet(false),
  openCloset: closet(true),
  mobile: prop('mobile-phone', 50),
  family,
  shutDoor: centred(door({ width: 146, height: 292, colour: '#8FC3CF', glass: true })),
  ajarDoor: stack(
    wc,
    at(face(6, 0.6, { mood: 'shock' }), 40, 0),
    centred(door({ width: 100, height: 292, colour: '#8FC3CF', glass: true })),
  ),
  host: live('rider', { mood: 'happy', pose: 'give' }),
  rider: live('rider', { mood: 'shy', pose: 'shrug', look: 1 }),
  landlady: live('landlady', { mood: 'doubt', pose: 'hold', look: -1, holds: [prop('clipboard', 60), undefined] }),
  36: queue,
  37: cleaner(2, '#43304A'),
  38: cleaner(9, '#A85A36'),
  39: bus,
  41: stack(
    opening,
    [-104, -52, 0, 52, 104].map((x, i) => at(face(i + 11, 0.42, { mood: i === 2 ? 'sleep' : 'happy' }), x, 2)),
  ),
  42: stack(label2, at(face(14, 0.4), -40, 6), at(face(15, 0.4), 40, 6)),
  43: inspector,
  44: inspector,
  45: firemen,
  46: closet(true),
  47: tickets,
  48: at(family, 0, 0, { scale: 0.4 }),
  49: stack(
    sandals,
    [-30, 30].map((x, i) =>
      at(
        person({
          ...people[i],
          age: 'toddler',
          sex: i ? 'f' : 'm',
          hair: i ? 'twin' : 'spiky',
          mood: 'happy',
          shadow: false,
        }),
        x,
        16,
        { scale: 0.3 },
      ),
    ),
  ),
  label2,
  sandals,
  banner: card.gap(
    '#8FC3CF',
    [96, 206],
    [
      '#FFD98A',
      [
        pile(
          (i) => face(i + 1, 0.74, { mood: (['shock', 'happy', 'wink', 'shy'] as const)[i % 4] }),
          [2, 2, 2],
          62,
          64,
        ),
        151,
        96,
      ],
    ],
  ),
});
