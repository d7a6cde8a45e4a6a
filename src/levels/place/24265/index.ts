import {
  aside,
  bump,
  call,
  change,
  cutTo,
  effect,
  hide,
  itemsOf,
  moveBy,
  type PlaceListOptions,
  pause,
  type Rule,
  remark,
  type Step,
  say,
  show,
  wear,
} from '../../../common/place/index.ts';

const SAYS = 'node_2_words/node_talk';
/** The device in her hand is switched by a touch, or to whichever side. */
const switched = (touch: { do: 'tap' } | { do: 'pull'; way: number }): Rule => ({
  ...touch,
  on: 'sb',
  needs: ['10'],
  done: 'change',
  runs: [
    change('sb', (device) => {
      device.data.isOn = true;
    }),
    effect('magic'),
    show('smoke'),
    pause(0.1),
    wear('zhi', 'suit', 1),
    pause(0.2),
    aside(hide('smoke', 0.3)),
    say('change', SAYS),
  ],
});

/** When all is given and the device still off, she asks for it, after the last line. */
const asks: Step = aside(
  pause(2.6),
  call((performer) => {
    const [device, picture] = [performer.find('sb'), performer.find('imgNode')];
    const isGiven = Array.from({ length: 15 }, (_, i) => picture?.find(`${i + 1}`)?.active).every(Boolean);
    if (!isGiven || !device || device.data.isOn || device.data.hasAsked) return;
    device.data.hasAsked = true;
    performer.say('push', SAYS);
  }),
);
const asking = (items: PlaceListOptions['items']): PlaceListOptions['items'] =>
  Object.fromEntries(
    Object.entries(items).map(([id, item]) => [id, { ...item, runs: [...(item.runs ?? []), asks] }] as const),
  );

/** Who is taken by the hand answers. */
const answers = (on: string, line: string): Rule[] =>
  (['tap', 'pull'] as const).map((way) => ({ on, do: way, again: true, runs: [bump(on), remark(line)] }));

/** Three goddesses and a Monday; the second takes a device along, in case. */
export default {
  // All there is to see is seen: the sky at its sides stays where it is.
  opening: [change('imgNode', (picture) => picture.setSize(682, picture.height))],
  // Who has run off comes first, and with him what brings him back.
  before: [['1', '2', '3', '4', '5', '6', '7', '13']],
  items: asking({
    1: { who: 'node_1' },
    // One child has run. Chased he jumps into somebody else's pool, and only follows what he takes himself for.
    3: {
      who: 'node_1',
      runs: [
        effect('steps'),
        moveBy('runaway', { x: 250, y: 70 }, 0.7),
        hide('runaway', 0.1),
        effect('splash'),
        show('floats', 0.1),
        remark('quack'),
      ],
    },
    13: { who: 'node_3', needs: ['3'], runs: [hide('floats', 0.3), show('returned', 0.2)] },
    ...itemsOf({ who: 'node_1', needs: ['13'] }, 2, 5),
    // Her whistle lines up the children, and upstairs somebody takes it for the end of his day.
    4: {
      who: 'node_1',
      needs: ['13'],
      runs: [
        effect('steps'),
        moveBy('sleeper', { x: 200, y: 20 }, 0.5),
        hide('sleeper', 0.1),
        show('seat', 0.1),
        effect('splash'),
        show('sinks', 0.1),
        remark('free'),
      ],
    },
    // No duck brings him back, and where he sits it drips.
    9: { who: 'node_2', needs: ['4'], runs: [effect('cloth'), show('towel', 0.2)] },
    15: { who: 'node_3', needs: ['9', '12'], runs: [hide(['off', 'seat'], 0.3), effect('drip'), show('soaked', 0.2)] },
    // All seats are taken, and who sleeps on his does not get up by himself.
    ...itemsOf({ who: 'node_2', needs: ['4'] }, 6, 7, 8),
    10: { who: 'node_2', needs: ['6'], runs: [show('sb')] },
    // He has jumped in and cannot swim.
    12: { who: 'node_3', needs: ['4'], runs: [effect('splash'), hide('sinks', 0.1), show('off', 0.1)] },
    ...itemsOf('node_3', 11, 14),
  }),
  rules: [
    switched({ do: 'tap' }),
    switched({ do: 'pull', way: 24 }),
    // He can only be caught in the right shoes.
    ...answers('runaway', 'catch'),
    ...answers('floats', 'quack'),
    ...answers('sleeper', 'asleep'),
    ...answers('sinks', 'drowns'),
    ...answers('off', 'stays'),
  ],
  closing: [effect('door'), cutTo('home'), say('back')],
} satisfies PlaceListOptions;
