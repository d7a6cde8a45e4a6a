import {
  anyhow,
  bump,
  effect,
  exchange,
  type Fix,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  hit,
  mend,
  moveBy,
  moveTo,
  remark,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** What somebody says to a tap as long as this repair is missing. */
const asks = (on: string, id: string, ...needs: string[]): Fix => ({
  on,
  needs,
  unless: [id],
  again: true,
  runs: [say(`ask${id}`)],
});

const options: FixSceneOptions = {
  total: 120,
  photo: -10,
  // Until the two have changed places, they are only carried.
  opening: [hide(['br_cloth_box', 'bride_near'])],
  fixes: [
    ...['gm_finger_box', 'gm_hand'].flatMap((on) =>
      anyhow({ on, id: '1', unless: ['1'], runs: [mend('gm_finger_box', 'gm_hand')] }),
    ),
    ...anyhow({ on: 'gm_face', id: '2' }),
    ...['gm_body_box', 'gm'].flatMap((on) => [
      ...anyhow({
        on,
        needs: ['2'],
        unless: ['bent'],
        done: 'bent',
        uses: false,
        runs: [moveTo('groomsman', { angle: 11 }, 0.2), remark('3')],
      }),
      ...anyhow({
        on,
        needs: ['bent'],
        unless: ['3'],
        id: '3',
        runs: [moveTo('groomsman', { angle: 0 }, 0.2)],
      }),
    ]),
    // What helps him is worse for her.
    ...exchange('bridegroom', 'bride', {
      hit: hit.within(120),
      id: '4',
      runs: [mend('b_face2'), wear('bridegroom', 'head', 1), show(['br_cloth_box', 'bride_near'])],
    }),
    ...['br_hair_box_L', 'br_hair_box_R'].flatMap((on) => [
      ...anyhow({ on, needs: ['4'], partOf: '5', done: on }),
      ...anyhow({ on, unless: ['4'], again: true, runs: [say('breath')] }, 30),
    ]),
    ...anyhow({
      on: 'shaver_top',
      unless: ['open'],
      done: 'open',
      uses: false,
      runs: [effect('snap'), swap('shaver_shut', 'shaver_open')],
    }),
    {
      on: 'shaver_top',
      do: 'drop',
      onto: 'br_mustache',
      needs: ['open'],
      id: '6',
      runs: [mend('br_mustache'), swap('shaver_top', 'blob'), bump('blob')],
    },
    // It eats no vegetables, but who says that it has to be meat?
    {
      on: 'blob',
      do: 'drop',
      onto: 'giant',
      done: 'fed',
      runs: [hide(['blob', 'drool']), show('licked'), bump('giant'), say('fed')],
    },
    // A crease goes with each.
    ...[1, 2, 3].map(
      (n): Fix => ({
        on: 'br_cloth_box',
        uses: false,
        runs: [
          effect('cloth'),
          wear('bridegroom', `crease${n}`, 1),
          bump('bridegroom'),
          ...(n === 1 ? [remark('creases')] : []),
        ],
      }),
    ),
    { on: 'br_cloth_box', id: '7' },
    { on: 'bridegroom', unless: ['4'], again: true, runs: [bump('bridegroom'), say('shrunk')] },
    { on: 'headwear_top', do: 'drop', onto: 'b_headwear', id: '8' },
    // The flower marks who is served first.
    { on: 'makeup', do: 'drop', onto: 'b_face2', needs: ['4', '8', 'fed'], id: '9' },
    {
      on: 'makeup',
      do: 'drop',
      onto: 'b_face2',
      needs: ['4', '8'],
      unless: ['fed'],
      again: true,
      runs: [say('drips')],
    },
    { on: 'makeup', do: 'drop', onto: 'b_face2', unless: ['4'], again: true, runs: [say('rosy')] },
    // Whoever touches her hand, or pulls it any other way, hears what would come of it.
    { on: 'b_hand', unless: ['warned'], done: 'warned', uses: false, runs: [say('beckons')] },
    ...(['left', 'right', 'down'] as const).map(
      (way): Fix => ({ on: 'b_hand', do: way, way: 30, again: true, runs: [say('beckons')] }),
    ),
    {
      on: 'b_hand',
      do: 'up',
      way: 30,
      id: '10',
      ruins: true,
      runs: [mend('b_hand'), moveBy('giant', { x: -84, y: -10 }, 0.5)],
    },
    {
      on: 'stone_top',
      do: 'drop',
      onto: 'b_stone',
      id: '11',
      uses: true,
      runs: [hide('stone_top'), show('b_stone2'), moveBy('bride', { y: 34 }, 0.2)],
    },
    ...['bm_hand', 'bm_hand2'].flatMap((on) => [
      ...anyhow({
        on,
        needs: ['8'],
        unless: ['12'],
        id: '12',
        runs: [mend('bm_hand', 'bm_hand2'), wear('bridesmaid', 'head', 1)],
      }),
      ...anyhow({ on, unless: ['8'], again: true, runs: [say('guards')] }),
    ]),
    ...(['hold', 'pull', 'tap'] as const).map(
      (way): Fix => ({
        on: 'dress_box',
        do: way,
        id: '13',
        runs: [mend('dress_box'), show('cotton'), moveBy('cotton', { y: -60 }, 0.3), hide('cotton', 0.2)],
      }),
    ),
    // Whoever is asked says what is still wrong.
    { on: 'bride', unless: ['4'], again: true, runs: [say('rosy')] },
    ...['bride_near', 'b_hand'].flatMap((on) => [asks(on, '11', '4'), asks(on, '9', '8')]),
    { on: 'bridesmaid', unless: ['8'], again: true, runs: [say('guards')] },
    asks('bridesmaid', '12', '8'),
    asks('bridesmaid', '13'),
  ],
  closing: [
    hide(['drool', 'blob', 'bride', 'bridegroom', 'groomsman', 'bridesmaid', 'camera']),
    show(['gm2', 'bride2', 'groom2', 'maid2', 'giving', 'strap']),
    effect('cat'),
    swap('hungry', 'kind'),
    moveTo('giving', { x: 176 }, 0.6, 'quadOut'),
    show('list'),
    bump('list'),
  ],
};

/** Whoever stands next to the photographer turns pale; whoever lets the bride wave at him has invited him in. */
export default class Level22139 extends FixSceneLevel {
  override options = options;

  override get refusals(): string[] {
    return [...super.refusals, ...this.linesLike(/^ask/)];
  }

  /** Whose repair is the last one says so. */
  protected override score(points: number): void {
    super.score(points);
    if (this.curScore !== this.totalScore - 10) return;
    const missing = this.options.fixes
      .flatMap(({ id, partOf, ruins }) => (ruins ? [] : (id ?? partOf ?? [])))
      .find((id) => !this.reach.rules.done.has(id));
    if (missing) this.say(`ask${missing}`);
  }
}
