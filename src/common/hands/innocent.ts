/** What looks as if it mattered: the line of its name says why not. */
import type { Point } from '../../engine/core/geometry.ts';
import { drawnLater, isHit } from '../../engine/input/hit.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Prefab } from '../../engine/scene/prefab.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import { doubleFingerScaleCtl } from './doubleFingerScaleCtl.ts';
import type { Hands } from './Hands.ts';

/** Names of such things, as a scene builder hands them to its level. */
export const innocentNames = (things: readonly Prefab[]): string[] => things.map(({ name }) => name.replace(/.*=/, ''));

/** Each of them has something to say. */
export function checkInnocent(level: SceneLevel, names: readonly string[]): void {
  for (const name of names)
    if (!level.texts?.lines?.[name]) level.report(`'${name}' is innocent and has no line that says so`);
}

/** The uppermost one at a place: a finger has tapped there, or let something go. */
export const innocentAt = (level: SceneLevel, names: readonly string[], at: Point): string | undefined =>
  names
    .flatMap((name) => level.find(name) ?? [])
    .filter((node) => node.activeInTree && isTouched(node, at))
    .sort(drawnLater)[0]?.key;

/** Answers to a thing that is dropped on a wrong one: 'egg@witch'. */
export const dropRefusals = (level: SceneLevel): string[] => level.linesLike(/@/);

/** They speak of two things that are there. */
export function checkRefusals(level: SceneLevel): void {
  for (const line of dropRefusals(level))
    for (const name of line.split('@'))
      if (!level.find(name)) level.report(`the line '${line}' needs a node '${name}'`);
}

/** The line that answers a thing let go there: its own, 'egg@witch', which also tells of the witch on the egg, or that of whatever is innocent. */
export function refusalAt(level: SceneLevel, names: readonly string[], at: Point, dropped = ''): string | undefined {
  const others = dropRefusals(level).flatMap((line) => {
    const [thing, place] = line.split('@');
    return (thing === dropped ? place : place === dropped && thing) || [];
  });
  const name = innocentAt(level, [...names, ...others], at);
  return level.firstLine(`${dropped}@${name}`, `${name}@${dropped}`) ?? name;
}

/** They answer taps on the picture; returns what answers a thing let go there. `hands` are those that may have taken the tap. */
export function letExplain(
  level: SceneLevel,
  names: readonly string[],
  hands: () => Hands | undefined,
): (at: Point, dropped?: string) => void {
  checkInnocent(level, names);
  checkRefusals(level);
  const excuse = (at: Point, dropped?: string) => {
    const line = refusalAt(level, names, at, dropped);
    if (line) level.say(line);
  };
  const zoom = level.dict.imgParentNode?.get(doubleFingerScaleCtl);
  if (zoom)
    zoom.singleTouchCb = (at) => {
      if (level.phase.isOpen && !hands()?.tookTap(level.node.stage?.frame)) excuse(at);
    };
  answerDrags(level, names, hands, excuse);
  return excuse;
}

/** Who pulls at one of them hears it too; where the picture came along, it only nods. */
export function answerDrags(
  level: SceneLevel,
  names: readonly string[],
  hands: () => Hands | undefined,
  excuse: (at: Point) => void,
): void {
  const zoom = level.dict.imgParentNode?.get(doubleFingerScaleCtl);
  if (!zoom) return;
  zoom.dragCb = (at, isTug) => {
    if (!level.phase.isOpen || hands()?.tookTap(level.node.stage?.frame)) return;
    const thing = level.find(innocentAt(level, names, at) ?? '');
    if (thing && isTug) excuse(at);
    else if (thing) level.showWay(thing);
    else if (isTug) level.answerTug(at);
  };
}

/** A group is touched where one of its parts is. */
const isTouched = (node: Node, at: Point): boolean =>
  isHit(node, at) || node.children.some((child) => child.active && isTouched(child, at));
