/** A bus stop outside the town in heavy snow: an old lady, and everybody who has heard her. */
import {
  at,
  bag,
  card,
  cel,
  centred,
  crowd,
  electricFan,
  ellipse,
  fill,
  guest,
  headOf,
  LOOKS,
  line,
  live,
  living,
  pictures,
  place,
  prop,
  quilt,
  repaired,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const heater = stack(electricFan(150, '#FF6F4F'), line('M44,-60q18,8 30,0t30,0M44,-36q18,8 30,0t30,0', '#FF9B2E', 6));
const grill = stack(
  cel('M-84,-16H84L64,40H-64z', '#5A4668'),
  line('M-84,-18H84', '#C9CEDF', 12),
  line('M-52,40V96M52,40V96', '#3D2436', 13),
  line('M-40,8h80', '#FF6F3D', 10),
);
const screen = stack(
  cel(roundRect(-74, -54, 148, 108, 10), '#2F3F5F'),
  fill(roundRect(-62, -42, 124, 84, 4), '#8FD8F2'),
  fill('M-62,20H62V42H-62z', '#E8804F'),
);
const runner = prop('person-running', 84);
const hole = stack(cel(ellipse(0, 0, 62, 24), '#FFFFFF', { shade: '#CFE0F2' }), fill(ellipse(0, 2, 40, 14), '#3D2F4A'));
const marmot = stack(
  cel('M-38,60Q-46,-10 -30,-30Q0,-56 30,-30Q46,-10 38,60z', '#C98A4E'),
  cel(ellipse(-24, -38, 9), '#A8673A', { line: 4 }),
  cel(ellipse(24, -38, 9), '#A8673A', { line: 4 }),
  fill(ellipse(-13, -18, 5) + ellipse(13, -18, 5), '#3D2436'),
  cel(ellipse(0, 4, 11, 14), '#5A2A30', { line: 3.5 }),
  cel(roundRect(-6, -6, 12, 9, 2), '#FFFFFF', { line: 2.5 }),
);
const scarfed = stack(
  cel('M-54,-16Q0,12 54,-16L50,16Q0,40 -50,16z', '#E8455E'),
  cel('M14,16L38,10L44,72L20,76z', '#E8455E', { inside: line('M20,56h24', '#FFFFFF', 6) }),
);
const cloud = stack(prop('cloud', 210), fill(ellipse(-20, 14, 60, 20), '#7A84A8', { opacity: 0.5 }));
const bus = stack(
  prop('bus', 380),
  [-70, 0, 70].map((x, i) =>
    at(centred(headOf({ ...crowd(3, 8, { age: 'child' })[i], age: 'child', mood: 'scared' })), x, -30, { scale: 0.34 }),
  ),
);

export default pictures('f24403', {
  bg: scene(place('busStop', { size: 'full', weather: 'snow', signs: ['慢慢来'] })),
  bao: repaired(
    'grandma',
    { pose: 'sit', mood: 'happy' },
    { head: [{ skin: '#C9D6F5', mood: 'calm' }] },
    { blush: ['face', false, fill(ellipse(-34, 22, 18, 12) + ellipse(34, 22, 18, 12), '#FF6F86', { opacity: 0.85 })] },
  ),
  cheng: live('grandpa', { outfit: 'winter', colour: '#5A7A9E', mood: 'happy' }),
  boy: live('thief', { mood: 'happy' }),
  lad: guest('小伙', {
    hair: 'fringe',
    outfit: 'winter',
    colour: '#4FA8E0',
    mood: 'happy',
    armsDo: ['give', undefined],
  }),
  girl: guest('姑娘', {
    sex: 'f',
    hair: 'wavy',
    outfit: 'winter',
    colour: '#FF9AB8',
    mood: 'laugh',
    armsDo: [undefined, 'give'],
  }),
  heater,
  quilt: quilt(130, { colour: '#FFB84F' }),
  lapQuilt: quilt(230, { colour: '#FFB84F' }),
  scarf: scarfed,
  leg: prop('poultry-leg', 84),
  screen,
  runner,
  bag: bag({ width: 92, colour: '#E8607F' }),
  blush: stack(cel(ellipse(0, 8, 36, 25), '#3D3550'), cel(ellipse(0, 4, 26, 16), '#FF7F96', { line: 3.5 })),
  hug: prop('two-hearts', 84),
  cloud,
  sun: prop('sun', 130),
  sunny: living(prop('sun', 150)),
  cabbage: prop('leafy-green', 84),
  leaf: stack(prop('leafy-green', 66), line('M-14,-6l28,12M-12,10l24,-16', '#8A4A1E', 6)),
  grill,
  hole,
  marmot,
  bus,
  banner: card.plain(
    card.ground('plain', '#BFE0F5'),
    [quilt(210, { colour: '#FFB84F' }), 151, 138],
    [quilt(170, { colour: '#F0808E' }), 151, 112],
    [scarfed, 151, 84, { scale: 1.1 }],
    [centred(headOf({ ...LOOKS.grandma, mood: 'happy' })), 151, 46, { scale: 0.78 }],
    [prop('snowflake', 40), 40, 44],
    [prop('snowflake', 34), 262, 60],
  ),
});
