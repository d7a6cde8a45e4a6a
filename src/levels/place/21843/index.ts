import {
  cutTo,
  effect,
  hide,
  type Placed,
  type PlaceListOptions,
  pause,
  show,
  wear,
} from '../../../common/place/index.ts';

const of = (who: string, grows: string, ...ids: number[]) =>
  Object.fromEntries(ids.map((id): [number, Placed] => [id, { who, needs: [grows] }]));
/** Somebody grows up in a minute. */
const grow = (i: number): Placed => ({
  onto: `touch_${i}`,
  first: [effect('magic'), show(`eff${i}`), pause(0.7), hide(`eff${i}`)],
  runs: [show([`node_${i}`, ...(i < 3 ? [`sky${i}`] : [])])],
});

/** The umbrella is returned twenty years too early: sun, moon and milk have to help. */
export default {
  items: {
    37: grow(1),
    ...of('node_1', '37', 38, 39, 42),
    // Why the photo is blurred is heard, not said. An empty bowl is no help: her sister has to buy eggs.
    40: { who: 'node_1', needs: ['37'], runs: [show('growl', 0.2)] },
    41: {
      who: 'node_1',
      needs: ['37', '34'],
      runs: [hide(['growl', 'eggs'], 0.2), show('shells', 0.2), wear('qing', 'full', 1)],
    },
    // By daylight the sleeper does not grow: she comes first.
    36: { ...grow(2), needs: ['37'], runs: [show(['node_2', 'sky2', 'mud'])] },
    ...of('node_2', '36', 30, 31, 32),
    33: { who: 'node_2', needs: ['36', '40'] },
    34: { who: 'node_2', needs: ['36', '33'], runs: [effect('magic'), show('eggs', 0.2)] },
    // What they have come for is remembered last.
    35: { who: 'node_2', needs: ['36', '41'] },
    29: { ...grow(3), runs: [show(['node_3', 'leak'])] },
    ...of('node_3', '29', 24, 25, 26, 27, 28),
    26: { who: 'node_3', needs: ['29'], runs: [wear('xian', 'milk', 0)] },
    // What somebody lacks is seen on them until it comes.
    28: { who: 'node_3', needs: ['29'], runs: [hide('leak', 0.3)] },
    31: { who: 'node_2', needs: ['36'], runs: [hide('mud', 0.3)] },
    32: { who: 'node_2', needs: ['36'], runs: [wear('bai', 'sprout', 0)] },
    39: { who: 'node_1', needs: ['37'], runs: [wear('qing', 'wet', 0)] },
  },
  before: [['36', '37', '29', '24']],
  opening: [wear('xian', 'milk', 1), wear('bai', 'sprout', 1), wear('qing', 'wet', 1), wear('qing', 'full', 0)],
  closing: [effect('rain'), show('rain', 0.4), cutTo('parting')],
} satisfies PlaceListOptions;
