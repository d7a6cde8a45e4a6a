import {
  type Clue,
  effect,
  fate,
  hide,
  moveTo,
  pause,
  type Rule,
  remark,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

const CLUES = {
  touch_handprint: '25',
  touch_bottle: '27',
  touch_leg1: '26',
  touch_fly: '24',
  touch_knife: '31',
  touch_paper: '29',
  touch_leg2: '28',
  touch_money: '30',
  touch_symbol: '33',
  touch_burning: '35',
  touch_leg3: '32',
  touch_rice: '34',
};
/** What was found is taken along. */
const taken = (id: string): Clue => ({ id, hides: 0.5 });

const opens = (i: number): Rule => ({
  on: `door${i}`,
  do: 'left',
  way: 100,
  needs: Object.keys(CLUES),
  uses: true,
  done: `open${i}`,
  runs: [effect('creak'), hide(`door${i}`, 0.2), say(`open${i}`)],
});

/** Behind every door somebody eats. Once all three are open the room can be pushed aside, up to the mirror. */
export default {
  covered: true,
  scenes: {
    scene0: {
      enter: [say('hello')],
      clues: Object.fromEntries(Object.entries(CLUES).map(([name, id]) => [name, taken(id)])),
      rules: [
        { on: 'knifeNode', do: 'up', way: 44, uses: true, runs: [hide('knifeNode', 0.2), show('touch_knife')] },
        opens(1),
        opens(2),
        opens(3),
        {
          on: 'floor',
          do: 'left',
          way: 188,
          needs: ['open1', 'open2', 'open3'],
          uses: true,
          runs: [remark('alive'), moveTo('scene0', { x: -520 }, 0.8)],
        },
      ],
      leave: [say('ask'), show('floor')],
      choices: {
        touch_button1: { to: 'end1' },
        touch_button2: { to: 'end2' },
        touch_button3: { to: 'end3' },
        touch_mirror: { tip: '1', runs: [effect('ghost'), show('goast', 0.4), pause(0.6)], to: 'won' },
      },
    },
    end1: fate('end1'),
    end2: fate('end2'),
    end3: fate('end3'),
  },
} satisfies StoryOptions;
