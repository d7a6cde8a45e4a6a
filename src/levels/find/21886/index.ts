import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  pause,
  remark,
  show,
  silence,
  sound,
  swap,
} from '../../../common/find/index.ts';

/** The cloth falls off the table. */
const table = [swap('node_zhuozi/img_1', 'node_zhuozi/img_2'), show(['cloth', 'ring'])];
/** What she would see from the window. */
const LARGE = ['5', '10', '11'];

export default {
  takes: true,
  // What is found moves in with us; those who own nothing any more sit on the floor.
  does: Object.fromEntries(
    Array.from({ length: 12 }, (_, i) => [
      i + 1,
      // Without its money, one sock is only a sock.
      [
        i === 7 && show('sock'),
        i === 2 && hide('ring'),
        i === 8 && hide('watch'),
        pause(0.8),
        show(`kept${i + 1}`),
      ].filter((step) => step !== false),
    ]),
  ),
  closing: [cutTo('bare')],
  // Behind the cloth she listens: the guitar goes while the radio drowns it.
  needs: { ...Object.fromEntries(LARGE.map((id) => [id, ['blind']])), 5: ['blind', 'song'] },
  rules: [
    // Whatever steams gives the hiding place away: first it has to be empty.
    { on: 'cup', again: true, runs: [bump('cup'), remark('cup')] },
    { on: 'cup', do: 'drop', onto: 'xuKe', uses: true, find: '4', runs: [hide('cup'), effect('eat')] },
    {
      on: 'cloth',
      do: 'drop',
      onto: 'window',
      uses: true,
      done: 'blind',
      runs: [hide('cloth'), effect('cloth'), show('blind'), remark('blind')],
    },
    { on: '101_touchShowNode', do: 'slide', along: 'down', way: 50, done: 'table', unless: ['table'], runs: table },
    {
      on: '101_touchShowNode',
      done: 'table',
      unless: ['table'],
      runs: [...table, hide('101_touchShowNode')],
      uses: true,
    },
    {
      on: '13_touchShowNode',
      done: 'table',
      unless: ['table'],
      runs: [...table, hide('101_touchShowNode')],
      uses: true,
    },
    // The phone opens large; the find is on its screen.
    { on: '2_touchShowNode', again: true, unless: ['2'], runs: [show(['node_show', 'img_phone'])] },
    { on: 'img_phone', find: '2', runs: [show('img_phone/findNode'), pause(0.5), hide('node_show')] },
    { on: 'node_show', again: true, runs: [hide('node_show'), remark('phone')] },
    {
      on: '7_touchShowNode',
      nth: 1,
      runs: [swap('7_touchShowNode/img', '7_touchShowNode/img_1'), bump('7_touchShowNode'), remark('box')],
    },
    {
      on: '7_touchShowNode',
      nth: 2,
      runs: [swap('7_touchShowNode/img_1', '7_touchShowNode/img_2'), bump('7_touchShowNode'), remark('box2')],
    },
    { on: '7_touchShowNode', nth: 3, find: '7' },
    {
      on: '8_touchShowNode',
      nth: 1,
      runs: [swap('8_touchShowNode/img_1', '8_touchShowNode/img_2'), bump('8_touchShowNode'), remark('heavy')],
    },
    { on: '8_touchShowNode', nth: 2, find: '8' },
    {
      on: '9_touchShowNode',
      nth: 1,
      done: 'caught',
      runs: [swap('node_man/img_1', 'node_man/img_2'), show('watch'), remark('caught')],
    },
    { on: '9_touchShowNode', nth: 2, find: '9' },
    // The watch itself, where he holds it out.
    { on: 'watch', needs: ['caught'], find: '9' },
    {
      on: '5_touchShowNode',
      again: true,
      unless: ['blind'],
      runs: [effect('locked'), bump('thing5'), remark('5?')],
    },
    {
      on: '5_touchShowNode',
      again: true,
      needs: ['blind'],
      unless: ['song'],
      runs: [effect('boing'), bump('thing5'), remark('twang')],
    },
    {
      on: '12_touchShowNode',
      done: 'song',
      needs: ['blind'],
      unless: ['song'],
      runs: [sound('music'), show('12_touchShowNode/img'), remark('song')],
    },
    {
      on: '12_touchShowNode',
      unless: ['song'],
      again: true,
      runs: [
        sound('music'),
        show('12_touchShowNode/img'),
        remark('radio'),
        pause(1.6),
        silence('music'),
        hide('12_touchShowNode/img'),
      ],
    },
    // Whoever has no sock at hand turns it off.
    {
      on: '12_touchShowNode',
      needs: ['5'],
      find: '12',
      runs: [hide('12_touchShowNode/img'), silence('music')],
    },
    {
      on: 'sock',
      do: 'drop',
      onto: '12_touchShowNode',
      uses: true,
      needs: ['5'],
      find: '12',
      runs: [hide(['sock', '12_touchShowNode/img']), silence('music')],
    },
  ],
} satisfies FindOptions;
