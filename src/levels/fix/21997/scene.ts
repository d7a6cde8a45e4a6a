import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What becomes of each thing in the fields below, and where. */
const finders = [
  ...['luggage1', 'luggage2', 'luggage3', 'box', 'clothing1', 'clothing2', 'clothing3', 'hair', 'leg', 'leghair'],
  ...['money', 'laptop', 'cola', 'book', 'wheel'],
].map((thing, i) =>
  sprite(`${thing}_down=${thing}_down`, { at: [[-240, -80, 80, 226][i % 4] ?? 0, -376], active: false }),
);
const seats = [-290, -140, 10, 160] as const;

export default photoScene({
  id: -21997,
  level,
  texts,
  zooms: true,
  plain: true,
  caption: '超重：',
  people: [
    sprite('left=left', { at: [-196, 280] }),
    sprite('open=left2', { at: [-196, 280], active: false }),
    sprite('right=right', { at: [178, 280] }),
    sprite('open=right2', { at: [178, 280], active: false }),
    sprite('case1=luggage1', { at: [-300, 284], active: false }),
    sprite('case2=luggage2', { at: [-196, 284], active: false }),
    sprite('case3=luggage3', { at: [-92, 284], active: false }),
    ...[1, 2, 3, 4, 5].map((k) => sprite(`box=box${k}`, { at: [-22 + k * 67, 278], active: false })),
    ...seats.map((x, i) => sprite(`seat=seat${i}`, { at: [x, -110], scale: 0.9 })),
    poser('yanli', 'yan', [seats[0], -250], ['head=sick'], { scale: 0.8 }),
    node('yanli_box', { at: [seats[0], -80], size: [120, 260] }),
    node('trousers', { at: [seats[0], -210], size: [110, 80] }),
    actor('duan', [seats[1], -250], { scale: 0.8 }),
    actor('fang', [seats[2], -250], { scale: 0.8 }),
    node('skirt', { at: [seats[2], -180], size: [110, 90] }),
    poser('chengxuyuan', 'coder', [seats[3], -250], ['cotton=ears'], { scale: 0.8 }),
    node('coder_box', { at: [seats[3], -80], size: [120, 260] }),
    actor('captain=jizhang', [308, -260], { scale: 0.84 }),
    sprite('coins=money', { at: [seats[0], -130], scale: 0.9 }),
    sprite('coat3=clothing3', { at: [seats[1], -120], scale: 0.86 }),
    sprite('coat2=clothing2', { at: [seats[1], -120], scale: 0.92 }),
    sprite('coat1=clothing1', { at: [seats[1], -120] }),
    sprite('wig=hair', { at: [seats[2], 20] }),
    sprite('laptop=laptop', { at: [seats[3], -130] }),
    sprite('cola=cola', { at: [232, -240] }),
    sprite('hatch=hatch', { at: [0, -376] }),
    sprite('hatch2=hatch2', { at: [0, -300], active: false }),
    ...finders,
    sprite('wool=leghair', { at: [-330, -262], active: false }),
    sprite('ham=leg', { at: [20, -252], active: false }),
    sprite('wheel=wheel', { at: [320, -170], active: false }),
    sprite('bag=bag', { at: [100, -250] }),
    sprite('books=book', { at: [100, -250], active: false }),
    sprite('pill=medicine', { at: [-214, -256] }),
    sprite('cotton=cotton', { at: [-66, -256] }),
    bubbleOf('严丽', [-170, 130], { tail: -100 }),
    bubbleOf('段安', [-140, 130], { tail: 0 }),
    bubbleOf('方冬梅', [10, 140], { tail: 0 }),
    bubbleOf('程序员:man', [160, 130], { tail: 0 }),
    bubbleOf('机长:man', [170, 160], { tail: 120 }),
  ],
});
