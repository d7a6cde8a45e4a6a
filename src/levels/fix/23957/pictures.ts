/** The lawn of a driving school: six gowns, six square hats, nine years. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  ellipse,
  guest,
  hand,
  headOf,
  LOOKS,
  line,
  type PersonOptions,
  pictures,
  place,
  polygon,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const gown = (look: PersonOptions): PersonOptions => ({ ...look, as: 'graduate' });
const cone = (x: number, turn: number) =>
  at(
    stack(
      cel('M-11,-62H11L30,10H-30z', '#FF8A3D', { inside: line('M-24,-12H24M-16,-36H16', '#FFFFFF', 9) }),
      cel(roundRect(-40, 6, 80, 14, 5), '#FF8A3D'),
    ),
    x,
    0,
    { turn },
  );
const beard = cel('M-50,-14Q-46,14 -24,2Q0,-10 24,2Q46,14 50,-14Q56,50 0,66Q-56,50 -50,-14z', '#7A4632', {
  inside: line('M-16,18q16,10 32,0', '#4A2A20', 5),
});
const strap = stack(
  line('M-52,-70L56,78', '#3D2436', 25),
  line('M-52,-70L56,78', '#7A8099', 16),
  cel(roundRect(30, 56, 38, 30, 6), '#E8304A'),
);
const square = stack(
  cel(polygon([-72, 0], [0, -30], [72, 0], [0, 30]), '#3A3F66'),
  line('M0,0Q46,6 52,44', C.yellow, 6),
  cel(ellipse(52, 50, 8, 12), C.yellow, { line: 3 }),
);
const clasp = stack(
  at(hand('fist', { size: 0.66 }), -38, 0),
  at(hand('fist', { size: 0.66, skin: 'fair' }), 38, 0, { flip: true }),
);
const car = stack(
  prop('automobile', 330),
  at(centred(headOf({ ...LOOKS.boss, mood: 'scared' })), 62, -46, { scale: 0.42 }),
);
const steering = stack(
  line(ellipse(0, 0, 46, 42), '#3D2436', 17),
  line(ellipse(0, 0, 46, 42), '#7A8099', 8),
  line('M-42,0H42M0,0V38', '#3D2436', 12),
  cel(ellipse(0, 0, 14), '#7A8099', { line: 4 }),
);

export default pictures('f23957', {
  bg: scene(
    place('park', { size: 'full', things: 'none' }),
    put(prop('vertical-traffic-light', 150), 800, 930),
    put(prop('stop-sign', 120), 180, 930),
  ),
  beard: repaired(
    '胡子',
    gown({ mood: 'happy', hairColour: 'brown', hair: 'short' }),
    {},
    {
      beard: ['mouth', at(beard, 0, -6), false],
      love: ['leftHand', prop('red-heart', 52, { y: -16, turn: 34 }), prop('red-heart', 52, { y: -18 })],
    },
  ),
  back: repaired('回头的', gown({ sex: 'f', hair: 'wavy', hairColour: 'chestnut', mood: 'happy' }), { head: ['away'] }),
  specs: guest('戴眼镜的', gown({ hair: 'curly', hairColour: 'black', mood: 'laugh' })),
  red: repaired('红头发', gown({ sex: 'f', hair: 'long', hairColour: 'red', mood: 'doubt' }), {
    rightArm: ['think'],
    head: [{ face: { eyes: 'half' } }, { mood: 'laugh', wears: ['glasses'] }],
  }),
  shut: repaired('闭眼的', gown({ sex: 'f', hair: 'bob', hairColour: 'black', mood: 'happy', pose: 'play' }), {
    head: [{ face: { eyes: 'shut', mouth: 'grit' } }],
  }),
  belt: repaired(
    '安全带',
    gown({ hair: 'crew', skin: 'tan', mood: 'smug', weight: 0.4 }),
    { rightLeg: ['trip'] },
    { strap: ['chest', at(strap, 0, 20), false] },
  ),
  steps: stack(
    cel(roundRect(-420, -30, 840, 160, 8), '#C9BFD8', { inside: line('M-420,16H420M-420,66H420', '#A79CC0', 5) }),
  ),
  cones: stack(cone(-130, 78), cone(-20, -84), cone(90, 96)),
  glasses: prop('glasses', 92),
  razor: prop('razor', 88, { turn: -30 }),
  steering,
  clasp,
  square,
  car,
  banner: card.plain(
    card.ground('plain', '#8ED16F'),
    [at(square, 0, 0, { scale: 1.5 }), 151, 40],
    [steering, 151, 122, { scale: 1.3 }],
    [arm('fist', { sleeve: '#3A3F66', size: 0.8 }), 96, 118, { turn: -8 }],
    [arm('fist', { sleeve: '#3A3F66', size: 0.8 }), 206, 118, { turn: 188 }],
  ),
});
