/** The last bus, four minutes past midnight: its passengers ride to the night shift. */
import {
  at,
  card,
  cel,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  live,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  underWay,
  words,
} from '../../../../kit/index.ts';

const NIGHT = { time: 'night', weather: 'rain' } as const;
const pale = { skin: '#DDE3FA', shadow: false } as const;
const GRAN: PersonOptions = {
  ...pale,
  sex: 'f',
  age: 'old',
  hair: 'bun',
  hairColour: 'white',
  outfit: 'granny',
  colour: '#8A7AB8',
};
const outside = (x: number) =>
  stack(
    cel(roundRect(-420, -420, 840, 380, 40), '#4F7FC0', {
      inside: stack(fill('M-420,-150H420v30H-420z', '#FFFFFF'), fill(roundRect(-390, -390, 500, 190, 20), '#FFE9A0')),
    }),
    cel(roundRect(x, -390, 190, 350, 12), '#FFE9A0', { inside: line(path`M${x + 95},-390V-40`, '#3D2436', 6) }),
    [-270, 300].map((at_) => cel(ellipse(at_, -36, 62), '#43365C', { inside: fill(ellipse(at_, -36, 26), '#C9D3E2') })),
  );
const seats = scene(place('bus', { ...NIGHT, things: 'furniture' }));
const frost = stack(prop('watermelon', 100), prop('snowflake', 44, { x: 34, y: -30 }));
const turning = stack(
  line('M-40,10A44,34 0 1 1 40,10', '#3D2436', 17),
  line('M-40,10A44,34 0 1 1 40,10', '#FFCB3D', 9),
  cel(polygon([24, 2], [58, 0], [38, 32]), '#FFCB3D', { line: 3.5 }),
);
/** A shoe from behind: where its tip should be, one sees the heel. */
const heel = stack(
  cel('M-17,-26Q-20,10 -18,22H18Q20,10 17,-26z', '#8A4A3C'),
  cel(ellipse(0, -26, 17, 8), '#FFFFFF', { line: 3.5 }),
  line('M0,-14V8', '#5E2F2A', 4),
  cel(roundRect(-19, 16, 38, 16, 4), '#43304A'),
);
const crowdOf = [
  { ...pale, hair: 'long', sex: 'f', outfit: 'gown' },
  { ...pale, hair: 'short', outfit: 'suit', colour: '#6B7AB0' },
  { ...pale, hair: 'bob', sex: 'f', outfit: 'school' },
] satisfies PersonOptions[];

export default pictures('f21703', {
  bg1: scene(place('busStop', NIGHT)),
  bg2: scene(place('busStop', { ...NIGHT, things: 'none' }), put(outside(150), 500, 690, { lit: true })),
  ...underWay('bg3', 'bus', { ...NIGHT, things: 'furniture' }),
  ...underWay('bg4', 'bus.back', NIGHT),
  bgmeeting: scene(
    place('bus.back', NIGHT),
    crowdOf.map((look, i) => put(person({ ...look, mood: 'scared', pose: 'sit' }), 220 + i * 280, 560))[0],
    ...crowdOf.slice(1).map((look, i) => put(person({ ...look, mood: 'cry', pose: 'sit' }), 500 + i * 280, 560)),
  ),
  bg5: scene(place('busStop', { ...NIGHT, things: 'none' }), put(outside(150), 560, 690, { lit: true })),
  dead: ownScene(
    fill('M0,0H1000V780H0z', '#2B2357'),
    crowdOf.map((look, i) => put(head({ ...look, mood: 'shock' }), 220 + i * 280, 420, { scale: 2 })),
  ),
  boss: live('boss', { mood: 'smug', pose: 'hold', holds: [undefined, prop('briefcase', 70)], look: 1 }),
  sitting: live('boss', { mood: 'happy', pose: 'sit', look: 1 }),
  speaker: live('boss', { mood: 'laugh', pose: 'scold' }),
  lady: guest('老太太', { ...GRAN, mood: 'scared', pose: 'sit', look: -1, face: { eyes: 'wink' } }),
  leaning: guest('老太太', { ...GRAN, mood: 'cry', pose: 'wave', look: -1 }),
  ghost1: guest('乘客一', { ...crowdOf[0], mood: 'sleep', pose: 'sit', face: { eyes: 'wide' } }),
  ghost2: guest('乘客二', { ...crowdOf[1], mood: 'calm', pose: 'sit' }),
  ghost3: guest('乘客三', { ...crowdOf[2], mood: 'scared', pose: 'sit' }),
  ghost4: guest('乘客四', { ...pale, as: 'clerk', mood: 'scared', armsDo: ['up', undefined] }),
  19: stack(
    prop('ticket', 90, { turn: -8 }),
    at(words('去年', 24, { colour: '#C23A3A', line: 3, ink: '#FFFFFF' }), 0, 0),
  ),
  28: stack(
    cel('M-34,-10Q-10,-34 14,-16Q46,-20 38,8Q30,26 0,20Q-34,24 -34,-10z', '#CFEAF7'),
    line('M-32,30L34,-34', '#E0304A', 9),
  ),
  14: prop('eye', 80),
  13: stack(at(heel, -24, 0), at(heel, 24, 0)),
  16: line(ellipse(0, 0, 70, 18), '#FFE066', 6, { dash: '12 10' }),
  21: prop('eye', 70),
  20: turning,
  18: stack(fill(ellipse(0, 0, 34, 26), '#E0304A'), prop('hot-pepper', 50, { x: 10, y: -8 })),
  15: prop('briefcase', 96),
  12: frost,
  banner: card(place('bus', { ...NIGHT, things: 'furniture' }) && seats, [
    person({ ...crowdOf[1], mood: 'scared' }),
    person({ ...LOOKS.boss, mood: 'smug', pose: 'up' }),
    person({ ...crowdOf[0], mood: 'scared' }),
  ]),
});
