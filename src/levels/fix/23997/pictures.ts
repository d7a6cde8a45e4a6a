/** The gate of a seafood market in the south, in January at twelve degrees: four friends and a snowman out of the freezers. */
import {
  at,
  card,
  cel,
  ellipse,
  fill,
  groundShadow,
  guest,
  line,
  type PersonOptions,
  pictures,
  place,
  prop,
  puddle,
  repaired,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const W: PersonOptions = { outfit: 'winter', boots: '#8A5A3C' };
const SNOW = '#FFFFFF';
const gap = cel('M40,-10Q90,-30 84,20Q60,44 36,24z', '#C9DFF2', { line: 4 });
const snowman = (eyes: boolean, whole: boolean) =>
  stack(
    groundShadow(190, 18),
    cel(ellipse(0, -62, 88, 70), SNOW, { shade: '#CFE0F2' }),
    !whole && at(gap, 0, -66),
    cel(ellipse(0, -168, 58, 52), SNOW, { shade: '#CFE0F2' }),
    eyes && [-20, 20].map((x) => cel(ellipse(x, -178, 8), '#3D2436', { line: 2 })),
    prop('shrimp', 62, { x: 16, y: -154, line: 3.5 }),
    line('M-24,-138Q0,-126 24,-138', '#3D2436', 5),
    prop('bucket', 76, { y: -230, turn: 176 }),
    line('M-84,-90L-130,-128M84,-90L128,-130', '#7A5A3C', 9),
  );
const hat = (colour: string) =>
  stack(
    cel('M-56,14Q-60,-52 0,-56Q60,-52 56,14z', colour),
    cel(roundRect(-62, 4, 124, 26, 12), '#FFFFFF'),
    cel(ellipse(0, -62, 17), '#FFFFFF'),
  );
const scarf = (colour: string, drop: number) =>
  at(stack(cel('M-50,-16Q0,10 50,-16L46,14Q0,36 -46,14z', colour), cel('M12,14L36,10L40,70L16,72z', colour)), 0, drop);
const ankle = stack([-1, 1].map((s) => cel(roundRect(s * 19 - 15, -58, 30, 30, 4), '#FBCBA6', { line: 4 })));
const leggings = stack([-1, 1].map((s) => cel(roundRect(s * 19 - 15, -58, 30, 30, 4), '#3D2F4A', { line: 4 })));

export default pictures('f23997', {
  owner: guest('鱼摊老板', {
    hair: 'receding',
    outfit: 'apron',
    colour: '#3FA7D6',
    mood: 'laugh',
    pose: 'cheer',
    shadow: false,
  }),
  bg: scene(place('stalls.market', { size: 'full', signs: ['带鱼', '大虾', '冰'] })),
  lg: repaired(
    '左边的姑娘',
    { ...W, sex: 'f', hair: 'twin', colour: '#FF86AE', wears: [['beanie', '#E8455E']], mood: 'laugh' },
    {},
    {
      goggles: ['eyes', at(prop('goggles', 104), -58, -30, { turn: -52 }), prop('goggles', 104)],
      red: ['face', fill(ellipse(-34, 24, 20, 13) + ellipse(34, 24, 20, 13), '#FF3F55', { opacity: 0.85 }), false],
      scarf: ['neck', scarf('#FFCB3D', 34), scarf('#FFCB3D', 0)],
      pocket: [
        'pocket',
        cel(roundRect(-22, -4, 44, 34, 6), '#E0608C', { inside: line('M-20,6h40', '#B8405E', 4) }),
        false,
      ],
    },
  ),
  lb: repaired(
    '左边的小伙',
    { ...W, hair: 'crew', colour: '#4FA8E0', wears: [['scarf', '#3D7FE0']], mood: 'happy' },
    { rightArm: [{ to: [138, 236] }] },
    { white: ['neck', scarf('#FFFFFF', 8), false] },
  ),
  rb: repaired(
    '右边的小伙',
    { ...W, hair: 'fringe', colour: '#5CB86A', wears: [['scarf', '#E8455E']], mood: 'happy' },
    {},
  ),
  rg: repaired(
    '右边的姑娘',
    { ...W, sex: 'f', hair: 'wavy', colour: '#F2A24F', wears: ['earmuffs'], mood: 'happy' },
    { leftArm: ['hips'] },
    {
      fish: [
        'rightHand',
        at(
          stack(
            cel('M-10,-10Q14,40 -6,90T4,170L-16,168Q-34,110 -22,70T-26,-6z', '#C9D6E8', {
              inside: line('M-12,10Q0,50 -14,90', '#8FA3C0', 4),
            }),
            fill(ellipse(-12, 4, 4), '#3D2436'),
          ),
          8,
          4,
        ),
        false,
      ],
      ankle: ['feet', ankle, leggings],
    },
  ),
  white: hat('#F4F1FA'),
  red: hat('#E8455E'),
  cream: stack(cel(ellipse(0, 8, 38, 26), '#8FD0F2'), cel(ellipse(0, 0, 32, 18), '#FFFFFF', { line: 3.5 })),
  snow1: snowman(false, false),
  snow2: snowman(true, false),
  snow3: snowman(false, true),
  snow4: snowman(true, true),
  melted: stack(puddle(250), prop('bucket', 76, { x: -50, y: -30, turn: 100 }), prop('shrimp', 60, { x: 40, y: -6 })),
  buttons: stack(
    [-20, 20].map((x) =>
      stack(cel(ellipse(x, 0, 17), '#5A3550'), fill(ellipse(x - 4, 0, 3) + ellipse(x + 4, 0, 3), '#FFFFFF')),
    ),
  ),
  ball: stack(cel(ellipse(0, 0, 42, 38), SNOW, { shade: '#CFE0F2' })),
  banner: card.plain(
    card.ground('floor', '#8FD8E8'),
    [snowman(true, true), 151, 196, { scale: 0.86 }],
    [prop('sweat-droplets', 60), 66, 60, { flip: true }],
    [prop('fish', 76), 248, 110, { turn: -20 }],
    [prop('thermometer', 84), 54, 130],
  ),
});
