/** The gate of the zoo on lovers' evening: nothing may come in twos. */
import {
  at,
  bust,
  C,
  card,
  cel,
  changing,
  clipTo,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  onFeet,
  type PersonOptions,
  path,
  pictures,
  place,
  polygon,
  prop,
  rollingPin,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const heartless: PersonOptions = { outfit: 'checked', hair: 'fringe', mood: 'cry' };
const pot = (isDouble: boolean) =>
  stack(
    cel(roundRect(-78, -10, 22, 14, 5), '#5A5470'),
    cel(roundRect(56, -10, 22, 14, 5), '#5A5470'),
    cel('M-62,-12H62L50,38H-50z', '#B9BFD2'),
    cel(ellipse(0, -12, 62, 22), isDouble ? '#E8453A' : '#FFF3D0'),
    isDouble
      ? [
          fill('M0,-34C34,-34 62,-26 62,-12S34,10 0,10Q26,0 0,-12Q-26,-24 0,-34z', '#FFF3D0'),
          prop('hot-pepper', 26, { x: -26, y: -12, line: 2 }),
        ]
      : prop('seedling', 24, { y: -12, line: 2 }),
  );
const bars = (count: number) =>
  stack(
    Array.from({ length: count }, (_, i) => {
      const [x, y] = [i * 34, -i * 20];
      return stack(
        line(path`M${-70 + x},${y}v-118M${70 + x},${y}v-118`, INK, 15),
        line(path`M${-70 + x},${y}v-118M${70 + x},${y}v-118`, '#9FB0C8', 7),
        line(path`M${-92 + x},${y - 118}H${92 + x}`, INK, 17),
        line(path`M${-92 + x},${y - 118}H${92 + x}`, '#E0904A', 9),
      );
    }),
  );
const wheel = (x: number) =>
  stack(
    line(ellipse(x, -34, 32), INK, 13),
    line(ellipse(x, -34, 32), '#8E9BBE', 4),
    line(path`M${x - 30},-34h60M${x},-64v60`, '#8E9BBE', 2.5),
  );
const tandem = stack(
  wheel(-92),
  wheel(92),
  line('M-92,-34L-56,-92L0,-34L56,-92L92,-34M-56,-92H56M-56,-92L-66,-112M0,-34L0,-104M56,-92L70,-122h20', INK, 15),
  line('M-92,-34L-56,-92L0,-34L56,-92L92,-34M-56,-92H56M-56,-92L-66,-112M0,-34L0,-104M56,-92L70,-122h20', C.red, 7),
  cel(roundRect(-84, -122, 38, 13, 6), '#4A4763'),
  cel(roundRect(-20, -114, 38, 13, 6), '#4A4763'),
);
const unicycle = stack(
  wheel(0),
  line('M0,-34V-110', INK, 15),
  line('M0,-34V-110', C.red, 7),
  cel(roundRect(-22, -122, 44, 14, 7), '#4A4763'),
);
const riders = (y: number, mood: 'happy' | 'shock') =>
  [-84, -28, 28, 84].map((x, i) =>
    at(
      bust(
        {
          sex: i % 2 ? 'f' : 'm',
          hair: (['short', 'long', 'bald', 'bun'] as const)[i],
          mood,
          colour: [C.blue, C.pink, C.green, C.yellow][i],
        },
        24,
      ),
      x,
      y,
      { scale: 0.3 },
    ),
  );
const bus = (isDouble: boolean) =>
  stack(
    !isDouble && riders(-74, 'shock'),
    cel(roundRect(-130, isDouble ? -164 : -84, 260, isDouble ? 150 : 70, 16), '#D8404F'),
    isDouble && [
      cel(roundRect(-116, -150, 232, 46, 8), '#CFF3FF', { line: 3 }),
      clipTo(stack(riders(-100, 'happy')), roundRect(-114, -148, 228, 43, 8)),
    ],
    cel(roundRect(-116, -72, 180, 34, 7), '#CFF3FF', { line: 3 }),
    cel(roundRect(76, -72, 38, 54, 6), '#CFF3FF', { line: 3 }),
    [-74, 74].map((x) => stack(cel(ellipse(x, -14, 25), '#4A4763'), cel(ellipse(x, -14, 10), '#C9D3E2', { line: 3 }))),
    !isDouble &&
      line('M-130,-84l18,-8l14,10l18,-10l16,8l20,-8l16,10l20,-10l18,8l20,-8l18,10l22,-8l18,8l20,-8l12,8', INK, 5),
  );
const lens = (x: number) =>
  cel(ellipse(x, 0, 32), '#D9F5FF', { inside: line(path`M${x - 14},4l18,-18`, '#FFFFFF', 6) });
const egg = (yolks: number[]) =>
  stack(
    cel('M-70,0C-80,-34 -40,-40 -20,-34C10,-54 70,-44 72,-8C88,26 40,40 10,32C-20,44 -62,34 -70,0z', '#FFFFFF'),
    yolks.map((x) => cel(ellipse(x, -4, 20), '#FFB52E', { line: 3 })),
  );
const banner = (text: string, x: number) =>
  stack(
    cel(roundRect(x - 24, -170, 48, 170, 4), '#D8303F'),
    [...text].map((one, i) => at(words(one, 31, { colour: '#FFE08A' }), x, -146 + i * 32)),
  );
const tube = (x: number) =>
  cel(polygon([x - 16, -50], [x + 16, -50], [x + 24, 42], [x - 24, 42]), '#5A6A8C', {
    inside: line(path`M${x - 30},20h60`, C.yellow, 8),
  });

export default pictures('f23554', {
  bg: scene(place('gate', { size: 'full', time: 'evening', signs: ['动物园'] })),
  props: stack(line('M-280,-250V90M262,-230V96', INK, 15), line('M-280,-250V90M262,-230V96', '#7A6A8A', 7)),
  token: at(prop('broken-heart', 54), 0, 0),
  banner: card.whole(
    '#F08A5A',
    prop('camel', 190),
    { x: 186, y: 104 },
    [head({ ...heartless }), 62, 116, { scale: 0.8 }],
    [prop('broken-heart', 66), 116, 150],
  ),
  boy: guest('失恋的', { ...heartless, pose: 'slump' }),
  calm: guest('失恋的', { ...heartless, mood: 'shy', pose: 'give', look: 1 }),
  girl: guest('姑娘', {
    sex: 'f',
    hair: 'bob',
    outfit: 'coat',
    colour: '#4F8FD8',
    mood: 'happy',
    pose: 'give',
    look: -1,
  }),
  half: onFeet(banner('春回大地', 0)),
  ...changing({
    1: [pot(true), pot(false)],
    2: [bars(2), bars(1)],
    3: [tandem, unicycle],
    4: [prop('two-hump-camel', 190), prop('camel', 190)],
    5: [prop('backpack', 88), prop('handbag', 88)],
    6: [bus(true), bus(false)],
    7: [
      stack(lens(-42), lens(42), line('M-12,-6q12,-12 24,0M-74,-4l-24,-14M74,-4l24,-14', INK, 7)),
      stack(lens(0), line('M30,10Q70,40 30,96', C.yellow, 5)),
    ],
    8: [egg([-26, 28]), egg([2])],
    9: [
      stack(tube(-30), tube(30), cel(roundRect(-14, -26, 28, 26, 5), '#3F4A6E')),
      at(stack(tube(0), cel(roundRect(-12, -92, 24, 46, 5), '#7F92BC')), 0, 0, { turn: 24 }),
    ],
    10: [
      stack(
        at(cel(roundRect(-50, -11, 100, 22, 9), '#A8673A'), -44, 0, { turn: 34 }),
        at(cel(roundRect(-50, -11, 100, 22, 9), '#A8673A'), 48, 0, { turn: -34 }),
        line('M-4,28q6,8 12,0', INK, 6),
      ),
      rollingPin(120),
    ],
    11: [
      stack(banner('花好月圆', -112), banner('天长地久', 112)),
      stack(
        banner('花好月圆', -112),
        fill(roundRect(88, -170, 48, 170, 4), '#FFFFFF', { opacity: 0.4 }),
        line(roundRect(88, -170, 48, 170, 4), '#FFFFFF', 4, { dash: '9 8' }),
      ),
    ],
  }),
});
