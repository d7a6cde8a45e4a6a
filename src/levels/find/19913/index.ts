import {
  bump,
  change,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  look,
  moveTo,
  pause,
  remark,
  say,
  show,
  sound,
  swap,
  tapped,
} from '../../../common/find/index.ts';
import { tear } from './bill.ts';

/** Interest is paid in goods of ten years ago, and she has a price for each; the principal stands in the glass case. */
const PRICES: Readonly<Record<number, number>> = {
  1: 800,
  2: 600,
  3: 700,
  4: 1500,
  5: 2000,
  6: 100,
  7: 1800,
  8: 500,
  9: 200,
  10: 1800,
};
/** What he carries over to her; the paper frog goes by itself, and the harmonica is worth what he can play. */
const GOODS = [2, 3, 4, 5, 6, 7, 8, 10] as const;

/** A bell has to ring, the globe wants dusting, her own marbles come back first, and whose heads are on the film is seen in the class photo. */
const NEEDS: Readonly<Record<number, readonly string[]>> = {
  2: ['hers'],
  3: ['rings'],
  5: ['7'],
  8: ['carving'],
};

/** Worth more, and younger than the debt. */
const refused = (thing: string): FindRule[] => [
  { on: thing, do: 'drop', onto: 'creditor', again: true, runs: [effect('bonk'), remark(thing)] },
  { on: thing, again: true, runs: [remark(thing)] },
];

/** Ten years of dust are off, and one sees where she has been. */
const wiped = [effect('cloth'), swap('dusty', 'goods4'), effect('twinkle'), bump('goods4'), remark('shiny')];
/** The line on the desk goes on up the wall: any of it will do. */
const LINES = ['carving', 'redLine', 'wallLine'];
const onLine: typeof hit.finger = (thing, line, finger) =>
  hit.finger(thing, line, finger) || hit.anchor(thing, line, finger);

export default {
  price: {
    caption: '利息还欠 ',
    from: 10000,
    prices: PRICES,
  },
  rules: [
    { on: 'duster', do: 'drop', onto: 'dusty', done: 'duster', runs: wiped },
    { on: 'duster', do: 'drop', onto: 'creditor', again: true, runs: [remark('duster')] },
    { on: 'dusty', do: 'drop', onto: 'duster', done: 'duster', runs: wiped },
    { on: 'dusty', do: 'drop', onto: 'creditor', again: true, runs: [effect('bonk'), remark('dusty')] },
    { on: 'dusty', again: true, runs: [remark('dusty')] },
    {
      on: 'duster',
      done: 'duster',
      unless: ['duster'],
      runs: [moveTo('duster', { x: 270, y: 50 }, 0.35), ...wiped, moveTo('duster', { x: -182, y: 214 }, 0.35)],
    },
    { on: 'duster', again: true, runs: [remark('duster')] },
    // The line on the pencil case has to fit the one on the desk.
    ...LINES.flatMap((line): FindRule[] => [
      { on: line, done: 'carving', again: true, runs: [remark('carving')] },
      {
        on: 'goods8',
        do: 'drop',
        onto: line,
        hit: onLine,
        done: 'carving',
        unless: ['carving'],
        runs: [effect('tada'), remark('carving')],
      },
    ]),
    ...GOODS.map((id) => ({
      on: `goods${id}`,
      do: 'drop' as const,
      onto: 'creditor',
      uses: true,
      steady: true,
      find: String(id),
      needs: NEEDS[id] ?? [],
      runs: [hide(`goods${id}`), show(`heap${id}`), effect('rip'), tear],
    })),
    { on: 'goods1', do: 'drop', onto: 'creditor', again: true, runs: [effect('bonk'), remark('mute')] },
    {
      on: 'goods1',
      do: 'drop',
      onto: 'debtor',
      uses: true,
      find: '1',
      runs: [sound('tune'), hide('goods1'), bump('debtor'), show('heap1'), tear],
    },
    { on: 'goods3', done: 'rings', runs: [effect('doorbell'), bump('goods3'), remark('rings')] },
    {
      on: 'goods2',
      done: 'hers',
      runs: [
        bump('goods2'),
        show('rolling'),
        effect('pop'),
        moveTo('rolling', { x: -124, y: -126 }, 0.7),
        remark('hers'),
        pause(0.8),
        hide('rolling', 0.3),
      ],
    },
    ...['cash', 'mobile', 'radio', 'cap', 'party'].flatMap(refused),
    { on: 'goods9', do: 'drop', onto: 'creditor', again: true, runs: [remark('frog')] },
    {
      on: 'goods9',
      uses: true,
      find: '9',
      runs: [
        effect('frog'),
        moveTo('goods9', { x: -60, y: 290 }, 0.2),
        moveTo('goods9', { x: -212, y: 78 }, 0.2),
        hide('goods9'),
        show('heap9'),
        bump('heap9'),
        effect('rip'),
        tear,
      ],
    },
  ],
  opening: [remark('startMsg', 'node_woman_talk_top')],
  closing: [
    say('rest', 'node_woman_talk_top'),
    look('glassBox'),
    show('node_hammer'),
    // It can be carried to the glass as well.
    change('node_hammer', (hammer) => {
      hammer.blocksTouch = true;
      hammer.on('move', ({ dx, dy }) => hammer.setPosition(hammer.x + dx, hammer.y + dy));
    }),
    tapped(['glassBox', 'node_hammer']),
    moveTo('node_hammer', { x: 214, y: -40, angle: 50 }, 0.25),
    effect('glass'),
    hide(['glassBox', 'node_hammer']),
    show('eraser'),
    say('kept', 'node_man_talk'),
    pause(1.4),
    // Her half of the desk is full: she has to cross the line.
    cutTo('sold'),
  ],
} satisfies FindOptions;
