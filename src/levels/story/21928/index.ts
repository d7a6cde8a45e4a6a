import {
  bump,
  change,
  effect,
  fate,
  hide,
  moveTo,
  pause,
  type Rule,
  remark,
  type Step,
  type StoryOptions,
  type StoryScene,
  say,
  shake,
  show,
} from '../../../common/story/index.ts';
import { clamp } from '../../../engine/core/geometry.ts';

/** To whichever side. */
const aside: Rule = {
  on: 'window1',
  do: 'pull',
  way: 44,
  uses: true,
  runs: [effect('creak'), hide('window1', 0.2), show('touch_graveView')],
};

/** The stalls are pages side by side. */
const PAGE = 1000;
const turnTo = (page: number) => moveTo('pages', { x: -PAGE * (page - 1) }, 0.5);
/** From now on the player leafs: a swipe turns to the next page. */
const leafs = change('leaf', (leaf) => {
  const pages = leaf.parent;
  if (!pages) return;
  leaf.blocksTouch = true;
  const snap = (by: number) => {
    const page = clamp(Math.round((-pages.x - Math.sign(by) * (Math.abs(by) > 60 ? PAGE / 3 : 0)) / PAGE), 0, 2);
    pages.stopTweens();
    pages
      .tween()
      .to(0.25, { x: -PAGE * page }, { ease: 'quadOut' })
      .start();
  };
  leaf.on('move', ({ dx }) => {
    pages.x = clamp(pages.x + dx, -2 * PAGE, 0);
  });
  for (const kind of ['end', 'cancel'] as const) leaf.on(kind, ({ x, startX }) => snap(x - startX));
});
/** Nobody knows what was fired before the kiln is opened. */
const opens = (i: number, to: string, ...seen: Step[]): StoryScene => ({
  cut: true,
  enter: [
    effect('knock'),
    shake(`door${i}`, 4),
    effect('creak'),
    hide(`door${i}`, 0.3),
    effect('tada'),
    ...seen,
    bump(`fired${i}`),
  ],
  to,
});

/** Three shops, one after the other: a window is opened, a scroll pushed aside, a sign wiped clean; in each she shows what she has of the cup. */
export default {
  covered: true,
  scenes: {
    page0: {
      enter: [say('pitch1')],
      clues: { touch_graveView: '38', touch_mouse: '37', touch_crib: '39', touch_hand: { id: '36', takes: 'shard0' } },
      rules: [aside],
      to: 'page1',
    },
    page1: {
      enter: [say('pitch2')],
      clues: { touch_bucket: '42', touch_hold: '41', touch_view: '43', touch_glue: { id: '40', takes: 'shard1' } },
      rules: [
        {
          on: 'paperNode',
          do: 'right',
          way: 100,
          uses: true,
          runs: [effect('page'), hide('paperNode', 0.3), show('touch_view')],
        },
      ],
      to: 'page2',
    },
    page2: {
      enter: [say('pitch3')],
      clues: {
        touch_electricWire: '45',
        touch_bigPhone: { id: '44', hides: 1.7 },
        touch_rabbish: { id: '47', takes: 'shard2' },
        touch_plaque: '46',
      },
      rules: [
        { on: 'touch_smallPhone', uses: true, runs: [show('touch_bigPhone')] },
        {
          on: 'cloth',
          do: 'drop',
          onto: 'plaque2',
          // Only when nothing is left of the paint.
          hit: (_cloth, sign) => sign.opacity === 0,
          steady: true,
          uses: true,
          runs: [effect('sweep'), hide(['plaque1', 'plaque2']), show('touch_plaque'), hide('cloth', 0.2)],
        },
      ],
      to: 'choice',
    },
    choice: {
      cut: true,
      enter: [...[2, 1, 2, 3, 2, 1].map(turnTo), say('ask')],
      leave: [leafs],
      choices: {
        touch_button1: { to: 'kiln1' },
        touch_button2: { tip: '1', to: 'kiln2' },
        touch_button3: { to: 'kiln3' },
      },
    },
    kiln1: opens(1, 'trough'),
    kiln2: opens(2, 'cup', remark('who')),
    kiln3: opens(3, 'parcels'),
    trough: fate('trough'),
    parcels: fate('parcels'),
    cup: { cut: true, enter: [pause(0.2)], to: 'won' },
  },
} satisfies StoryOptions;
