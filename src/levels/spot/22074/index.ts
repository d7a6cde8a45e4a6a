import {
  breaks,
  effect,
  type HiddenCountOptions,
  hide,
  type Rule,
  remark,
  type Step,
  sequence,
  shake,
  show,
  swap,
} from '../../../common/spot/index.ts';

const light: Step = sequence(hide('dark'), swap('lampOut', 'lamp'));
/** Whoever has been seen need not hide from the light: it goes on, and these eyes are gone for good. */
const seen = (whose: string): Step => sequence(light, hide(`dark/eyes_${whose}`));

/** Tapped or pulled. Who comes out only after somebody else also comes out for whoever insists. */
const opens = (cover: string, bares: string, needs: readonly string[] = []): Rule[] =>
  (['tap', 'pull'] as const).flatMap((how): Rule[] => {
    const row = {
      on: cover,
      do: how,
      unless: [cover],
      done: cover,
      uses: true,
      runs: [seen(bares), effect('creak'), swap(cover, bares)],
    };
    return needs.length
      ? [
          { ...row, needs },
          { ...row, nth: 2 },
        ]
      : [row];
  });

const through = (tool: string, cover: string, bares: string): Rule => {
  const rule = breaks(tool, cover, bares);
  return { ...rule, runs: [seen(bares), ...(rule.runs ?? [])] };
};

/** A tool for something else. */
const wrong = (tool: string, onto: string, line: string): Rule => ({
  on: tool,
  do: 'drop',
  onto,
  again: true,
  runs: [shake(onto), remark(line)],
});

/**
 * By light nobody is at home. Once the lamp is out the room has more eyes than furniture.
 * Covers are tapped open, the hammer has two walls to go through, the scissors one sofa and one straw. Those in the freezer wait for
 * a call, not for the current: it comes from abroad, on the television.
 * The wool in the air duct ends in the wall, and whoever holds her breath in the cistern does so as long as the one in the tub.
 */
export default {
  opening: [remark('alone')],
  finds: {
    1: { count: 9 },
    2: { count: 1 },
    3: { count: 1 },
    4: { count: 1 },
    5: { count: 4 },
    6: { count: 2 },
    7: { count: 1 },
    8: { count: 1 },
    9: { count: 3 },
    10: { count: 2, flies: 'tv' },
  },
  rules: [
    {
      on: 'lamp',
      again: true,
      done: 'out',
      runs: [effect('click'), swap('lamp', 'lampOut'), show('dark'), remark('eyes')],
    },
    { on: 'lampOut', again: true, runs: [effect('click'), hide('dark'), swap('lampOut', 'lamp'), remark('nobody')] },
    ...opens('ceiling_icon_cover', 'ceiling_icon'),
    ...opens('pipeline_cover', 'pipeline', ['1']),
    ...opens('freezerOpenBox', 'freezerBox', ['10']),
    ...opens('toiletBox', 'toilet', ['2']),
    // Who hides under water has to come up once the straw is short.
    through('scissor', 'aquariumBox', 'aquarium'),
    // Or once somebody stops it, or pulls it out.
    ...(['hold', 'pull'] as const).map(
      (how): Rule => ({
        on: 'aquariumBox',
        do: how,
        uses: true,
        runs: [seen('aquarium'), effect('bubbles'), swap('aquariumBox', 'aquarium')],
      }),
    ),
    { on: 'aquariumBox', again: true, runs: [effect('bubbles'), remark('tub')] },
    { on: 'plug', do: 'drop', onto: 'freezerOpenBox', again: true, runs: [remark('plug')] },
    { on: 'plug', again: true, runs: [remark('plug')] },
    through('scissor', 'cut', 'sofa'),
    through('hammer', 'hammerPos_wall', 'wall'),
    through('hammer', 'hammerPos_ground', 'ground'),
    wrong('hammer', 'cut', 'beats'),
    wrong('hammer', 'freezerOpenBox', 'knocks'),
    wrong('hammer', 'aquariumBox', 'plugged'),
    wrong('scissor', 'hammerPos_wall', 'shears'),
    wrong('scissor', 'hammerPos_ground', 'mows'),
    ...['cut', 'hammerPos_wall', 'hammerPos_ground'].map(
      (on): Rule => ({ on, again: true, runs: [shake(on), remark('narrow')] }),
    ),
    { on: 'floorScreen', do: 'slide', along: 'right', way: 110, done: 'aside', runs: [seen('screen')] },
    { on: 'floorScreen', again: true, unless: ['aside'], runs: [remark('shadow')] },
    { on: 'floorScreen_icon', needs: ['aside'], find: '4' },
    { on: 'tv', nth: 1, runs: [seen('tv'), effect('phone'), show('tv/icon'), remark('call')] },
    { on: 'tv', nth: 2, find: '10' },
    { on: 'ceiling_icon', find: '5' },
    { on: 'pipeline', find: '8' },
    { on: 'freezerBox', find: '6' },
    { on: 'toilet', find: '3' },
    { on: 'aquarium', find: '2' },
    { on: 'sofa', find: '7' },
    { on: 'wall', find: '1' },
    { on: 'ground', find: '9' },
  ],
} satisfies HiddenCountOptions;
