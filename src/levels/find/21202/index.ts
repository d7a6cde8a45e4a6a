import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  glance,
  hide,
  moveBy,
  pause,
  remark,
  show,
} from '../../../common/find/index.ts';

const QUEUE = Array.from({ length: 11 }, (_, i) => i + 1);

const DARK = [effect('click'), show('dark', 0.2), remark('moon')];
const LIT = [effect('click'), hide('dark', 0.2), remark('lit')];

/** Some are plainly asleep; of three couples one is, and the moon has to be switched off to see which. Whoever is found goes to bed with her. */
export default {
  takes: QUEUE,
  opening: [glance],
  rules: [
    // Whichever way one pulls at a quilt, somebody is uncovered.
    ...(['tap', 'down', 'right', 'left', 'up'] as const).map((way) => ({
      on: 'beizi',
      do: way,
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), hide('lump'), moveBy('beizi', { y: -40 }, 0.4)],
    })),
    // In the dark only eyes that are open can be seen; some are painted on their lids. It stays dark until the cord is
    // pulled: a finger that moves the picture by the moon changes nothing.
    ...(['tap', 'down'] as const).map((way) => ({ on: 'cord', do: way, seen: ['dark'], again: true, runs: LIT })),
    ...(['tap', 'down'] as const).map((way) => ({ on: 'cord', do: way, again: true, done: 'dark', runs: DARK })),
    { on: 'moon', seen: ['dark'], again: true, runs: [bump('cord'), remark('cord')] },
    { on: 'moon', again: true, done: 'dark', runs: DARK },
  ],
  needs: { 1: ['dark'], 3: ['dark'], 5: ['dark'] },
  does: {
    // The dog takes its eyes along.
    ...Object.fromEntries(
      QUEUE.map((id) => [id, [...(id === 4 ? [hide('glow3')] : []), pause(0.8), show(`tucked${id}`, 0.2)]]),
    ),
    '1+3+5': [pause(1.6), hide('dark', 0.4)],
  },
  // There is no room left for her, and somebody has to jump.
  closing: [effect('boing'), cutTo('leap')],
} satisfies FindOptions;
