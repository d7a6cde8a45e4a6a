import {
  bump,
  effect,
  fate,
  hide,
  moveBy,
  moveTo,
  pause,
  type Rule,
  remark,
  type StoryOptions,
  say,
  show,
  since,
  swap,
  wear,
} from '../../../common/story/index.ts';

const first = {
  touch_styptic: { id: '111', takes: 'nose' },
  touch_hairline: { id: '10', takes: 'snap' },
  touch_necklace: '9',
  touch_bloodstain2: '7',
  touch_hammer: { id: '8', onto: 'police' },
};
const second = {
  touch_birthmark: '13',
  touch_ear: { id: '12', onto: 'bitten' },
  touch_watch2: { id: '14', takes: 'snap2' },
  touch_belt2: '15',
  touch_footprint: { id: '16', takes: 'bitten' },
};

/** Whoever remembers has lost a witness: the fan is taken along. */
const fanless = since('look1/touch_remember', hide('electricFan'));

/** What speaks for him comes off at the first touch. */
const comesOff = (on: string, part: string): Rule[] => {
  const found = { on, find: on, runs: [effect('pop'), wear('police', part, 1)] };
  return [{ ...found, do: 'pull', way: 20, follows: false }, found];
};

/** The witness has drawn the clown twice and noted his bracelet twice, and has to remember which is right. The nose that the clown has lost fits the first officer, the bite in the melon the second. Whoever runs, answers twice and only then shuts the door gets the other half. */
export default {
  circles: true,
  covered: true,
  scenes: {
    bed: {
      enter: [effect('knock'), say('hot')],
      choices: { touch_window: { tip: '1', runs: [effect('creak')], to: 'deed' } },
    },
    deed: {
      cut: true,
      enter: [say('deed')],
      task: 'note',
      clues: {
        touch_belt: '27',
        touch_bloodstain: '4',
        touch_shoe: '11',
        touch_watch: '5',
        touch_mask: '6',
        touch_knife: '3',
        touch_hair: { id: '2', takes: 'fan' },
      },
      rules: [
        // It is a hot night, and not everything is grown on him.
        ...['touch_hair', 'killer1'].map(
          (onto): Rule => ({
            on: 'fan',
            do: 'drop',
            onto,
            find: 'touch_hair',
            runs: [
              effect('wind'),
              swap('killer1', 'bareheaded'),
              show('wig'),
              moveBy('wig', { x: 196, y: 10, angle: 24 }, 0.5),
            ],
          }),
        ),
        {
          on: 'smoveNode',
          do: 'up',
          way: 11,
          uses: true,
          runs: [effect('cloth'), hide('smoveNode', 0.2), show('touch_watch')],
        },
      ],
      leave: [effect('gasp'), moveTo('deed', { scale: 1.16, x: 40, y: 60 }, 0.6), say('seen')],
      choices: { touch_runaway: { tip: 'b2', to: 'run' }, touch_save: { to: 'rind' } },
    },
    rind: fate('rind'),
    run: { enter: [effect('steps'), say('run')], to: 'door1' },
    door1: {
      enter: [effect('knock'), say('ask1')],
      choices: { touch_coordinate: { tip: 'b3', to: 'look1' }, touch_close: { to: 'tuba' } },
    },
    tuba: fate('tuba'),
    look1: {
      cut: true,
      task: 'match',
      clues: first,
      rules: [
        ...comesOff('touch_bloodstain2', 'juice'),
        ...['snap', 'odd'].map((on): Rule => ({ on, again: true, runs: [remark('drawn')] })),
        { on: 'nose', again: true, runs: [remark('nose')] },
        {
          on: 'nose',
          do: 'drop',
          onto: 'touch_styptic',
          find: 'touch_styptic',
          uses: ['touch_styptic'],
          runs: [effect('horn'), hide('nose'), show('worn')],
        },
      ],
      leave: [hide(['snap', 'odd']), say('mem1')],
      choices: {
        // His fan has seen nothing, and now has to say so itself.
        touch_remember: { tip: 'b4', runs: [show('arrested'), effect('wind'), say('ok1')], to: 'door2' },
        // Whoever forgets gets something for the memory.
        touch_notremember: { tip: 'b4', runs: [show('treat'), effect('eat'), say('forgot')], to: 'door2' },
      },
    },
    door2: {
      enter: [fanless, effect('knock'), say('ask2')],
      choices: { touch_coordinate2: { tip: 'b5', to: 'look2' }, touch_close2: { to: 'slice' } },
    },
    slice: fate('slice', fanless),
    look2: {
      cut: true,
      enter: [fanless],
      task: 'match2',
      clues: second,
      rules: [
        ...comesOff('touch_birthmark', 'mole'),
        ...['snap2', 'odd2'].map((on): Rule => ({ on, again: true, runs: [remark('noted')] })),
        { on: 'bitten', again: true, runs: [remark('bitten')] },
      ],
      leave: [hide(['bitten', 'snap2', 'odd2']), show('lostShoe'), bump('lostShoe'), say('mem2')],
      choices: {
        touch_remember2: {
          tip: 'b6',
          runs: [effect('pop'), moveBy('lostShoe', { y: -110 }, 0.3), say('yes')],
          to: 'last',
        },
        touch_notremember2: {
          tip: 'b6',
          runs: [hide('lostShoe'), show('seeded'), effect('eat'), say('no')],
          to: 'last',
        },
      },
    },
    last: {
      cut: true,
      enter: [fanless, wear('police', 'mole', 1), say('end')],
      choices: { touch_closedoor: { tip: 'b7', runs: [effect('door')], to: 'feast' } },
    },
    feast: {
      enter: [pause(0.5), since('look2/touch_remember2', say('well')), since('look2/touch_notremember2', say('again'))],
      to: 'won',
    },
  },
} satisfies StoryOptions;
