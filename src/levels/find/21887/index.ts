import {
  effect,
  type FindOptions,
  type FindRule,
  glance,
  hide,
  moveBy,
  remark,
  show,
} from '../../../common/find/index.ts';

/** A blind is tapped, or pulled up or down. */
const blind = (way: 'up' | 'down', row: Omit<FindRule, 'do'>): FindRule[] => [row, { ...row, do: way, way: 24 }];

/** Day is made night, as he wants it; and then the one for whom he lives here needs the sun that has been kept out. */
export default {
  opening: [glance],
  rules: [
    ...blind('down', {
      on: 'roll',
      find: '6',
      done: 'dark',
      uses: true,
      runs: [effect('cloth'), show('night', 0.2), hide('beam', 0.2)],
    }),
    {
      on: '101_touchShowNode',
      do: 'right',
      way: 50,
      needs: ['6'],
      done: 'drawn',
      uses: true,
      runs: [hide('img_close'), show('wilted'), moveBy('101_touchShowNode', { x: 180 }, 0.3), remark('wilted')],
    },
    ...blind('up', { on: 'night', again: true, unless: ['drawn'], runs: [remark('night')] }),
    ...blind('up', {
      on: 'night',
      needs: ['drawn'],
      uses: true,
      bares: 3,
      runs: [effect('cloth'), hide('night', 0.2), show('beam', 0.2), hide('wilted')],
    }),
    { on: 'wilted', again: true, runs: [remark('wilted')] },
    // Each step needs a hat that throws a shadow, and he is one short.
    { on: 'vampire', again: true, unless: ['9'], runs: [remark('stuck')] },
    { on: 'spare', do: 'drop', onto: 'gap', uses: true, find: '9', runs: [effect('cloth'), hide('spare')] },
    { on: 'spare', again: true, runs: [remark('spare')] },
    // He is creamed by whoever rubs him, too.
    { on: 'barrel', do: 'over', onto: 'vampire', find: '4', done: 'cream', runs: [effect('spray')] },
    { on: 'barrel', do: 'drop', onto: 'vampire', unless: ['cream'], find: '4', done: 'cream', runs: [effect('spray')] },
    { on: 'barrel', again: true, unless: ['cream'], runs: [remark('barrel')] },
    { on: 'shades', again: true, runs: [remark('shades')] },
    {
      on: 'shades',
      do: 'drop',
      onto: 'bare',
      uses: true,
      find: '1',
      runs: [hide(['shades', 'bare'])],
    },
  ],
  needs: { 7: ['6'], 8: ['6'] },
  // Nobody else is in the room now.
  closing: [
    hide(['vampire', 'agent', 'shades', 'thing3', '101_touchShowNode', 'hat1', 'thing9', 'barrel', 'cooler', 'garlic']),
    hide(['seat', 'thing2', 'thing7', 'thing8', 'thing1']),
  ],
} satisfies FindOptions;
