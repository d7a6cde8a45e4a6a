import {
  aside,
  bump,
  change,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  pause,
  remark,
  type Step,
  say,
  show,
  swap,
  together,
} from '../../../common/fix/index.ts';

/** The line winds over the square, from the sill of the van to its far side. */
export const QUEUE = [
  { x: 110, y: -450, scale: 0.98 },
  { x: 290, y: -330, scale: 0.7 },
  { x: 222, y: -96, scale: 0.56 },
  { x: 146, y: -64, scale: 0.53 },
  { x: 72, y: -56, scale: 0.53 },
  { x: 2, y: -50, scale: 0.53 },
  { x: 298, y: -76, scale: 0.53 },
];

/** The rider has read it right; the customer answers and carries it off, the line moves up, and the next label is read out. */
const served = (k: number): Step[] => [
  pause(2.2),
  say(`40${k}`),
  moveTo('daizi', { x: 130, y: -250, scale: 0.36 }, 0.3),
  pause(0.4),
  together(...[`ren${k}`, 'daizi', ...(k === 5 ? ['throne'] : [])].map((name) => moveTo(name, { x: 570 }, 1))),
  hide([`scene${k}`, `ren${k}`, ...(k < 5 ? [`scene${k}_answer`] : [])]),
  moveTo('daizi', { x: -214, y: -720, scale: 1 }, 0),
  show(`scene${k + 1}`),
  together(
    moveTo('daizi', { y: -208 }, 0.35),
    ...QUEUE.slice(0, 7 - k).map((place, i) => moveTo(`ren${k + 1 + i}`, place, 0.35)),
  ),
  ...(k === 6 ? [show('wife')] : []),
  // What is read out can be put right at once.
  ...(k > 3 ? [say(`10${k + 1}`), remark(`20${k + 1}`)] : [remark(`10${k + 1}`)]),
];
const whole = (k: number): Step[] => [
  effect('snap'),
  hide(`scene${k}`),
  show(`scene${k}_answer`),
  bump(`scene${k}_answer`),
];

type Push = readonly [string, 'up' | 'down'];
/** Two pieces are one character, whichever of them is pushed. */
const joins = (id: string, one: Push, other: Push, runs: readonly Step[]): Fix[] =>
  [one, other].map(([on, along]) => ({ on, do: 'slide', along, way: 26, unless: [id], id, runs }));
/** The second name has two such characters. */
const HALVES: readonly (readonly [string, string, Push, Push])[] = [
  ['tian', 'yang', ['scene2_dan_top', 'up'], ['kou', 'down']],
  ['yang', 'tian', ['scene2_dan_bottom', 'down'], ['da', 'up']],
];

/** Before the line, or behind it. */
const ahead = (z: number): Step =>
  change('retired', (man) => {
    man.zIndex = z;
  });
/** Who hears a name of theirs comes to the van for it, and goes home with nothing. */
const comes = (who: string, from: { x: number; y: number; scale: number }, line: string): Step[] =>
  who === 'retired'
    ? [
        ahead(1),
        moveTo(who, { x: -14, y: -214, scale: 0.74 }, 0.35, 'quadOut'),
        say(line, 'called'),
        moveTo(who, from, 0.35),
        ahead(0),
      ]
    : [moveTo(who, { x: 6, y: -440, scale: 0.92 }, 0.35, 'quadOut'), say(line), moveTo(who, from, 0.35)];
/** Whoever taps or pulls there from one parcel to the next hears why not. */
const answers = (on: string, line: string, from: string, to: string): Fix[] =>
  (['tap', 'pull'] as const).map((way) => ({
    on,
    do: way,
    needs: [from],
    unless: [to],
    again: true,
    runs: [say(line)],
  }));
/** Where he stands while the second one is served. */
const BOY = { x: 72, y: -56, scale: 0.53 };
const RETIRED = { x: 108, y: 56, scale: 0.47 };

export default {
  total: 70,
  opening: [remark('101')],
  fixes: [
    ...joins('1', ['scene1_da', 'up'], ['li', 'down'], [hide('nobody'), ...whole(1), ...served(1)]),
    ...HALVES.flatMap(([half, other, ...pieces]) =>
      pieces.flatMap(([on, along]): Fix[] => [
        { on, do: 'slide', along, way: 20, unless: [half, other], done: half, runs: [effect('snap')] },
        { on, do: 'slide', along, way: 20, needs: [other], id: '2', runs: [...whole(2), ...served(2)] },
      ]),
    ),
    ...joins('3', ['scene3_tian', 'down'], ['shi', 'up'], [...whole(3), ...served(3)]),
    ...joins('4', ['scene4_ba', 'up'], ['ri', 'down'], [...whole(4), ...served(4)]),
    // What can be read, too, has somebody who answers to it.
    { on: 'scene1_da', do: 'down', way: 26, follows: false, again: true, runs: comes('retired', RETIRED, 'morning') },
    { on: 'scene3_tian', do: 'up', way: 26, follows: false, again: true, runs: comes('retired', RETIRED, 'out') },
    { on: 'xiao', do: 'down', way: 20, follows: false, again: true, runs: comes('ren6', BOY, 'lamb') },
    { on: 'ri', do: 'up', way: 20, follows: false, again: true, runs: comes('retired', RETIRED, 'day') },
    { on: 'door_close', needs: ['4'], uses: true, runs: [effect('door'), swap('door_close', ['door_open', 'toilet'])] },
    // Nobody in his state walks.
    ...answers('ren5', 'stuck', '4', '5'),
    ...answers('scene5', 'urgent', '4', '5'),
    ...answers('scene7', 'number', '6', '7'),
    ...answers('wife', 'look', '6', '7'),
    {
      on: 'toilet',
      do: 'drop',
      onto: 'front',
      id: '5',
      runs: [
        effect('splash'),
        hide('toilet'),
        show('throne'),
        moveBy('ren5', { y: -44 }, 0.2),
        ...served(5),
        swap('door_open', 'door_close'),
      ],
    },
    {
      on: 'book',
      do: 'drop',
      onto: 'waimaiyuan_box',
      needs: ['5'],
      id: '6',
      runs: [effect('page'), hide('book'), moveBy('fu', { y: -50 }, 0.15), ...served(6)],
    },
    ...(['up', 'pull', 'tap'] as const).map(
      (way): Fix => ({
        on: 'pocket_box',
        do: way,
        needs: ['6'],
        unless: ['7'],
        id: '7',
        runs: [effect('phone'), mend('pocket_box')],
      }),
    ),
  ],
  // He leaves as the others do, only faster; it does not help.
  closing: [
    show('secret'),
    bump('secret'),
    say('307'),
    effect('steps'),
    aside(moveTo('ren7', { x: 600 }, 0.5)),
    cutTo('square'),
  ],
} satisfies FixSceneOptions;
