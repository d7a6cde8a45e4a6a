import {
  change,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  LENS,
  looksAt,
  moveBy,
  moveTo,
  pause,
  remark,
  show,
  together,
} from '../../../common/find/index.ts';
import { HOME, SEAT } from './seat.ts';

/** The landlady finds what no eye has seen; what she needs is broken on purpose. */
const after = (id: number, done: string) =>
  looksAt([id]).map((rule) => ({ ...rule, ...(rule.find && { needs: [done] }) }));
/** Whoever sits down on the bed, in the picture and in the lens. */
const SITTING = ['sitter', 'sitterSeen'];
/** The lens makes out what it is, and shows it near. */
const near = (id: string, view: string, thing: string): FindRule[] => [
  {
    on: LENS,
    do: 'drop',
    onto: `${id}_touchShowNode`,
    hit: hit.anchor,
    rests: true,
    again: true,
    runs: [show(view)],
  },
  { on: thing, find: id, runs: [pause(0.8), hide(view)] },
  { on: view, again: true, runs: [hide(view)] },
  { on: `${id}_touchShowNode`, again: true },
];
/** The lens sees a trace; what it means is only known when somebody tries it, who then goes back beside the bed. */
const tried = (id: string, place: string): FindRule[] => [
  {
    on: '104_touchShowNode',
    do: 'drop',
    onto: place,
    hit: hit.finger,
    find: id,
    runs: [effect('click'), pause(0.6), moveTo('104_touchShowNode', { x: HOME[0], y: HOME[1] }, 0.3)],
  },
  {
    on: LENS,
    do: 'drop',
    onto: `${id}_touchShowNode`,
    hit: hit.anchor,
    rests: true,
    again: true,
    unless: [id],
    runs: [remark(`trace${id}`)],
  },
  { on: `${id}_touchShowNode`, again: true, runs: [remark(`trace${id}`)] },
];
/** Something moved: whoever looks a second time, or taps twice, sees it. */
const moved = (id: string): FindRule[] => {
  const look = { on: LENS, do: 'drop', onto: `${id}_touchShowNode`, hit: hit.anchor, rests: true } as const;
  return [
    { ...look, needs: [`saw${id}`], find: id },
    { ...look, done: `saw${id}`, unless: [id], runs: [remark(`moved${id}`)] },
  ];
};

/** The bill is a piece longer with each find. */
const unrolls = change('bill', ({ children }) => {
  const now = children.findIndex((piece) => piece.active);
  const next = children[now + 1];
  if (next) next.active = true;
  if (next && children[now]) children[now].active = false;
});

export default {
  critic: 'landlady',
  closing: [hide(LENS), cutTo('quilt')],
  does: Object.fromEntries(Array.from({ length: 12 }, (_, i) => [i + 1, [unrolls]])),
  price: {
    caption: '押金还剩 ',
    from: 3000,
    prices: { 1: 100, 2: 200, 3: 300, 4: 500, 5: 200, 6: 300, 7: 100, 8: 200, 9: 100, 10: 100, 11: 600, 12: 300 },
  },
  rules: [
    ...tried('2', 'measure'),
    ...tried('3', 'seat'),
    ...near('7', 'bookNode', 'slip'),
    ...near('8', 'phoneNode', 'alarms'),
    {
      on: '104_touchShowNode',
      do: 'drop',
      onto: 'bed',
      hit: hit.finger,
      done: 'sat',
      runs: [
        hide('104_touchShowNode'),
        show(SITTING),
        pause(0.4),
        effect('boom'),
        remark('sat'),
        together(
          ...['bed', 'bedSeen'].map((bed) => moveBy(bed, { y: -50, angle: -5 }, 0.1)),
          ...SITTING.map((who) => moveBy(who, { y: -50 }, 0.1)),
        ),
        show(['4_touchShowNode2', '11_touchShowNode2']),
        pause(1),
        hide(SITTING),
        moveTo('104_touchShowNode', { x: SEAT[0], y: SEAT[1] - 50 }, 0),
        show('104_touchShowNode'),
        // home, beside the bed
        moveTo('104_touchShowNode', { x: HOME[0], y: HOME[1] }, 0.3),
      ],
    },
    { on: 'bed', again: true, unless: ['sat'], runs: [remark('bed')] },
    { on: '104_touchShowNode', again: true, runs: [remark('neutral')] },
    ...after(4, 'sat'),
    ...after(11, 'sat'),
    ...looksAt([1, 9, 10, 12], [5, 6]),
    ...moved('5'),
    ...moved('6'),
    {
      on: LENS,
      do: 'drop',
      onto: 'bed',
      hit: hit.anchor,
      rests: true,
      again: true,
      unless: ['sat'],
      runs: [remark('bed')],
    },
  ],
} satisfies FindOptions;
