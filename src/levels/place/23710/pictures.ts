/** For sixty years a bear looks on with one eye, in one room. */
import {
  at,
  C,
  carton,
  cel,
  creature,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  glowing,
  guest,
  line,
  luckySign,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread first into each of the daughter's looks, so whatever is written after it wins: p0 to p4
 * keep the brown hair, while p5, seated and GRANNY replace it with grey.
 */
const GIRL = { sex: 'f', hairColour: 'brown' } as const;
/**
 * FUR covers head, ears, arms, belly and feet; SOLE is the pale tone inside the ears, on the
 * muzzle, the belly and the feet. Head and body are separate drawings, so they match only as long
 * as both take their colours from here.
 */
const [FUR, SOLE] = ['#B5713F', '#F0C89A'];
/**
 * Drawn round 0,0 so that it can be scaled in place: 0.8 in the pocket and as a loose picture,
 * 0.74 as an eye, 1.5 in the child's hand. The four holes are joined into one path and need a
 * single fill.
 */
const button = stack(
  cel(ellipse(0, 0, 21), '#4A3550', { line: 5, inside: line(ellipse(0, 0, 14), '#7A6088', 4) }),
  fill(
    [
      [-5, -5],
      [5, -5],
      [-5, 5],
      [5, 5],
    ]
      .map(([x = 0, y = 0]) => ellipse(x, y, 2.6))
      .join(''),
    '#F0E4FF',
  ),
);
/** Its head; where one eye was there is a thread, or a purple button. */
const bearHead = (eye: Drawing, mouth = 'M-14,34Q0,42 14,34') =>
  stack(
    [-1, 1].map((side) => cel(ellipse(side * 42, -36, 18), FUR, { inside: fill(ellipse(side * 42, -36, 9), SOLE) })),
    cel(ellipse(0, 6, 54, 48), FUR),
    cel(ellipse(0, 26, 25, 20), SOLE, { line: 4 }),
    cel(ellipse(0, 17, 9, 6), '#3D2436', { line: 0 }),
    line(mouth, '#3D2436', 4),
    fill(ellipse(23, -6, 9), '#3D2436'),
    fill(ellipse(20, -9, 3), '#FFFFFF'),
    at(eye, -23, -6),
  );
/**
 * The order makes the depth: arms first, behind the belly, and the feet last, in front of it. The
 * origin lies near the seat, with the belly reaching up to -50 - 54 = -104; both whole bears below
 * rely on that height to hide the neck under the chin.
 */
const bearBody = stack(
  [-1, 1].map((side) => cel(ellipse(side * 44, -56, 20, 34), FUR)),
  cel(ellipse(0, -50, 50, 54), FUR, { inside: fill(ellipse(0, -40, 28, 32), SOLE) }),
  [-1, 1].map((side) => cel(ellipse(side * 36, -14, 27, 26), FUR, { inside: fill(ellipse(side * 36, -12, 14), SOLE) })),
);
/**
 * What is left where the eye was: a pale patch with a dashed rim, a red cross of thread and a
 * loose end. That end runs from 9,9 down to 9,31, well past the patch's radius of 16; as bearHead
 * draws the eye last, it hangs over the muzzle instead of vanishing behind it.
 */
const torn = stack(
  fill(ellipse(0, 0, 16), '#DFA56E'),
  line(ellipse(0, 0, 16), '#8A4F2A', 3, { dash: '6 5' }),
  line('M-9,-9L9,9M9,-9L-9,9M9,9q8,8 0,22', '#D9353F', 5),
);
/**
 * Keeps the body's origin, so it can be set on a seat. The head is enlarged by 1.24, which puts
 * the chin at -134 + 54 * 1.24, about -67, well below the body's top at -104, so no gap shows. The
 * mouth's middle point (31) lies above its corners (37), which turns the default smile into a
 * frown.
 */
const oneEyed = stack(bearBody, at(bearHead(torn, 'M-12,37Q0,31 12,37'), 0, -134, { scale: 1.24 }));
/**
 * Here the head keeps the origin and the body moves down by 146: its top comes to 42, under the
 * chin at 54. At 0.74 the button has a radius of about 15.5, nearly the 16 of the torn patch, so
 * it fills the same place. The red cross is drawn outside that scaling; its ends at 4 just reach
 * over the holes, which have moved in from 5 to 3.7.
 */
const bothEyes = stack(
  at(bearBody, 0, 146),
  bearHead(stack(at(button, 0, 0, { scale: 0.74 }), line('M-4,-4L4,4M4,-4L-4,4', '#E8503F', 3)), 'M-18,30Q0,50 18,30'),
);
/**
 * Stands on y 0, and the seat is drawn after the legs to cover their tops. The seat spans -118 to
 * -90; the scene sets the bear 106 above the stool (600 against 706), which falls inside that
 * span. A change of height here needs the same change there.
 */
const stool = stack(
  rod('M-62,0L-50,-96M62,0L50,-96', '#8A5A3C', 12, { line: 5 }),
  cel(roundRect(-82, -118, 164, 28, 12), '#E8A94A'),
);
/** The same room, so many years later: the sun lays the window on the floor. */
const room = (year: number, wall: string, dark: boolean, ...more: readonly Drawing[]) =>
  ownScene(
    wall,
    fill(
      Array.from({ length: 36 }, (_, i) => ellipse(60 + (i % 9) * 116, 40 + Math.floor(i / 9) * 122, 6)).join(''),
      '#FFFFFF',
      { opacity: 0.35 },
    ),
    cel('M-20,500H1020V800H-20z', '#C98F5F', {
      inside: line('M0,560H1000M0,640H1000M300,500V560M640,500V560M480,560V640M820,560V640', '#AB7446', 5),
    }),
    fill('M-20,484H1020V504H-20z', '#FFF6E3'),
    // The door keeps the girl's height.
    cel(roundRect(500, 150, 176, 352, 6), '#FFF6E3'),
    cel(roundRect(516, 166, 144, 336, 4), year === 2 ? '#8A5A3C' : '#B8763A', {
      inside: line('M536,190h104v120h-104zM536,340h104v130h-104z', '#8A5A3C', 5),
    }),
    cel(ellipse(644, 344, 8), C.yellow, { line: 4 }),
    line(
      [470, 440, 396, 340, 312]
        .slice(0, year + 1)
        .map((y) => `M502,${y}h-18`)
        .join(''),
      '#E0453A',
      6,
    ),
    fill('M430,560H760L840,790H370z', dark ? '#8FA0E8' : '#FFE9A8', { opacity: dark ? 0.3 : 0.55 }),
    line('M595,560L605,790M400,668H800', dark ? '#6A70B0' : '#C98F5F', 8),
    // A chest of drawers, and what lies on it.
    cel(roundRect(770, 470, 130, 130, 8), '#E8A94A', {
      inside: line('M770,512H900M770,556H900M820,492h30M820,536h30M820,580h30', '#B5713F', 5),
    }),
    at(prop('framed-picture', 112), 790, 190),
    ...more,
  );
/** It loses a leaf for every tomorrow. */
const calendar = (leaves: number, day = '明天') =>
  stack(
    [...Array(leaves).keys()].map((i) => cel(roundRect(-38 + i * 3, -40 + i * 3, 76, 84, 5), '#FFFFFF', { line: 4 })),
    at(
      stack(fill(roundRect(-36, -38, 72, 22, 4), '#E8503F'), at(words(day, 28), 0, 12)),
      (leaves - 1) * 3,
      (leaves - 1) * 3,
    ),
  );
/**
 * The thread is drawn first, so the needle lies over its beginning. It runs down and to the left,
 * towards the side where the bear stands in the last scene, at 500 against the tailor's 692.
 */
const needle = stack(line('M-10,-46Q-90,-40 -147,77', '#E8503F', 5), rod('M4,14L-10,-50', '#DDE6F2', 5, { line: 3 }));
/**
 * The undefined entry holds the place of the first arm, so that the reach belongs to the second.
 * Its target lies to the right because the last scene puts her at 326 and the bear at 500; if they
 * change sides, the sign of x must change too.
 */
const GRANNY: PersonOptions = {
  ...GIRL,
  hair: 'bun',
  hairColour: 'grey',
  outfit: 'granny',
  wears: ['glasses'],
  mood: 'happy',
  // One arm round him.
  armsDo: [undefined, { to: [122, 226] }],
  shadow: false,
};
/** Well over ninety, and half as large as he was. */
const TAILOR: PersonOptions = {
  age: 'old',
  hair: 'bald',
  hairColour: 'white',
  outfit: 'vest',
  wears: ['glasses', 'longBeard'],
  mood: 'happy',
  armsDo: [{ to: [-46, 214] }, undefined],
  holds: [needle, undefined],
  shadow: false,
};
/**
 * Rests on y 0. The lid is 4 wider on each side and overlaps the box by 8, from -42 to -34, so no
 * wall shows between them.
 */
const sewingBox = stack(
  cel(roundRect(-38, -42, 76, 42, 8), '#F2A7C0'),
  cel(roundRect(-42, -50, 84, 16, 6), '#E0708F'),
  prop('thread', 34, { y: -18 }),
);
/** In his pocket there is something round, for sixty years. */
const dadOf = (look: PersonOptions, keeps = true) =>
  guest('爸爸', {
    hair: 'short',
    outfit: 'checked',
    look: -1,
    mood: 'happy',
    bears: {
      pocket: stack(
        keeps && at(button, 0, -14, { scale: 0.8 }),
        cel('M-20,-10H20V14Q0,30 -20,14z', '#C8554A', { line: 4 }),
      ),
    },
    ...look,
  });
/**
 * The handles come after the rope and hide its cut ends: these lie at y -30, and each handle
 * reaches from -54 to -24.
 */
const skip = stack(
  rod('M-40,-30Q0,120 40,-30', C.pink, 4, { line: 2.5 }),
  [-40, 40].map((x) => cel(roundRect(x - 7, -54, 14, 30, 5), C.yellow)),
);
/**
 * The tooth is drawn after the box and sits in front of its upper edge at -16.
 */
const toothBox = stack(cel(roundRect(-28, -16, 56, 36, 8), '#8FD0E8'), prop('tooth', 30, { y: -20 }));
/**
 * The cord is drawn first, so that the board hides its ends. The board does not grow with its
 * text: three characters at size 32 take about 96 of the 124, while a fourth would run over the
 * edge. The writing is white, so the colour passed in has to be dark enough to carry it.
 */
const plate = (text: string, colour: string) =>
  stack(
    line('M-40,-30L0,-54L40,-30', '#3D2436', 5),
    cel(roundRect(-62, -32, 124, 50, 8), colour),
    at(words(text, 32, { colour: '#FFFFFF' }), 0, -6),
  );
/** Her scarf from the station, half of it wool again. */
const unravelled = stack(
  prop('yarn', 52, { tint: '#E8455E' }),
  line('M14,14q26,4 22,22', '#E8455E', 4),
  cel('M24,30H54V66H24z', '#E8455E', { line: 4, inside: line('M20,42H58M20,56H58', '#FFFFFF', 5) }),
);
/**
 * Used twice, as garment 53 at the station and as one of the MEMORIES, so a change here shows in
 * both places.
 */
const ticketCase = stack(cel(roundRect(-26, -30, 52, 60, 6), '#8A5A3C'), prop('ticket', 40, { y: -4 }));
/**
 * Garment 58 of the wedding page. It bears the same character as the lucky signs in bg4 and among
 * the MEMORIES.
 */
const sweets = stack(cel(roundRect(-30, -20, 60, 40, 8), '#E8303F'), at(words('囍', 28, { colour: C.yellow }), 0, 0));
/**
 * The cushion comes last and hides the posts down to y 40; only their lower part, to 100, and the
 * curved rocker stay in view. Its pink is the one given to dress 44 on the first page, and that
 * match is what makes the old cloth recognisable, so the two colours have to change together.
 */
const chairPad = stack(
  rod('M-90,96Q0,130 90,96', '#B5713F', 11),
  rod('M-66,100V-70M66,100V-70', '#B5713F', 9),
  // What was a nightgown still has its collar.
  cel(roundRect(-70, -110, 140, 150, 26), '#F7B8CE', {
    inside: stack(cel('M-34,-116Q0,-70 34,-116z', '#FFFFFF', { line: 4 }), line('M0,-90V40M-70,10H70', '#FFFFFF', 6)),
  }),
);
/**
 * Picture 51 of the first page, and again the first of the MEMORIES.
 */
const night_ = glowing(prop('crescent-moon', 44));
/**
 * Exported as flower, the picture the scene places on the wedding page under the node name
 * flowerNode.
 */
const rosebud = stack(prop('rose', 46));

/**
 * Each entry gives a drawing, its place on the sewn screen and its tilt; all are enlarged by 1.2
 * there. The places leave the middle free for the last calendar leaf at 560,560: at 1.7 it is
 * about 130 wide and ends near x 625, while the door plate at 752 begins near 678.
 */
const MEMORIES: readonly (readonly [Drawing, x: number, y: number, turn: number])[] = [
  [night_, 188, 492, -8],
  [luckySign(76, '囍'), 410, 500, 0],
  [plate('别进来', C.red), 752, 512, 5],
  [note(['我和爸'], { width: 92, height: 76 }), 476, 730, -5],
  [ticketCase, 618, 734, 8],
];

/**
 * The keys are the names by which scene and rules find a picture, and the numbered garments must
 * agree with the ids in PARTS. The calendars count down while their names count up: calendar1 has
 * six leaves, calendar6 one. Only dad2 to dad5 carry the button in the pocket. For dad1 it is
 * still garment 60 of the child, and for dad6 it is a picture of its own that can be dragged;
 * leaving it in either pocket would show it twice.
 */
export default pictures('f23710', {
  bg0: room(0, '#A39EE6', true, at(shine(250), 256, 440)),
  bg1: room(1, '#FFDDB0', false, at(note(['我和爸'], { width: 92, height: 76, turn: -5 }), 800, 318)),
  bg2: room(2, '#A9BDE4', false, at(prop('guitar', 150), 806, 400, { turn: 14 })),
  bg3: room(3, '#F0B898', false, at(carton({ width: 110, height: 70 }), 836, 466)),
  bg4: room(4, '#F9C2CE', false, at(luckySign(90, '囍'), 588, 260)),
  bg5: room(5, '#D5E0EE', false),
  stool,
  oneEyed,
  sewingBox,
  ...Object.fromEntries([6, 5, 4, 3, 2, 1].map((leaves, i) => [`calendar${i + 1}`, calendar(leaves)])),
  sewn: ownScreen(
    '#D5E0EE',
    fill(
      Array.from({ length: 60 }, (_, i) => ellipse(60 + (i % 9) * 116, 440 + Math.floor(i / 9) * 150, 8)).join(''),
      '#FFFFFF',
      { opacity: 0.5 },
    ),
    // Sixty-five years hang on one wall.
    MEMORIES.map(([thing, x, y, turn]) => at(thing, x, y, { turn, scale: 1.2 })),
    at(calendar(1, '今天'), 560, 560, { scale: 1.7 }),
  ),
  wife: creature('奶奶', at(person(GRANNY), 0, 0, { scale: 2.2 })),
  whole: creature('小熊', at(bothEyes, 0, 0, { scale: 2.4 })),
  button: at(button, 0, 0, { scale: 0.8 }),
  tailor: creature('爸爸', at(person(TAILOR), 0, 0, { scale: 1.65 })),
  ...dressUp(
    'p0',
    '女儿',
    { ...GIRL, age: 'toddler', hair: 'twin', outfit: 'vest', mood: 'happy' },
    { 44: { outfit: 'dress', colour: '#F7B8CE' }, 60: ['rightHand', at(button, 0, -18, { scale: 1.5 })] },
  ),
  ...dressUp(
    'p1',
    '女儿',
    { ...GIRL, age: 'child', hair: 'twin', outfit: 'school', mood: 'happy', beams: 'laugh' },
    { 43: ['backpack', C.red], 45: ['leftHand', at(skip, 0, 10, { scale: 0.7 })], 46: ['rightHand', toothBox] },
  ),
  ...dressUp(
    'p2',
    '女儿',
    { ...GIRL, age: 'teen', hair: 'tail', outfit: 'hoodie', mood: 'angry', beams: 'doubt' },
    { 47: 'headphones' },
  ),
  ...dressUp(
    'p3',
    '女儿',
    { ...GIRL, hair: 'tail', outfit: 'coat', mood: 'calm', beams: 'sad' },
    { 53: ['rightHand', ticketCase], 54: ['scarf', '#E8455E'] },
  ),
  ...dressUp(
    'p4',
    '女儿',
    { ...GIRL, hair: 'bun', outfit: 'gown', mood: 'happy', beams: 'love' },
    {
      56: 'veil',
      58: ['leftHand', sweets],
      61: ['rightHand', at(plate('常回来', C.green), 0, 30, { scale: 0.8 })],
    },
  ),
  ...dressUp(
    'p5',
    '女儿',
    { ...GIRL, hair: 'bun', hairColour: 'grey', outfit: 'granny', mood: 'happy', beams: 'love' },
    { 55: 'glasses', 57: ['leftHand', unravelled] },
  ),
  seated: creature(
    '女儿',
    person({
      ...GIRL,
      hair: 'bun',
      hairColour: 'grey',
      outfit: 'granny',
      mood: 'happy',
      wears: ['glasses'],
      pose: 'sit',
      holds: [unravelled, undefined],
    }),
  ),
  dad1: dadOf({ mood: 'sleep', armsDo: ['hips', { to: 'mouth' }] }, false),
  dad2: dadOf({ outfit: 'tee', mood: 'laugh', pose: 'cheer' }),
  dad3: dadOf({ mood: 'shy', hairColour: 'brown' }),
  dad4: dadOf({ outfit: 'coat', colour: '#7A8FB5', mood: 'cry', pose: 'wave' }),
  dad5: dadOf({ hair: 'receding', outfit: 'suit', mood: 'cry', wears: ['moustache'] }),
  // What he keeps there can be taken out by now.
  dad6: dadOf(
    {
      age: 'old',
      hair: 'bald',
      hairColour: 'white',
      outfit: 'vest',
      wears: ['glasses', 'longBeard'],
      mood: 'happy',
      leans: -6,
      armsDo: [{ to: [-80, 130] }, { to: [84, 190] }],
      holds: [rod('M-22,-14Q-20,-34 0,-30V128', '#8A5A3C', 9, { line: 4 }), undefined],
    },
    false,
  ),
  flower: rosebud,
  50: prop('open-book', 72),
  51: night_,
  48: plate('别进来', C.red),
  49: prop('red-apple', 50),
  52: prop('luggage', 108),
  59: chairPad,
  banner: poster('#F2B48A', 'rays', [oneEyed, 130, 214, { scale: 0.94 }], [button, 254, 150, { scale: 1.5 }]),
});
