import {
  bump,
  type Clue,
  change,
  effect,
  fate,
  hide,
  look,
  moveTo,
  pause,
  type Rule,
  type Step,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';
import { clamp } from '../../../engine/core/geometry.ts';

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
/** Whose it is can be seen by the feet: it goes back under that door, and somebody answers. */
const OWNERS: Readonly<Record<string, string>> = {
  27: 'gap1',
  29: 'gap1',
  30: 'gap2',
  31: 'gap2',
  33: 'socket',
  34: 'gap3',
  35: 'snack',
};
/** What was found is taken along. */
const taken = (id: string): Clue => ({ id, hides: 0.5, onto: OWNERS[id] });

/** How far the room can be pushed aside: up to the mirror. */
const WAY = 477;
const slides = change('floor', (floor) => {
  floor.blocksTouch = true;
  floor.on('move', ({ dx }) => {
    const room = floor.parent;
    if (room) room.x = clamp(room.x + dx, -WAY, 0);
  });
});

/** The last door to open lets the room be moved. */
const opens = (i: number): Rule[] => {
  const door = (needs: readonly string[], ...last: Step[]): Rule => ({
    on: `door${i}`,
    do: 'left',
    way: 100,
    needs: [...Object.keys(CLUES), ...needs],
    uses: true,
    done: `open${i}`,
    runs: [effect('creak'), hide(`door${i}`, 0.2), ...last.slice(0, 1), say(`open${i}`), ...last.slice(1)],
  });
  const others = [1, 2, 3].filter((other) => other !== i).map((other) => `open${other}`);
  return [door(others, slides, say('alive')), door([])];
};

/** Behind every door somebody eats. Once all three are open the room can be pushed aside, up to the mirror. */
export default {
  covered: true,
  scenes: {
    scene0: {
      enter: [say('hello')],
      clues: Object.fromEntries(Object.entries(CLUES).map(([name, id]) => [name, taken(id)])),
      rules: [
        // The hand that left its print is on the door itself.
        { on: 'touch_paper', do: 'drop', onto: 'door1', find: 'touch_paper' },
        {
          on: 'knifeNode',
          do: 'pull',
          way: 44,
          uses: true,
          runs: [hide('knifeNode', 0.2), show('touch_knife')],
        },
        ...opens(1),
        ...opens(2),
        ...opens(3),
      ],
      leave: [say('ask'), look('door2'), show('floor')],
      choices: {
        touch_button1: { to: 'end1' },
        touch_button2: { to: 'end2' },
        touch_button3: { to: 'end3' },
        touch_mirror: {
          tip: '1',
          runs: [
            hide(['touch_button1', 'touch_button2', 'touch_button3']),
            moveTo('scene0', { scale: 1.34, x: -951, y: 20 }, 0.8),
            effect('ghost'),
            show('goast', 0.2),
            ...[0, 1, 2].flatMap(() => [bump('scene0'), pause(0.25)]),
          ],
          to: 'glass',
        },
      },
    },
    glass: { cut: true, to: 'won' },
    end1: fate('end1'),
    end2: fate('end2'),
    end3: fate('end3'),
  },
} satisfies StoryOptions;
