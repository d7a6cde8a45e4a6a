import { bump, cutTo, type FindOptions, hide, pause, show, sound, swap } from '../../../common/find/index.ts';

const table = swap('node_zhuozi/img_1', 'node_zhuozi/img_2');

export default {
  takes: true,
  // What is found moves in with us; those who own nothing any more sit on the floor.
  does: Object.fromEntries(Array.from({ length: 12 }, (_, i) => [i + 1, [pause(0.8), show(`kept${i + 1}`)]])),
  closing: [cutTo('bare')],
  rules: [
    { on: '101_touchShowNode', do: 'slide', along: 'down', way: 50, runs: [table] },
    { on: '13_touchShowNode', runs: [table, hide('101_touchShowNode')], uses: true },
    // The phone opens large; the find is on its screen.
    { on: '2_touchShowNode', again: true, unless: ['2'], runs: [show(['node_show', 'img_phone'])] },
    { on: 'img_phone', find: '2', runs: [show('img_phone/findNode'), pause(0.5), hide('node_show')] },
    { on: 'node_show', again: true, runs: [hide('node_show')] },
    {
      on: '7_touchShowNode',
      nth: 1,
      runs: [swap('7_touchShowNode/img', '7_touchShowNode/img_1'), bump('7_touchShowNode')],
    },
    {
      on: '7_touchShowNode',
      nth: 2,
      runs: [swap('7_touchShowNode/img_1', '7_touchShowNode/img_2'), bump('7_touchShowNode')],
    },
    { on: '7_touchShowNode', nth: 3, find: '7' },
    {
      on: '8_touchShowNode',
      nth: 1,
      runs: [swap('8_touchShowNode/img_1', '8_touchShowNode/img_2'), bump('8_touchShowNode')],
    },
    { on: '8_touchShowNode', nth: 2, find: '8' },
    { on: '9_touchShowNode', nth: 1, runs: [swap('node_man/img_1', 'node_man/img_2')] },
    { on: '9_touchShowNode', nth: 2, find: '9' },
    { on: '12_touchShowNode', find: '12', runs: [sound('music'), show('12_touchShowNode/img')] },
  ],
} satisfies FindOptions;
