/** The old square on a Saturday: ten statues, nine of them at work. */
import {
  at,
  C,
  card,
  cel,
  changing,
  coin,
  creature,
  type Drawing,
  dyed,
  ellipse,
  embrace,
  fill,
  fountain,
  guest,
  head,
  line,
  live,
  monument,
  nest,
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
  wadingFountain,
} from '../../../../kit/index.ts';

/**
 * These three tints are handed to dyed. The statues b1 to b17 each wear one of them, while the
 * second picture of each pair under changing is left undyed, and by that one sees who has woken.
 * The mailbox and the urn are dyed as well, to pass for statues.
 */
const BRONZE = '#C8944E';
const STONE = '#CDD3E2';
const PATINA = '#86BBA6';
/** Somebody painted from head to foot, in the colour of what he plays. */
const statue = (metal: string, look: PersonOptions, ...more: Drawing[]) =>
  dyed(stack(person({ shadow: false, mood: 'calm', ...look }), more), metal);
/**
 * The five looks from here to reader are shared by a statue and by the same person awake, so that
 * he is known again in his own colours. They name no pose: each user adds one after the spread,
 * where it wins over what came before. In statue, too, a mood in the look replaces 'calm', as b1
 * does with 'doubt'.
 */
const general: PersonOptions = { as: 'general' };
const angel: PersonOptions = { as: 'angel', age: 'child', hair: 'curly', hairColour: 'blonde' };
const lady: PersonOptions = { sex: 'f', outfit: 'gown', hair: 'bun', wears: ['crown'] };
const fiddler: PersonOptions = { outfit: 'suit', hair: 'wavy', colour: '#7A4B8C' };
const reader: PersonOptions = { age: 'old', hair: 'receding', outfit: 'coat', wears: ['glasses'] };
/**
 * Only b7 uses the embrace. Once paid, the two are drawn as separate persons who quarrel, in the
 * same suit and dress; change an outfit here and it must change there, or they seem to be
 * strangers.
 */
const couple = embrace(
  { outfit: 'suit', mood: 'calm', shadow: false },
  { sex: 'f', outfit: 'dress', mood: 'calm', shadow: false },
);
/**
 * What is drawn is a violin, tilted by 40 degrees; b17 has it at (60, -230). The woken fiddler has
 * one of the same size, 120, lying beside him.
 */
const bow = at(prop('violin', 120), 0, 0, { turn: 40 });
/**
 * No figure is given, so the top stays free for a statue from scene.ts. Height and statue belong
 * together: in the back row the base of 190 at y 860 ends at 670, and b7 stands at 204 there; the
 * base of 240 ends at 620, and b15 stands at 254. Both pairs add up to 874, so a base made 10
 * higher needs its statue 10 higher.
 */
const base = (height: number) => monument(undefined, { width: 104, height });
/**
 * The background and the last picture both start from this same empty square, so that the cut from
 * one to the other changes the things in it and not the town. The type of more is taken from the
 * second parameter of scene and follows it if that changes.
 */
const square = (...more: Parameters<typeof scene>[1][]) =>
  scene(place('square', { size: 'full', things: 'none', time: 'day' }), ...more);

/** As tall as the picture: what everybody takes for the corner of a building. */
const ROBE = '#BFC6D8';
/**
 * With lift 0 the robe hangs still; 18 is drawn with 34 once it is awake. The whole lower edge
 * rises by lift, its right corner from -40 to -74, and the feet, drawn first, come out from under
 * it. The right foot takes lift only as yes or no: any value but 0 raises it by 16 and turns it by
 * -12. The four fingers span x 13 to 111 and end at -490, which is why the woken picture lays the
 * nestling at (60, -500); move the hand and that point must follow.
 */
const hem = (lift: number) =>
  stack(
    [-42, 40].map((x, i) =>
      at(
        stack(
          cel('M-40,0V-24Q-34,-54 0,-54Q34,-54 40,-24V0z', '#D3D9E8'),
          line('M-20,-4V-20M0,-4V-24M20,-4V-20', '#8E97B0', 5),
        ),
        x,
        lift && i ? -16 : 0,
        { turn: lift && i ? -12 : 0 },
      ),
    ),
    cel(
      path`M-120,-900H74Q92,-500 106,${-40 - lift}Q70,${-60 - lift} 44,${-36 - lift}T-20,${-38 - lift}T-84,${-36 - lift}H-130z`,
      ROBE,
      {
        inside: stack(
          line('M-70,-900Q-60,-400 -76,-50M-10,-900Q6,-400 -8,-50M40,-900Q58,-420 56,-50', '#98A1BC', 9),
          fill(ellipse(84, -300, 34, 60) + ellipse(60, -96, 44, 22) + ellipse(-70, -70, 50, 20), '#8CBF6A'),
          fill(ellipse(92, -330, 20, 30) + ellipse(48, -102, 22, 10), '#A9D684'),
        ),
      },
    ),
    // One hand hangs out of its sleeve, and has been still for long enough.
    cel('M16,-900H112Q120,-720 128,-612Q74,-584 -6,-606Q8,-720 16,-900z', '#D3D9E8', {
      inside: line('M50,-900Q50,-720 40,-620M88,-900Q94,-720 96,-620', '#98A1BC', 8),
    }),
    cel(roundRect(18, -620, 86, 84, 26), '#E3E8F3'),
    [26, 50, 74, 98].map((x) => cel(roundRect(x - 13, -540, 25, 50, 12), '#E3E8F3', { line: 4.5 })),
    prop('spider-web', 76, { x: -34, y: -680, line: 0 }),
  );
/** It has been at home there for long enough. */
const nestling = stack(prop('hatching-chick', 62, { y: -56 }), at(nest(), 0, -30));
/**
 * Places are in the coordinates of the whole picture. The order matters, because slices divide the
 * list: the first two are painted into still, the last three into nearest, which scene.ts lays
 * over the basin. A new entry at the front would push the fiddler into the nearer group.
 */
const FROZEN: readonly (readonly [look: PersonOptions, x: number, y: number, scale: number])[] = [
  [{ pose: 'cheer', outfit: 'towel', hair: 'curly' }, 176, 1120, 0.66],
  [{ ...fiddler, pose: 'violin' }, 828, 1120, 0.66],
  [{ inside: 'ox', pose: 'hips' }, 196, 1330, 0.72],
  [{ ...angel, pose: 'up' }, 316, 1336, 0.62],
  [{ ...general, pose: 'point' }, 800, 1330, 0.72],
];

/**
 * Whoever stands left of 500 looks right and the others look left, so all five face the middle,
 * where scene.ts seats the real one: x 176 gives 1, x 828 gives -1. The look is spread last and
 * could replace both mood and direction; none in FROZEN does.
 */
const stands = (look: PersonOptions, x: number) => person({ mood: 'shock', look: x < 500 ? 1 : -1, ...look });

/**
 * The numbers tie three files together: b2 is the statue, 2 under changing holds first the thing
 * that takes the coin and then the woken figure, and index.ts hides b2 when 2 is done. A new
 * statue needs its entry in each. The picture still leaves out the bases and the fountain, because
 * scene.ts puts the basin there in two halves with the real one between them.
 */
export default pictures('f22707', {
  bg: square(
    // Behind so many who stand still the town is only haze.
    put(fill('M0,0H1000V1030H0z', '#BFE9FB', { opacity: 0.72 }), 0, 0),
    put(base(190), 400, 860),
    put(base(220), 520, 860),
    put(base(200), 644, 860),
    put(base(240), 794, 860),
    put(fountain({ width: 290 }), 590, 1050),
    put(base(80), 418, 990),
    put(base(80), 790, 990),
    put(cel(path`M40,1176H356V1400H40z`, '#AEB6CC'), 0, 0),
  ),
  /** For the first time today they stand perfectly still. */
  still: square(
    put(fill('M0,0H1000V1030H0z', '#BFE9FB', { opacity: 0.72 }), 0, 0),
    ...FROZEN.slice(0, 2).map(([look, x, y, scale]) => put(stands(look, x), x, y, { scale })),
  ),
  nearest: stack(FROZEN.slice(2).map(([look, x, y, scale]) => at(stands(look, x), x, y, { scale }))),
  ripples: line('M-110,0q18,-12 36,0t36,0M40,0q18,-12 36,0t36,0M-60,22q18,-12 36,0t36,0t36,0', '#FFFFFF', 7),
  basinBack: wadingFountain('back'),
  basinFront: wadingFountain('front'),
  real: creature(
    '真石像',
    dyed(
      stack(
        person({ age: 'old', as: 'immortal', pose: 'sit', mood: 'happy', shadow: false }),
        prop('dove', 62, { x: 84, y: -214 }),
        [-44, 44].map((x) =>
          stack(
            cel(path`M${x - 34},34V-6Q${x - 30},-34 ${x},-34Q${x + 30},-34 ${x + 34},-6V34z`, '#D3D9E8'),
            line(path`M${x - 16},-14V0M${x},-18V0M${x + 16},-14V0`, '#8E97B0', 5),
          ),
        ),
      ),
      STONE,
    ),
  ),
  plinth: stack(
    cel(polygon([-130, 0], [130, 0], [150, 60], [-150, 60]), '#C9C3D9'),
    cel(roundRect(-150, 60, 300, 60, 4), '#AEB6CC'),
    fill(ellipse(-40, 32, 30, 17) + ellipse(40, 32, 30, 17), '#FFFFFF'),
  ),
  pigeon: prop('dove', 62),
  /** Hollow as well, but nobody is inside: whoever wakes has feet. */
  mailbox: dyed(
    stack(
      cel('M-44,84V-40Q-44,-84 0,-84Q44,-84 44,-40V84z', '#F4F6FF', { inside: line('M-46,14H46', '#A9B0C6', 6) }),
      cel(roundRect(-52, -44, 104, 20, 8), '#F4F6FF'),
      cel(roundRect(-31, -13, 62, 15, 6), '#2A2A36', { line: 4 }),
    ),
    PATINA,
  ),
  urn: dyed(
    stack(
      cel('M-40,-30H40L26,50H-26z', '#E3E8F3', { inside: line('M-40,10H40', '#A9B0C6', 6) }),
      cel(roundRect(-50, -46, 100, 24, 8), '#F4F6FF'),
      cel(ellipse(0, -46, 46, 13), '#33333F'),
    ),
    STONE,
  ),
  token: coin('', 52),
  banner: card.whole(
    '#8CD0EE',
    dyed(head({ ...angel, face: { eyes: 'shut', mouth: 'wail', brow: -14 } }), PATINA),
    { x: 112, y: 104, scale: 1.5 },
    [prop('dashing-away', 74), 208, 122],
    [prop('dove', 66), 250, 44, { turn: -14 }],
    [prop('dove', 50), 196, 30, { turn: 10 }],
    [prop('dove', 46), 274, 98],
  ),
  boy: live('chengGuo', { pose: 'hold', look: 1, holds: [undefined, prop('popcorn', 110)] }),
  /** They cannot hold out a hand: each has something that takes money, and is part of the pose. */
  b1: statue(BRONZE, { pose: 'think', mood: 'doubt', outfit: 'robe', hair: 'curly' }),
  b2: dyed(
    stack(at(person({ ...general, shadow: false, pose: 'point' }), -10, -96), prop('horse', 340, { y: -150 })),
    BRONZE,
  ),
  b3: statue(STONE, { pose: 'cheer', outfit: 'towel', hair: 'curly' }),
  b5: statue(PATINA, { ...angel, pose: 'up' }),
  b7: dyed(couple, BRONZE),
  b14: statue(BRONZE, { ...reader, pose: 'hold' }, prop('newspaper', 130, { y: -170 })),
  b15: statue(PATINA, { ...lady, pose: 'wave' }),
  b16: dyed(
    stack(
      prop('ox', 330, { y: -140 }),
      prop('running-shoe', 70, { x: -70, y: -16 }),
      prop('running-shoe', 70, { x: 70, y: -16 }),
    ),
    BRONZE,
  ),
  b17: statue(STONE, { ...fiddler, pose: 'violin' }, at(bow, 60, -230)),
  b18: hem(0),
  ...changing({
    1: [
      dyed(
        stack(
          line('M-74,-50h-26M74,-50h26', '#5A3A2C', 14),
          cel('M-78,-70H78L64,0H-64z', '#E8B070'),
          cel(ellipse(0, -70, 82, 20), '#5A3A2C'),
        ),
        BRONZE,
      ),
      guest('沉思的', { pose: 'cheeks', mood: 'shock', outfit: 'robe', hair: 'curly' }),
    ],
    2: [
      dyed(
        stack(
          cel('M-56,-74H56L66,20Q0,50 -66,20z', '#E8B070', { inside: line('M-56,-20Q0,0 56,-20', '#8A5A30', 7) }),
          cel(ellipse(0, -74, 60, 18), '#5A3A2C'),
        ),
        BRONZE,
      ),
      stack(
        at(person({ ...general, pose: 'give', mood: 'laugh', shadow: false }), -150, 0),
        prop('horse', 340, { x: 70, y: -150 }),
        prop('sparkling-heart', 60, { x: -50, y: -330 }),
      ),
    ],
    3: [
      dyed(stack(cel(ellipse(0, 0, 66, 66), '#F4F6FF'), cel(ellipse(0, 0, 40, 40), '#C6CCE0', { line: 4 })), STONE),
      stack(
        person({ pose: 'run', mood: 'laugh', outfit: 'sport', hair: 'curly', shadow: false }),
        prop('flying-disc', 100, { x: 150, y: -350 }),
        prop('dog', 150, { x: 170, y: -190, turn: -24 }),
      ),
    ],
    5: [
      stack(
        fill(ellipse(0, 0, 190, 44), '#8FE3FA'),
        line('M-160,-8q18,-12 36,0t36,0M60,18q18,-12 36,0t36,0', '#FFFFFF', 7),
        [
          [-96, 14],
          [-30, -10],
          [20, 16],
          [104, -8],
        ].map(([x = 0, y = 0]) => at(coin('', 56), x, y)),
      ),
      stack(
        person({ ...angel, shadow: false, pose: 'cover', face: { eyes: 'shut', mouth: 'wail', brow: -14 } }),
        prop('dashing-away', 110, { x: 120, y: -180, flip: true }),
        prop('dove', 80, { x: -150, y: -330 }),
        prop('dove', 70, { x: 160, y: -350, flip: true }),
        prop('dove', 60, { x: 30, y: -420 }),
      ),
    ],
    7: [
      prop('gloves', 130),
      stack(
        at(person({ pose: 'point', mood: 'angry', outfit: 'suit', look: 1, shadow: false }), -66, 0),
        at(person({ sex: 'f', pose: 'scold', mood: 'angry', outfit: 'dress', look: -1, shadow: false }), 110, 0),
        prop('gloves', 90, { x: 32, y: -196 }),
      ),
    ],
    14: [
      stack(
        cel('M-56,-70L-46,0Q0,14 46,0L56,-70z', '#4A4763', { inside: line('M-60,-44H60', C.red, 14) }),
        cel(ellipse(0, -70, 84, 20), '#5F5B7E'),
        fill(ellipse(0, -70, 52, 11), '#26233A'),
      ),
      guest('看报的', { ...reader, pose: 'hold', mood: 'laugh', holds: [prop('rolled-up-newspaper', 100), undefined] }),
    ],
    15: [
      dyed(prop('diya-lamp', 150), PATINA),
      stack(
        person({
          ...lady,
          pose: 'cheer',
          face: { eyes: 'half', mouth: 'wavy', brow: -14, signs: ['sweat'] },
          shadow: false,
        }),
        prop('fire', 90, { x: -128, y: -400 }),
        prop('diya-lamp', 100, { x: -128, y: -350 }),
      ),
    ],
    16: [
      stack(cel(ellipse(0, 0, 74, 40), '#E8B070'), cel(roundRect(-44, -9, 88, 18, 9), '#3A2A20', { line: 4 })),
      stack(
        at(person({ inside: 'ox', pose: 'hips', mood: 'laugh', shadow: false }), -100, 0),
        at(
          person({ outfit: 'onesie', colour: '#8A5A3C', legs: '#8A5A3C', mood: 'dizzy', pose: 'shrug', shadow: false }),
          100,
          0,
        ),
      ),
    ],
    17: [
      stack(
        cel(
          'M-108,-36C-108,-82 -56,-80 -36,-60C-16,-70 8,-66 26,-52L110,-48V-20L26,-16C8,-2 -16,2 -36,-8C-56,12 -108,10 -108,-36z',
          '#4A4763',
        ),
        fill(
          'M-92,-36C-92,-66 -58,-64 -38,-44C-16,-54 4,-50 22,-40L96,-37V-31L22,-28C4,-18 -16,-14 -38,-24C-58,-4 -92,-6 -92,-36z',
          '#E8455E',
        ),
      ),
      stack(
        person({ ...fiddler, pose: 'squat', mood: 'doubt', look: -1, shadow: false }),
        prop('violin', 120, { x: 120, y: -60 }),
        prop('white-question-mark', 80, { x: -110, y: -260 }),
      ),
    ],
    18: [nestling, stack(hem(34), at(nestling, 60, -500))],
  }),
});
