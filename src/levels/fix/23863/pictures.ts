/** The hatch of a school canteen as a first-former sees it: the counter above one's eyes, and over it a ladle like a crane. */
import {
  at,
  bag,
  basin,
  C,
  cel,
  type Drawing,
  distant,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  INK,
  ladle,
  line,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  polygon,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  row,
  shade,
  stack,
  stool,
  thud,
  words,
} from '../../../../kit/index.ts';

/**
 * The base colour of the counter; its dark edge, joints and panels are shades of it, so they
 * follow when it changes.
 */
const MINT = '#6CBFA8';
/**
 * Shared by the loose coat and the one the teacher wears after the repair, so that it is seen to
 * be the same garment.
 */
const COAT = '#7A8FD6';
/**
 * What stays the same about the cook in her three drawings. The outfit is left out on purpose,
 * because it changes from a tee to a chef's coat, and each drawing adds its own.
 */
const AUNT: PersonOptions = { sex: 'f', hair: 'curly', hairColour: 'chestnut', weight: 0.5, shadow: false };
/**
 * The pupil on duty, at the start and at the end. The mood is a default: the last picture writes
 * its own after the spread, and the later key wins.
 */
const PUPIL: PersonOptions = { age: 'child', hair: 'crew', outfit: 'school', wears: ['flour'], mood: 'happy' };

/**
 * One piece, 30 by 22 and centred on its spot, with a lighter strip along the top. The turn is
 * optional and stays 0 when left out.
 */
const meat = (x: number, y: number, turn = 0) =>
  at(
    stack(cel(roundRect(-15, -11, 30, 22, 6), '#B0482E', { line: 3.5 }), fill(roundRect(-12, -8, 24, 7, 3), '#F3C08A')),
    x,
    y,
    { turn },
  );
/**
 * The ladle is lowered by 34 and the whole raised by 34, so the ladle ends where it would be
 * anyway and the contents move up. A piece given at 64 comes to rest at 30; measure new contents
 * in the lowered scale.
 */
const bowlOf = (inside: Drawing) => at(stack(at(ladle(160), 0, 34), inside), 0, -34);
/**
 * The ladle at the start, with three pieces heaped in it; the cook on the poster and the one
 * peeping out at the end hold it as well.
 */
const full = bowlOf(stack(meat(-16, 64, -10), meat(16, 62, 14), meat(0, 48, 4)));
/**
 * What the same ladle holds after its repair: a flat green surface instead of the pieces.
 */
const soup = bowlOf(fill(ellipse(0, 68, 27, 9), '#BFE6A8'));
/**
 * Four pieces in the air with strokes for their movement. They are apart from the ladle, so that
 * the repair can change the ladle and hide these in a step of their own; the poster uses them too.
 */
const flying = stack(
  meat(-10, -30, 30),
  meat(52, -6, -24),
  meat(30, 44, 60),
  meat(66, 92, 14),
  line('M-36,-34q-10,16 -4,32M92,-20q10,14 4,34M84,56q8,10 4,22', '#FFFFFF', 7),
);
/**
 * The food is drawn after the dish and so lies on top of it. Without arguments it is an empty
 * plate, which is what the bun stands on. Food needs a y a little above 0, such as -10, to sit on
 * the dish and not hang over its front edge.
 */
const plate = (...food: Drawing[]) =>
  stack(cel(ellipse(0, 0, 46, 15), '#FFFFFF'), line(ellipse(0, -1, 32, 8), '#CFC6E0', 3), ...food);
/**
 * The ties and the neck loop come first, so the cloth covers the ends where they join it; the
 * pocket is drawn last, on top.
 */
const apron = stack(
  line('M-26,-44Q0,-76 26,-44M-46,0h-26M46,0h26', '#C8364A', 7),
  cel('M-26,-46H26L34,-8L52,10L44,64H-44L-52,10L-34,-8z', '#FFFFFF', { shade: '#DAD4EC' }),
  cel(roundRect(-22, 14, 44, 26, 6), '#F2556B', { line: 3.5 }),
);
/**
 * The loops begin at 28 from the middle and the cloth reaches 30, so drawing the loops first hides
 * their ends under it.
 */
const mask = stack(
  line('M-28,-8Q-52,0 -28,10M28,-8Q52,0 28,10', '#7A76A8', 4),
  cel('M-30,-14Q0,-24 30,-14V10Q0,32 -30,10z', '#BFE3F5', { inside: line('M-24,-2h48M-22,8h44', '#8FBFD8', 3) }),
);
/**
 * A second name for the same drawing, used for the picture called hook; a change to the mask shows
 * there as well.
 */
const hook = mask;
/**
 * The first five pieces make the lower row, and the last four, with i above 4, are raised by 18
 * into the gaps. Odd ones go up 6 more, and each has a different turn: piece 5 lies at -48, turned
 * by 55. The metal is drawn afterwards and hides the lower edge of the pile.
 */
const tray = stack(
  [-60, -30, 0, 30, 60, -44, -14, 16, 46].map((x, i) => meat(x, -24 - (i > 4 ? 18 : 0) - (i % 2) * 6, i * 17 - 30)),
  cel(polygon([-96, -18], [96, -18], [84, 22], [-84, 22]), '#C9CEDF'),
);

/** Seen from below: its edge is broad, and nothing of its top. */
const counter = stack(
  cel('M-60,900H1060V1294H-60z', MINT, {
    inside: stack(
      fill('M-60,900H1060V990H-60z', shade(MINT, 0.24)),
      line('M310,990V1294M690,990V1294', shade(MINT, 0.2), 6),
      [120, 500, 880].map((x) => line(roundRect(x - 130, 1024, 260, 230, 18), shade(MINT, 0.16), 6)),
    ),
  }),
  cel('M-60,892H1060V948H-60z', '#EEF1FA', { shade: '#BFC6DC' }),
  rod('M60,950V980M400,950V980M700,950V980M960,950V980', '#9FA7C2', 10),
  rod('M-60,984H1060', '#C9CEDF', 13),
);
/**
 * Radius 62 around its middle. Set at 1276 it reaches down to 1338, which is 44 below the
 * counter's lower edge, so it shows as a wheel and is not lost against the panel.
 */
const wheel = stack(
  cel(ellipse(0, 0, 62), '#4A4560'),
  cel(ellipse(0, 0, 34), '#E3E7F2', { inside: line('M-30,0H30M0,-30V30', '#9FA7C2', 6) }),
);
/** The hatch is a van with its engine on: where the key is turned, and what comes out behind. */
const ignition = at(
  stack(
    cel(roundRect(-56, -92, 112, 190, 18), '#E3E7F2'),
    cel(ellipse(0, -48, 34), '#9FA7C2', { line: 5 }),
    fill(roundRect(-5, -66, 10, 36, 4), INK),
  ),
  530,
  1096,
);
/**
 * Counter, wheels and ignition in whole-screen units, from 0 to 1000 and 0 to 1750. The pictures
 * below shift it by -500 and -875 to bring the middle of the screen to 0,0: the wheel at 404,1276
 * lands at -96,401. The room itself is drawn with the plain counter, so wheels and ignition appear
 * just where this is used.
 */
const hatch = stack(counter, at(wheel, 404, 1276), at(wheel, 858, 1276), ignition);
/**
 * Three puffs that grow from 30 to 46 as they rise, with the noise written beside them. Every row
 * gives three numbers, so the zeros never come into play.
 */
const fumes = stack(
  [
    [0, 0, 30],
    [-24, -50, 38],
    [14, -104, 46],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#D9D5E4', { line: 4.5 })),
  at(words('突突突', 46, { colour: '#FFE98A', line: 7 }), 236, -38, { turn: -8 }),
);
/**
 * Starts at 1286, while the counter reaches down to 1294. The counter is drawn after it and
 * overlaps it by 8, which leaves no gap between them.
 */
const floor = stack(
  fill('M0,1286H1000V1750H0z', '#E9B28C'),
  line('M0,1286H1000M60,1286L0,1400M330,1286L290,1400M670,1286L710,1400M940,1286L1000,1400', '#CF936C', 5),
);
/**
 * The blackboard seen through the door. At 0.78 its 200 become 156, which fits the opening of 162
 * between 708 and 870, and 789 is the middle of that opening. A wider board would cover the door
 * frame.
 */
const board = stack(
  cel(roundRect(-100, -66, 200, 132, 8), '#C98A4E'),
  fill(roundRect(-88, -54, 176, 108, 4), '#3D7A66'),
  line('M-60,-20q30,-14 60,0t50,-4M-66,14q30,-10 60,0', '#5C9A86', 12),
);
/** The kitchen above the counter, and a door through which one sees the classroom. */
const canteen = (shut: boolean) =>
  ownScreen(
    gradient(['#CFEBDD', '#E6F5E8'], { end: 0.6 }),
    line('M0,560H1000M0,690H1000M0,820H1000', '#BFDFCF', 5),
    line('M60,430V900M190,430V900M320,430V900M450,430V900M580,430V900', '#BFDFCF', 5),
    cel(roundRect(146, 470, 500, 460, 14), '#B9C0D6'),
    fill(roundRect(166, 490, 460, 440, 6), shut ? '#5A4668' : '#FFE3B0'),
    !shut && rod('M166,606H626', '#9FA7C2', 10),
    !shut && rod('M210,600V640M560,600V640', '#C9CEDF', 5, { line: 3 }),
    !shut && [210, 560].map((x, i) => at(ladle(96, i ? 'skimmer' : 'spatula'), x, 690, { turn: i ? 6 : -6 })),
    shut &&
      stack(
        cel('M160,440H632V640H160z', '#C9CEDF', {
          inside: line('M160,480H632M160,520H632M160,560H632M160,600H632', '#9FA7C2', 7),
        }),
        cel(roundRect(150, 630, 492, 24, 8), '#8A92B0'),
        cel(roundRect(210, 530, 190, 74, 10), C.red),
        at(words('卖完了', 44, { colour: '#FFFFFF' }), 305, 568),
      ),
    cel(roundRect(694, 600, 190, 310, 8), '#9A6A4A'),
    fill(roundRect(708, 614, 162, 296, 4), '#FFF1CF'),
    fill('M708,850H870V910H708z', '#E9C08F'),
    at(board, 789, 748, { scale: 0.78 }),
    floor,
    counter,
  );
/** As wide as the boy who has his arms round it. */
const heaped = stack(
  [-80, -48, -16, 16, 48, 80].map((x) => meat(x, -26, x)),
  [-62, -30, 2, 34, 64].map((x) => meat(x, -46, -x)),
  [-44, -14, 18, 46].map((x) => meat(x, -66, x)),
  cel('M-108,-20H108Q96,74 0,74Q-96,74 -108,-20z', '#FFFFFF', { inside: line('M-102,10Q0,34 102,10', C.red, 9) }),
);
/**
 * The pupil on duty holds it up, and it is a picture by itself as well; the light strip at the
 * bottom is the felt.
 */
const eraser = stack(
  cel(roundRect(-36, -14, 72, 30, 7), '#5A6A9C'),
  cel(roundRect(-36, 6, 72, 16, 4), '#F5F2FF', { line: 4 }),
);
/**
 * The dish stays and the lower line is the parameter. Both signs share their size and strings, so
 * one can take the place of the other without a jump. The text is set at 30 on a board 224 wide,
 * which leaves room for a few characters.
 */
const price = (text: string) =>
  stack(
    line('M-70,-40V-76M70,-40V-76', INK, 5),
    cel(roundRect(-112, -42, 224, 84, 10), '#3D7A66', { inside: line(roundRect(-102, -32, 204, 64, 6), '#2F6353', 4) }),
    at(words('红烧肉', 32, { colour: '#FFE08A' }), 0, -15),
    at(words(text, 30, { colour: '#FFFFFF' }), 0, 20),
  );

/**
 * The keys are names for the scene and the steps to use. The room is built twice, open as bg and
 * shuttered as closed, which the closing cuts to. Repaired parts list the faulty state first: the
 * cook has no mask and then one, and the ladle is full and then holds soup. In last, the heap is
 * 216 wide and drawn at 1.08, about 233, so its edges lie at 117 and the hands at 100 stay on the
 * bowl; enlarge or shrink the two together.
 */
export default pictures('f23863', {
  bg: canteen(false),
  closed: canteen(true),
  aunt: halfHidden(
    repaired(
      '掌勺阿姨',
      { ...AUNT, outfit: 'tee', colour: '#FF9A6B', armsDo: ['hips', 'wave'] },
      {
        head: [
          { mood: 'shy', wears: ['chef'] },
          { mood: 'smug', wears: ['chef', 'mask'] },
        ],
        body: ['tee', { outfit: 'chef', colour: '#FFFFFF' }],
      },
      { spoon: ['rightHand', full, soup] },
    ),
    150,
  ),
  flying,
  counter: at(hatch, -500, -875),
  shut: at(hatch, -500, -875),
  fumes,
  duty: distant(
    guest('值日生', {
      ...PUPIL,
      look: -1,
      armsDo: ['up', 'stand'],
      holds: [at(eraser, 0, -22), undefined],
      shadow: false,
    }),
    0.86,
  ),
  song: repaired(
    'teacher',
    { mood: 'calm', pose: 'hold', look: 1 },
    { head: [{ mood: 'doubt', look: 1 }], body: [{}, { outfit: 'coat', colour: COAT }] },
    {
      stain: ['chest', stack(fill(ellipse(-10, 6, 12, 9) + ellipse(8, -6, 7) + ellipse(12, 14, 5), '#C9782E')), false],
      plate: [
        'rightHand',
        plate(meat(-10, -10), meat(12, -8, 20)),
        plate(meat(-16, -10), prop('leafy-green', 46, { x: 10, y: -16 })),
      ],
    },
  ),
  guo: repaired(
    'chengGuo',
    { mood: 'happy', pose: 'stand', look: -1 },
    { head: [{ skin: '#FF9077', face: { eyes: 'half', mouth: 'o', signs: ['sweat'] } }, { mood: 'smug' }] },
    { box: ['belly', stack(prop('lunch-box', 62), line('M-36,18Q0,32 36,18', INK, 5)), false] },
  ),
  hook,
  apron,
  tray,
  clang: stack(at(thud(36), 0, -62), meat(-26, 12, -14), meat(18, 16, 20), meat(-2, -6, 6)),
  stool: stool({ colour: C.yellow }),
  /** Turned, with a little van on its ring. */
  key: stack(
    cel('M-8,-66H8V-10H-8z', '#E3E7F2', { line: 4 }),
    cel(roundRect(-26, -22, 52, 62, 16), '#3E4568', { line: 4.5 }),
    fill(ellipse(0, 0, 9), C.red),
    fill(ellipse(0, 22, 7), '#FFFFFF'),
    line(ellipse(0, 50, 12), '#FFD468', 5),
    at(prop('minibus', 78), 10, 84, { turn: 8 }),
    line('M-44,-34q-14,14 -8,34M44,-34q14,14 8,34', C.red, 6),
  ),
  bun: stack(
    cel('M-38,0Q-38,-50 0,-50Q38,-50 38,0z', '#D8D3C4'),
    fill(ellipse(-12, -24, 7) + ellipse(14, -16, 9) + ellipse(6, -36, 5), '#8FAF7A'),
    plate(),
  ),
  greens: stack(
    at(row([prop('leafy-green', 56), prop('leafy-green', 56)], -14), 0, -14),
    basin(110, { rim: '#5CC94C' }),
  ),
  /** Short, open, with lapels: it goes over what one wears. */
  coat: stack(
    line('M0,8V-6q0,-16 14,-14', INK, 6),
    cel('M-30,16L-62,40L-78,118L-50,126L-42,78zM30,16L62,40L78,118L50,126L42,78z', shade(COAT, 0.1)),
    fill('M-24,16H24V130H-24z', '#4A4F7D'),
    cel('M-34,14L-8,10L-4,70L-10,138H-50L-46,60z', COAT, { inside: line('M-42,100h24', shade(COAT, 0.3), 5) }),
    cel('M34,14L8,10L4,70L10,138H50L46,60z', COAT, { inside: line('M42,100h-24', shade(COAT, 0.3), 5) }),
    cel('M-30,12L-8,8L-4,66L-22,42z', '#A9B8EE', { line: 4 }),
    cel('M30,12L8,8L4,66L22,42z', '#A9B8EE', { line: 4 }),
    fill(ellipse(14, 84, 4) + ellipse(14, 108, 4), INK),
  ),
  price: price('看手气'),
  price2: price('管够'),
  bag: bag({ width: 130, colour: '#4FB3F0', open: true }),
  ball: stack(
    cel(ellipse(0, 0, 27, 24), '#9AA1B8'),
    line('M-18,-6q9,-12 18,0t18,0M-20,6q10,-12 20,0t18,0M-12,14q8,-8 14,0', '#5A6078', 3.5),
  ),
  peeps: halfHidden(
    guest('掌勺阿姨', {
      ...AUNT,
      outfit: 'chef',
      mood: 'wink',
      look: 1,
      armsDo: ['stand', { to: [124, 300] }],
      holds: [undefined, full],
    }),
    140,
  ),
  last: guest('值日生', {
    ...PUPIL,
    mood: 'love',
    armsDo: [{ to: [-100, 118] }, { to: [100, 118] }],
    hugs: at(heaped, 0, 14, { scale: 1.08 }),
    shadow: false,
  }),
  extra: stack(meat(0, 0, 24), meat(24, 34, -18), line('M-26,-20q-8,12 -2,24M34,-6q8,10 4,22', '#FFFFFF', 5)),
  witness: guest('程果', {
    age: 'child',
    hair: 'spiky',
    outfit: 'kid',
    mood: 'shock',
    look: 1,
    armsDo: ['hold', 'cheeks'],
  }),
  eraser,
  banner: poster(
    '#F2556B',
    'rays',
    [
      person({
        ...AUNT,
        outfit: 'chef',
        wears: ['chef'],
        mood: 'shy',
        armsDo: ['hips', 'wave'],
        holds: [undefined, full],
      }),
      100,
      320,
      { scale: 0.78 },
    ],
    [flying, 214, 74, { scale: 0.94 }],
  ),
});
