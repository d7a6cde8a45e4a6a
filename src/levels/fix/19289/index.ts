import {
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  say,
  shake,
  show,
  swap,
  used,
} from '../../../common/fix/index.ts';
import { answers } from './answers.ts';
import { bath } from './bath.ts';

/** Both lamps, each on either hook, where the grate would blow them out. */
const hung = ['lamp1', 'lamp2'].flatMap((lamp) =>
  ['hook1', 'hook2'].map((hook) =>
    used(lamp, hook, {
      partOf: '5',
      done: lamp,
      seen: ['vent2'],
      runs: [hide(lamp), swap(hook, `${hook}lit`)],
    }),
  ),
);

const SLIPS = ['1', '8', '11'];
/** What is right now loses its slip, which is a boat from then on. */
const atSea = (fix: Fix): Fix => {
  const id = Number(fix.id ?? fix.partOf);
  return id
    ? {
        ...fix,
        runs: [...(fix.runs ?? []), ...(SLIPS.includes(`${id}`) ? [hide(`slip${id}`)] : []), show(`boat${id}`)],
      }
    : fix;
};

/** Eleven things please her a little. */
export default {
  total: 110,
  opening: [say('101')],
  fixes: [
    ...[
      ...bath,
      used('bucket', 'tub', { id: '4', seen: ['tapOn', 'fire', 'steam'], runs: [effect('splash'), hide('steam')] }),
      ...hung,
      used('petals', 'tub', { id: '6', seen: ['tapOn'], needs: ['4'], runs: [hide('petals'), show('floating')] }),
      used('petals', 'tub', { seen: ['tapOn', 'fire'], unless: ['4'], runs: [say('cooked')] }),
      // In the draught it does not stay.
      used('rose', 'ledge', { seen: ['vent'], again: true, runs: [effect('wind'), shake('vent'), say('blownRose')] }),
      used('rose', 'ledge', { id: '7', runs: [hide('rose'), show('flower')] }),
      // It has not been opened for ten years: what makes one slip in a bath does so in a lock.
      used('soap', 'chest', { seen: ['rust'], runs: [effect('bubbles'), hide('rust', 0.4), say('slippery')] }),
      used('key', 'chest', { seen: ['rust'], runs: [effect('creak'), shake('chest'), say('rusty')] }),
      used('key', 'chest', { id: '8', runs: [effect('creak'), hide('key'), swap('chest', ['chest2', 'towel'])] }),
      used('towel', 'guest', { id: '9', runs: [hide('towel'), mend('hat')] }),
      used('fan', 'sip', { seen: ['coffee'], runs: [effect('wind'), swap('coffee', 'cooled'), say('cooled')] }),
      used('cooled', 'guest', { id: '10', runs: [hide('cooled'), mend('cup'), effect('drink')] }),
      used('wrench', 'vent', { id: '11', runs: [effect('creak'), swap('vent', 'vent2')] }),
    ].map(atSea),
    ...answers,
  ],
  closing: [effect('drip'), cutTo('bliss')],
} satisfies FixSceneOptions;
