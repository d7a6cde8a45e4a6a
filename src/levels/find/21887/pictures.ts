/** The sunniest room in town at noon, rented by a gentleman who cannot bear the sun. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  guest,
  headOf,
  line,
  note,
  onFeet,
  type PersonOptions,
  person,
  picture,
  pictures,
  place,
  poster,
  potted,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const hat = (size = 84) =>
  at(
    stack(
      cel(ellipse(0, 8, 60, 17), '#F2D08A'),
      cel('M-30,6C-30,-30 30,-30 30,6Q0,16 -30,6z', '#F2D08A', { inside: line('M-30,0Q0,12 30,0', '#E0453A', 9) }),
    ),
    0,
    0,
    { scale: size / 120 },
  );
const quiltCurtain = stack(
  [C.pink, C.teal, C.yellow].map((colour, i) =>
    cel(roundRect(-64 + i * 12, -96 + i * 12, 104, 190, 12), colour, {
      inside: fill(
        [ellipse(-30 + i * 12, -50, 9), ellipse(10 + i * 12, -10, 9), ellipse(-24 + i * 12, 40, 9)].join(''),
        '#FFFFFF',
        { opacity: 0.7 },
      ),
    }),
  ),
);
const cape: PersonOptions = {
  skin: '#E6E4F5',
  hair: 'short',
  hairColour: 'black',
  outfit: 'suit',
  colour: '#43304A',
  legs: '#43304A',
};

export default pictures('f21887', {
  bg: scene(
    place('livingRoom', { wall: '#FFE9BC', accent: '#F2B45A' }),
    put(fill('M-60,-200L200,-200L420,420L60,420z', '#FFF2A8', { opacity: 0.5 }), 230, 330),
  ),
  vampire: guest('吸血鬼', {
    ...cape,
    face: { mouth: 'grin' },
    mood: 'shy',
    pose: 'hold',
    holds: [undefined, prop('umbrella', 130)],
  }),
  agent: guest('中介', { hair: 'crew', outfit: 'shirt', colour: '#8FD0F2', mood: 'shock', pose: 'shrug', look: -1 }),
  reason: stack(
    line('M-44,64H44', '#3D2436', 9),
    [-34, 34].map((x) => cel(ellipse(x, 72, 13), '#6E6A8C', { line: 4 })),
    at(potted(onFeet(prop('sunflower', 120)), { width: 100 }), 0, 62),
  ),
  banner: poster(
    '#FFCB3D',
    'rays',
    [person({ ...cape, mood: 'happy', pose: 'hold' }), 110, 316, { scale: 0.84 }],
    [prop('umbrella', 150), 110, 56],
    [prop('sunflower', 110), 232, 116],
  ),
  curtain: cel(roundRect(-90, -180, 180, 350, 8), '#5A3A7A', {
    inside: line('M-54,-176V166M-18,-176V166M18,-176V166M54,-176V166', '#43285F', 8),
  }),
  1: stack(
    picture(at(headOf({ ...cape, age: 'old', mood: 'calm' }), 0, 200, { scale: 0.5 }), { width: 100, height: 110 }),
    prop('sunglasses', 54, { y: 6 }),
  ),
  2: prop('umbrella', 130, { turn: -10 }),
  3: stack(
    prop('sunflower', 110, { y: -30 }),
    cel(roundRect(-56, 40, 112, 22, 8), C.red),
    cel(ellipse(-34, 66, 11), '#43304A'),
    cel(ellipse(34, 66, 11), '#43304A'),
  ),
  4: stack(
    cel(roundRect(-44, -50, 88, 108, 14), '#FFFFFF', {
      shade: '#D9D3EC',
      inside: fill(roundRect(-44, -10, 88, 46, 0), C.orange),
    }),
    cel(roundRect(-24, -70, 48, 24, 6), C.orange),
    at(words('防晒', 28, { colour: '#FFFFFF' }), 0, 24),
  ),
  5: quiltCurtain,
  6: stack(
    cel(roundRect(-52, -52, 104, 104, 6), '#27356E'),
    prop('crescent-moon', 72),
    prop('star', 24, { x: 30, y: 30, line: 3 }),
  ),
  7: stack(
    cel(ellipse(0, 30, 58, 14), '#FFFFFF', { shade: '#D9D3EC' }),
    prop('cup-with-straw', 56, { x: -18 }),
    at(note(['晚安'], { width: 66, height: 44 }), 30, 12),
  ),
  8: stack(
    cel(roundRect(-70, -130, 140, 250, 8), '#7A4632'),
    fill(roundRect(-58, -118, 116, 226, 4), '#3B2430'),
    cel(roundRect(-44, -70, 88, 40, 10), '#FFFFFF', { shade: '#D9D3EC' }),
    cel(roundRect(-52, -36, 104, 130, 8), '#8C2F4A'),
  ),
  9: stack(at(hat(), -60, 6), at(hat(), 50, 10), at(hat(90), 0, -14)),
  10: stack(
    line('M-50,70L44,-60', '#3D2436', 17),
    line('M-50,70L44,-60', '#E9B878', 8),
    prop('gloves', 62, { x: 50, y: -66, turn: 40 }),
  ),
});
