import {
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  pause,
  say,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** Out of the hatch; each of them takes its weight off the plane. */
const out = (thing: string, points: number, more: Partial<Fix> = {}): Fix =>
  ({
    on: thing,
    do: 'drop',
    onto: 'hatch',
    points,
    runs: [effect('fall'), hide(thing, 0.3)],
    ...more,
  }) as Fix;

export default {
  total: 6000,
  from: 6000,
  unit: '斤',
  opening: [say('101')],
  fixes: [
    { on: 'left', do: 'up', runs: [effect('door'), swap('left', ['left2', 'luggage1', 'luggage2', 'luggage3'])] },
    ...[1, 2, 3].map((k) => out(`luggage${k}`, 500, { partOf: '1' })),
    {
      on: 'right',
      do: 'up',
      runs: [effect('door'), swap('right', ['right2', 'box1', 'box2', 'box3', 'box4', 'box5'])],
    },
    ...[1, 2, 3, 4, 5].map((k) => out(`box${k}`, 400, { partOf: '2' })),
    ...[1, 2, 3].map((k) => out(`clothing${k}`, 200, { partOf: '3' })),
    out('hair', 100, { id: '4' }),
    { on: 'skirt', do: 'down', runs: [effect('pop'), show('leg')] },
    out('leg', 200, { id: '5' }),
    { on: 'trousers', do: 'down', runs: [effect('cloth'), show('leghair')] },
    out('leghair', 200, { id: '6' }),
    {
      on: 'medicine',
      do: 'drop',
      onto: 'yanli_box',
      done: 'fed',
      runs: [effect('drink'), hide('medicine'), mend('sick'), say('201')],
    },
    out('money', 400, { id: '7', needs: ['fed'] }),
    { on: 'cotton', do: 'drop', onto: 'coder_box', done: 'deaf', runs: [hide('cotton'), mend('ears'), say('202')] },
    out('laptop', 100, { partOf: '8', needs: ['deaf'] }),
    out('cola', 100, { partOf: '8', needs: ['deaf'] }),
    { on: 'bag', runs: [effect('zip'), swap('bag', 'book')] },
    out('book', 500, { id: '9' }),
    { on: 'jizhang', do: 'hold', runs: [effect('pop'), show('wheel')] },
    out('wheel', 300, { id: '10' }),
  ],
  closing: [effect('plane'), pause(0.6), effect('rain'), swap('hatch', 'hatch2'), pause(1)],
} satisfies FixSceneOptions;
