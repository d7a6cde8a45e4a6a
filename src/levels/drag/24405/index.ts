import {
  aside,
  bump,
  change,
  cutTo,
  effect,
  hide,
  hit,
  moveBy,
  moveTo,
  type Rule,
  remark,
  type Step,
  say,
  show,
  type TokenOptions,
  wear,
} from '../../../common/drag/index.ts';
import { Label } from '../../../engine/parts/Label.ts';

/** The fund grows by what a thing was worth to them. */
const paid = (sum: number): Step =>
  change('money', (node) => {
    const label = node.get(Label);
    if (label) label.text = String(Number(label.text) + sum);
  });
/** With everything that they give away the moon comes nearer. */
const nearer = aside(moveBy('moon', { x: -6, scale: 0.13 }, 0.6, 'backOut'));
/** What one cannot do without up there. */
const kept = (name: string): Rule[] => [
  { on: name, do: 'drop', onto: 'box', again: true, runs: [remark(name)] },
  { on: name, again: true, runs: [remark(name)] },
];
const sold = (id: number, price: number, heard: string, more: Partial<Rule> = {}): Rule =>
  ({
    on: `pa_${id}`,
    do: 'drop',
    onto: 'box',
    uses: true,
    done: `${id}`,
    runs: [hide(`pa_${id}`), bump('box'), effect(heard), nearer, paid(price), remark(`s${id}`)],
    ...more,
  }) as Rule;

/** The goose jumps by itself, or is carried. */
const goose: Pick<Rule, 'on' | 'uses' | 'done' | 'runs'> = {
  on: 'pa_7',
  uses: true,
  done: '7',
  runs: [
    effect('duck'),
    moveTo('pa_7', { x: -60, y: -40 }, 0.3),
    moveTo('pa_7', { x: 0, y: -240 }, 0.2),
    hide('pa_7'),
    bump('box'),
    nearer,
    paid(300),
    remark('s7'),
  ],
};

/** Either is brought to the other. The heavier one has to be let go on it: the box is near. */
const together = (one: string, other: string, done: string, ...runs: Step[]): Rule[] => {
  const meet = { do: 'drop', done, unless: [done], runs: [...runs, remark(done)] } as const;
  return [
    { ...meet, on: one, onto: other },
    { ...meet, on: other, onto: one, hit: hit.finger },
  ];
};

export default {
  opening: [remark('hello')],
  rules: [
    // Two stitches are missing, and one last meal.
    ...together('pa_10', 'pa_1', 'sewn', effect('tick'), bump('pa_1')),
    ...together('pa_9', 'pa_2', 'eaten', effect('eat'), aside(bump('nainai'), bump('yeye'))),
    sold(1, 600, 'tick', { needs: ['sewn'] }),
    sold(2, 450, 'fire', { needs: ['eaten'] }),
    sold(3, 500, 'clock'),
    // One last dance before the music goes.
    {
      on: 'pa_4',
      done: 'dance',
      runs: [effect('jasmine'), aside(bump('nainai'), bump('yeye')), remark('dance')],
    },
    sold(4, 700, 'coin', { needs: ['dance'] }),
    // Only on the bench does he reach the meat, and on that the clock stands.
    {
      on: 'bench',
      do: 'drop',
      onto: 'yeye',
      needs: ['3'],
      uses: true,
      done: 'up',
      runs: [moveTo('bench', { x: -130, y: -290 }, 0.2), moveBy('yeye', { y: 50 }, 0.2), remark('up')],
    },
    sold(5, 150, 'eat', { needs: ['up'] }),
    sold(6, 200, 'unlock', { needs: ['12'] }),
    { on: 'pa_6', unless: ['12'], again: true, runs: [remark('locked')] },
    { on: 'pa_6', again: true, runs: [remark('brass')] },
    goose,
    { ...goose, do: 'drop', onto: 'box' },
    sold(8, 250, 'fire'),
    sold(9, 350, 'glass', { needs: ['eaten'] }),
    sold(10, 400, 'cloth', { needs: ['sewn'] }),
    // What is warm keeps him in his coat; what is cold gets him out of it.
    ...[2, 8].map(
      (id): Rule => ({
        on: `pa_${id}`,
        do: 'drop',
        onto: 'yeye',
        // Beside him stands the box.
        hit: hit.finger,
        unless: ['xue'],
        again: true,
        runs: [remark(`warm${id}`)],
      }),
    ),
    { on: 'yeye', unless: ['xue'], again: true, runs: [remark('cold')] },
    {
      on: 'xue',
      do: 'drop',
      onto: 'yeye',
      uses: true,
      done: 'xue',
      runs: [hide('xue'), effect('slap'), wear('yeye', 'whole', 1), show('pa_11', 0.2), remark('hot')],
    },
    { on: 'xue', do: 'drop', onto: 'nainai', hit: hit.finger, again: true, runs: [remark('notMe')] },
    { on: 'xue', do: 'drop', onto: 'box', again: true, runs: [remark('snow')] },
    { on: 'xue', again: true, runs: [remark('snow')] },
    sold(11, 800, 'cloth', {
      needs: ['xue'],
      runs: [hide('pa_11'), bump('box'), effect('coin'), nearer, paid(800), wear('yeye', 'whole', 2), remark('s11')],
    }),
    {
      on: 'pa_12',
      do: 'drop',
      onto: 'box',
      uses: true,
      done: 'asked',
      runs: [bump('box'), show('ask', 0.2), say('ask')],
    },
    { on: 'sell', needs: ['asked'], unless: ['12'], again: true, runs: [remark('sell')] },
    {
      on: 'keep',
      needs: ['asked'],
      uses: true,
      done: '12',
      runs: [hide('ask'), moveTo('pa_12', { x: 112, y: 14 }, 0.3), remark('s12')],
    },
    {
      on: 'album',
      do: 'drop',
      onto: 'nainai',
      uses: true,
      done: 'album',
      runs: [moveTo('album', { x: 134, y: -196, scale: 0.8 }, 0.2), remark('mine')],
    },
    sold(13, 500, 'pour', { needs: ['album'] }),
    ...kept('album'),
    ...kept('bench'),
  ],
  closing: [effect('steps'), cutTo('roof')],
} satisfies TokenOptions;
