import {
  bump,
  effect,
  fate,
  hide,
  pause,
  type StoryOptions,
  say,
  sequence,
  show,
} from '../../../common/story/index.ts';

const GOODS = ['touch_1', 'touch_2', 'touch_3', 'touch_4'];

const imagine = (part: string) => sequence(effect('pop'), show(part), bump('rival'));

/** Two answers to every question, and at the end one that nobody offers: the wardrobe. */
export default {
  covered: true,
  scenes: {
    desk: { enter: [say('gift'), say('cart')], choices: { screen: { tip: '0', to: 'orders' } } },
    orders: {
      cut: true,
      // The goods come one after the other, each larger than the last.
      enter: [say('orders'), ...GOODS.flatMap((one) => [show(one, 0.15), effect('pop'), bump(one)])],
      // Whose foot is that? He has only his own face to measure with.
      clues: { touch_1: { id: '1', onto: 'buyer' }, touch_2: '2', touch_3: '3', touch_4: { id: '4', onto: 'buyer' } },
      rules: [
        {
          on: 'touch_1',
          do: 'drop',
          onto: 'buyer',
          find: 'touch_1',
          runs: [effect('boing'), show('ears'), bump('ears')],
        },
        {
          on: 'touch_4',
          do: 'drop',
          onto: 'buyer',
          find: 'touch_4',
          runs: [effect('boing'), show('nose'), bump('nose')],
        },
      ],
      leave: [say('call')],
      choices: { call: { to: 'hush' }, wait: { tip: '10', to: 'boss' } },
    },
    hush: fate('hush'),
    boss: { enter: [pause(0.4), say('early'), say('boss'), say('desk')], to: 'flat' },
    flat: {
      enter: [say('home'), say('shoes')],
      clues: {
        touch_1: { id: '5', onto: 'rival' },
        touch_2: { id: '6', onto: 'rival' },
        touch_3: { id: '7', onto: 'rival' },
        touch_4: '8',
        touch_5: { id: '9', onto: 'touch_4' },
      },
      rules: [
        // He imagines somebody, and whatever is tried on him makes him worse, until one that smells clears them all.
        { on: 'touch_1', do: 'drop', onto: 'rival', find: 'touch_1', runs: [imagine('rival5')] },
        { on: 'touch_2', do: 'drop', onto: 'rival', find: 'touch_2', runs: [imagine('rival6')] },
        {
          on: 'touch_3',
          do: 'drop',
          onto: 'rival',
          find: 'touch_3',
          runs: [hide('touch_3'), imagine('rival7'), pause(0.6), hide(['rival5', 'rival6'], 0.3)],
        },
        { on: 'touch_5', do: 'drop', onto: 'touch_4', find: 'touch_5', runs: [imagine('rival9')] },
        {
          on: 'img_shirt',
          do: 'left',
          way: 50,
          uses: true,
          runs: [effect('cloth'), hide('img_shirt', 0.2), show('touch_3')],
        },
      ],
      leave: [say('door')],
      choices: { touch_door: { tip: '11', runs: [effect('door')], to: 'bath' } },
    },
    bath: {
      enter: [effect('splash'), say('normal'), say('inside'), say('eyes')],
      choices: {
        lift: { to: 'flood' },
        leave: { runs: [say('thanks')], to: 'years' },
        handle: {
          tip: '12',
          runs: [effect('creak'), hide('touch_1'), show('node_open_guizi'), say('dad')],
          to: 'carp',
        },
      },
    },
    flood: fate('flood'),
    years: fate('years'),
    carp: { enter: [pause(0.4)], to: 'won' },
  },
} satisfies StoryOptions;
