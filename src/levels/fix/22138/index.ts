import {
  aside,
  bump,
  change,
  cutTo,
  effect,
  type Fix,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  hit,
  moveBy,
  moveTo,
  pause,
  play,
  remark,
  type Step,
  say,
  shake,
  show,
  sound,
  swap,
} from '../../../common/fix/index.ts';

/** The stole grows by one tail, whichever came. */
const growStole = change('fox_tail_finish', ({ children }) => {
  const piece = children.find(({ active }) => !active);
  if (piece) piece.active = true;
});

/** Whatever one gets rid of turns up on the cat. */
const toCat = (mark: string): Step => aside(pause(0.15), show(mark), bump('cat'));

const foxToFront = change('left', (fox) => {
  fox.zIndex = 99;
});

/** Three loose tails become one stole; the last of them is worth a word. */
const tails: readonly Fix[] = [1, 2, 3].map((n) => ({
  on: `fox_tail_unfinish${n}`,
  do: 'drop',
  onto: 'fox_tail_finish',
  hit: hit.within(150),
  uses: true,
  points: 10,
  done: `tail${n}`,
  runs: [hide(`fox_tail_unfinish${n}`), growStole],
}));

/** The line about the tails, whichever of them comes last. */
const lastTail: readonly Fix[] = tails.map((tail, i) => ({
  ...tail,
  needs: [1, 2, 3].filter((n) => n !== i + 1).map((n) => `tail${n}`),
  id: '3',
}));

const forehead = {
  unless: ['7'],
  id: '7',
  points: 20,
  runs: [toCat('catScale'), hide('snake_forehead')],
} satisfies Partial<Fix>;

/** How far the pin has to be pulled to the left before it can be carried. */
const SEAT = 60;

const options: FixSceneOptions = {
  total: 120,
  hasty: true,
  anger: ['fox_anger', 'snake_anger', 'rabbit_anger'],
  // The third of them asks first: whoever listens has time for her riddles.
  opening: [say('1'), remark('carried')],
  closing: [effect('door'), cutTo('counted')],
  fixes: [
    {
      on: 'riband',
      do: 'drop',
      onto: 'fox_face_box',
      hit: hit.within(60),
      uses: true,
      id: '2',
      points: 20,
      runs: [hide('riband'), swap('foxEars', 'foxBow')],
    },
    ...lastTail,
    ...tails,
    { on: 'cat', needs: ['9'], again: true, points: 0, runs: [remark('cat9')] },
    { on: 'cat', needs: ['7'], again: true, points: 0, runs: [remark('cat7')] },
    { on: 'cat', needs: ['4'], again: true, points: 0, runs: [remark('cat4')] },
    // Rubbed off whichever way.
    ...(['right', 'left', 'up', 'down'] as const).map(
      (way): Fix => ({
        on: 'fox_face',
        do: way,
        unless: ['4'],
        id: '4',
        runs: [toCat('catWhiskers'), hide('whiskers', 0.2)],
      }),
    ),
    {
      on: 'fox_body_box',
      do: 'double',
      // Who steps forward with three tails is seen with three tails.
      needs: ['3'],
      id: '5',
      runs: [hide('fox_body_box'), foxToFront, moveBy('left', { x: 26, y: -22, scale: 0.06 }, 0.2)],
    },
    {
      on: 'powderCase',
      do: 'drop',
      onto: 'fox_face',
      hit: hit.within(60),
      id: '6',
      ruins: true,
      points: 10,
      runs: [hide(['powderCase', 'fox_face', 'fox_ear']), show('fox_face_original')],
    },
    // She warns whoever only comes near.
    { on: 'powderCase', do: 'over', onto: 'foxBody', again: true, points: 0, runs: [remark('remover')] },
    { on: 'powderCase', again: true, points: 0, runs: [remark('remover')] },
    { on: 'snake_forehead', ...forehead },
    // From the head down: one stroke for the forehead, one for the neck.
    { on: 'snake_head', do: 'pull', uses: false, ...forehead },
    ...['snake_head', 'snake_cover'].map(
      (on): Fix => ({
        on,
        do: 'pull',
        uses: false,
        needs: ['7'],
        unless: ['10'],
        id: '10',
        runs: [hide('skin'), show('cover')],
      }),
    ),
    {
      on: 'snake_rHand_let',
      do: 'up',
      also: 'left',
      way: 10,
      needs: ['rabbit'],
      id: '8',
      runs: [
        moveTo('snake_rHand_let', { angle: 70 }, 0.2),
        sound('bz'),
        swap(['snake_rHand_let', 'snake_jaw'], 'snake_rHand_let2'),
      ],
    },
    // His tongue hangs down over the collar.
    { on: 'snake_cover', unless: ['rabbit'], again: true, points: 0, runs: [remark('busy')] },
    {
      on: 'snake_cover',
      needs: ['rabbit'],
      unless: ['8'],
      uses: false,
      id: '8',
      runs: [sound('bz'), swap(['snake_rHand_let', 'snake_jaw'], 'snake_rHand_let2')],
    },
    { on: 'lotus', unless: ['rabbit'], again: true, points: 0, runs: [remark('free')] },
    // It can be brought to the rabbit as well.
    { on: 'lotus', do: 'drop', onto: 'cat', again: true, points: 0, runs: [remark('free')] },
    { on: 'rabbit', again: true, points: 0, runs: [bump('rabbit'), remark('carried')] },
    // A snake slips out of its skin from the head down: so long the tail is not to be had.
    ...(['tap', 'pull'] as const).flatMap((how): Fix[] => [
      { on: 'skin', do: how, needs: ['7'], again: true, points: 0, runs: [shake('snake_tail'), remark('skin7')] },
      { on: 'skin', do: how, again: true, points: 0, runs: [shake('snake_tail'), remark('skin')] },
    ]),
    // Under the hem, however it gets there.
    ...([{ do: 'turn', way: -30 }, { do: 'up' }, { do: 'left' }, {}] as const).map(
      (how): Fix => ({
        on: 'snake_tail',
        ...how,
        unless: ['9'],
        id: '9',
        runs: [toCat('catTail'), hide('line'), swap('snake_tail', 'snake_rFoot')],
      }),
    ),
    {
      on: 'rabbit',
      do: 'drop',
      onto: 'lotus',
      hit: hit.within(110),
      under: 'snake_hand_maxLayer',
      uses: true,
      done: 'rabbit',
      id: '11',
      points: 20,
      late: true,
      runs: [
        swap(['rabbit', 'snake_rHand_hold', 'lotus'], ['snake_rHand_let', 'faguang']),
        sound('gx'),
        play('faguang', 'animation'),
        swap('faguang', 'right'),
      ],
    },
    ...(['left', 'right', 'up', 'down'] as const).map(
      (way): Fix => ({
        on: 'rabbit_hand_box',
        do: way,
        way: 15,
        needs: ['rabbit'],
        unless: ['12'],
        id: '12',
        runs: [swap('carrot', 'flowers')],
      }),
    ),
    { on: 'rabbit_hand_box', again: true, points: 0, runs: [remark('carrot')] },
    // It takes something pointed.
    ...([undefined, 'left', 'right', 'up', 'down'] as const).map(
      (way): Fix => ({
        on: 'rabbit_fur_box',
        ...(way && { do: way }),
        unless: ['13'],
        again: true,
        points: 0,
        runs: [remark('fluff')],
      }),
    ),
    {
      on: 'snake_goldhairpin',
      sits: SEAT,
      do: 'drop',
      onto: 'rabbit_fur_box',
      needs: ['rabbit'],
      id: '13',
      runs: [hide(['rabbit_fur1', 'rabbit_fur2', 'rabbit_fur_box'])],
    },
    // Over the ears, whichever way.
    ...['rabbit_cover_hair', 'brim'].map(
      (on): Fix => ({
        on,
        do: 'pull',
        needs: ['rabbit'],
        unless: ['hat'],
        done: 'hat',
        id: '14',
        points: 10,
        runs: [moveTo('rabbit_cover_hair', { angle: 0, x: 0, y: 274 }, 0.2), hide('rabbitEars')],
      }),
    ),
    {
      on: 'rabbit_cover_hair_box',
      do: 'pull',
      needs: ['rabbit'],
      id: '14',
      points: 10,
      runs: [moveBy('rabbit_cover_hair', { angle: 15 }, 0.2), hide('rabbitEars')],
    },
  ],
};

/** What still gives them away when the shutter is about to click, and how it is hidden at the last moment. */
const HASTE: Readonly<Record<string, readonly Step[]>> = {
  2: [hide('riband'), swap('foxEars', 'foxBow')],
  3: [hide(['fox_tail_unfinish1', 'fox_tail_unfinish2', 'fox_tail_unfinish3']), growStole, growStole, growStole],
  4: [hide('whiskers'), show('catWhiskers')],
  7: [hide('snake_forehead'), show('catScale')],
  8: [hide('snake_jaw')],
  9: [swap('snake_tail', 'snake_rFoot'), show('catTail')],
  10: [hide('skin'), show('cover')],
  12: [swap('carrot', 'flowers')],
  13: [hide(['rabbit_fur1', 'rabbit_fur2'])],
  14: [moveTo('rabbit_cover_hair', { angle: 0, x: 0, y: 274 }, 0.1), hide('rabbitEars')],
};

export default class Level22138 extends FixSceneLevel {
  override options = options;

  override onLevelReady(): void {
    super.onLevelReady();
    const pin = this.find('snake_goldhairpin');
    if (!pin) return;
    const { y } = pin;
    // Who has not got it out, or lets go at once, is told how.
    const explain = () => {
      if (Math.abs(pin.y - y) < SEAT && !this.ending.isOver) this.say('pin');
    };
    for (const kind of ['end', 'cancel'] as const) pin.on(kind, explain);
  }

  /** Enough for a photo: whoever still shows something hides it before the flash. */
  protected override score(points: number): void {
    const { done } = this.reach.rules;
    if (!this.ending.isOver && this.curScore + points >= this.totalScore)
      this.run([bump('people'), ...Object.entries(HASTE).flatMap(([id, steps]) => (done.has(id) ? [] : steps))]);
    super.score(points);
  }
}
