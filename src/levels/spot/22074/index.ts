import {
  breaks,
  effect,
  type HiddenCountOptions,
  hide,
  type Rule,
  remark,
  shake,
  show,
  swap,
} from '../../../common/spot/index.ts';

const opens = (cover: string, bares: string, needs: readonly string[] = []): Rule => ({
  on: cover,
  needs,
  done: cover,
  uses: true,
  runs: [effect('creak'), swap(cover, bares)],
});

/** A tool for something else. */
const wrong = (tool: string, onto: string, line: string): Rule => ({
  on: tool,
  do: 'drop',
  onto,
  again: true,
  runs: [shake(onto), remark(line)],
});

/**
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
    opens('ceiling_icon_cover', 'ceiling_icon'),
    opens('pipeline_cover', 'pipeline', ['1']),
    opens('freezerOpenBox', 'freezerBox', ['10']),
    opens('toiletBox', 'toilet', ['2']),
    // Who hides under water has to come up once the straw is short.
    breaks('scissor', 'aquariumBox', 'aquarium'),
    { on: 'aquariumBox', again: true, runs: [effect('bubbles'), remark('tub')] },
    breaks('scissor', 'cut', 'sofa'),
    breaks('hammer', 'hammerPos_wall', 'wall'),
    breaks('hammer', 'hammerPos_ground', 'ground'),
    wrong('hammer', 'cut', 'beats'),
    wrong('hammer', 'freezerOpenBox', 'knocks'),
    wrong('hammer', 'aquariumBox', 'plugged'),
    wrong('scissor', 'hammerPos_wall', 'shears'),
    wrong('scissor', 'hammerPos_ground', 'mows'),
    { on: 'floorScreen', do: 'slide', along: 'right', way: 110, done: 'aside', runs: [hide('hers')] },
    { on: 'floorScreen_icon', needs: ['aside'], find: '4' },
    { on: 'tv', nth: 1, runs: [effect('phone'), show('tv/icon'), remark('call')] },
    { on: 'tv', nth: 2, find: '10' },
    { on: 'ceiling_icon', find: '5' },
    { on: 'pipeline', find: '8' },
    { on: 'freezerBox', find: '6' },
    { on: 'toilet', find: '3' },
    { on: 'aquarium', find: '2' },
    { on: 'sofa', find: '7', runs: [hide('sofaHand')] },
    { on: 'wall', find: '1' },
    { on: 'ground', find: '9' },
  ],
} satisfies HiddenCountOptions;
