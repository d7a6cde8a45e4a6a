/** The old square on a Saturday: ten statues, nine of them at work. */
import {
  at,
  card,
  changing,
  coin,
  type Drawing,
  dyed,
  fountain,
  guest,
  head,
  live,
  monument,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  scene,
  stack,
} from '../../../../kit/index.ts';

const BRONZE = '#C8944E';
const STONE = '#CDD3E2';
const PATINA = '#86BBA6';
/** Somebody painted from head to foot, in the colour of what he plays. */
const statue = (metal: string, look: PersonOptions, ...more: Drawing[]) =>
  dyed(stack(person({ shadow: false, mood: 'calm', ...look }), more), metal);
const general: PersonOptions = { as: 'general' };
const angel: PersonOptions = { as: 'angel', age: 'child', hair: 'curly', hairColour: 'blonde' };
const lady: PersonOptions = { sex: 'f', outfit: 'gown', hair: 'bun', wears: ['crown'] };
const fiddler: PersonOptions = { outfit: 'suit', hair: 'wavy', colour: '#7A4B8C' };
const reader: PersonOptions = { age: 'old', hair: 'receding', outfit: 'coat', wears: ['glasses'] };
const bow = at(prop('violin', 120), 0, 0, { turn: 40 });
const base = (height: number) => monument(undefined, { width: 104, height });

export default pictures('f22707', {
  bg: scene(
    place('square', { size: 'full', things: 'none', time: 'day' }),
    put(base(178), 192, 855),
    put(base(178), 398, 855),
    put(base(178), 604, 855),
    put(base(178), 808, 855),
    put(fountain({ width: 300 }), 500, 1040),
    put(base(70), 225, 962),
    put(base(70), 770, 962),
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
  boy: live('chengGuo', { pose: 'give', look: 1 }),
  ...changing({
    1: [
      statue(BRONZE, { pose: 'think', mood: 'doubt', outfit: 'robe', hair: 'curly' }),
      guest('沉思的', { pose: 'cheeks', mood: 'shock', outfit: 'robe', hair: 'curly' }),
    ],
    2: [
      dyed(
        stack(at(person({ ...general, shadow: false, pose: 'point' }), -10, -96), prop('horse', 340, { y: -150 })),
        BRONZE,
      ),
      stack(
        at(person({ ...general, pose: 'give', mood: 'laugh', shadow: false }), -150, 0),
        prop('horse', 340, { x: 70, y: -150 }),
        prop('sparkling-heart', 60, { x: -50, y: -330 }),
      ),
    ],
    3: [
      statue(STONE, { pose: 'cheer', outfit: 'towel', hair: 'curly' }, prop('cookie', 90, { x: 128, y: -330 })),
      stack(
        person({ pose: 'run', mood: 'laugh', outfit: 'sport', hair: 'curly', shadow: false }),
        prop('flying-disc', 100, { x: 150, y: -350 }),
        prop('dog', 150, { x: 170, y: -190, turn: -24 }),
      ),
    ],
    5: [
      statue(PATINA, { ...angel, pose: 'up' }),
      stack(
        person({ ...angel, shadow: false, pose: 'cover', face: { eyes: 'shut', mouth: 'wail', brow: -14 } }),
        prop('dashing-away', 110, { x: 120, y: -180, flip: true }),
        prop('dove', 80, { x: -150, y: -330 }),
        prop('dove', 70, { x: 160, y: -350, flip: true }),
        prop('dove', 60, { x: 30, y: -420 }),
      ),
    ],
    7: [
      stack(
        at(statue(BRONZE, { pose: 'hug', outfit: 'suit' }), -46, 0),
        at(statue(BRONZE, { sex: 'f', pose: 'hug', outfit: 'dress' }), 46, 0),
      ),
      stack(
        at(person({ pose: 'point', mood: 'angry', outfit: 'suit', look: 1, shadow: false }), -92, 0),
        at(person({ sex: 'f', pose: 'scold', mood: 'angry', outfit: 'dress', look: -1, shadow: false }), 84, 0),
        prop('gloves', 90, { x: 6, y: -196 }),
      ),
    ],
    14: [
      statue(BRONZE, { ...reader, pose: 'hold' }, prop('newspaper', 130, { y: -170 })),
      guest('看报的', { ...reader, pose: 'hold', mood: 'laugh', holds: [prop('rolled-up-newspaper', 100), undefined] }),
    ],
    15: [
      statue(PATINA, { ...lady, pose: 'wave' }, prop('diya-lamp', 100, { x: 120, y: -360 })),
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
      dyed(
        stack(
          prop('ox', 330, { y: -140 }),
          prop('running-shoe', 70, { x: -70, y: -16 }),
          prop('running-shoe', 70, { x: 70, y: -16 }),
        ),
        BRONZE,
      ),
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
      statue(STONE, { ...fiddler, pose: 'violin' }, at(bow, 60, -230)),
      stack(
        person({ ...fiddler, pose: 'squat', mood: 'doubt', look: -1, shadow: false }),
        prop('violin', 120, { x: 120, y: -60 }),
        prop('white-question-mark', 80, { x: -110, y: -260 }),
      ),
    ],
    18: [
      statue(
        STONE,
        { age: 'old', as: 'immortal', pose: 'hold' },
        prop('spider-web', 70, { x: 60, y: -300 }),
        prop('dove', 80, { y: -440 }),
      ),
      dyed(
        person({ age: 'old', as: 'immortal', pose: 'lotus', face: { eyes: 'shut', mouth: 'wail', brow: -8 } }),
        STONE,
      ),
    ],
  }),
});
